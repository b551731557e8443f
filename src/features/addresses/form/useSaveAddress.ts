import { loadingOff, loadingOn } from "@/state/person/session";
import { handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";

/** Saves a sheet's address under the veil. The sheet closes if `save` answers true, and else keeps what was entered. */
export function useSaveAddress(save: () => Promise<boolean>) {
  const isMounted = useIsMounted();
  return useSendOnce(async () => {
    loadingOn();
    const isSaved = await save().finally(loadingOff);
    // Another sheet may be open by now.
    if (isSaved && isMounted()) handleCloseBottomModal();
  });
}
