import { loadingOff, loadingOn } from "@/state/person/session";
import { handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Saves a sheet's address under the veil. The sheet closes if `save` answers true, and else keeps what was entered. */
export function useSaveAddress(save: () => Promise<boolean>) {
  return useSendOnce(async () => {
    loadingOn();
    if (await save().finally(loadingOff)) handleCloseBottomModal();
  });
}
