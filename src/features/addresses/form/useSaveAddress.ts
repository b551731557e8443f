import { loadingOff, loadingOn } from "@/state/user/session";
import { handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Saves the address of a sheet behind the loading overlay. Closes the sheet only if `save` returns true. */
export function useSaveAddress(save: () => Promise<boolean>) {
  const isOpen = useIsLayerOpen();
  return useSendOnce(async () => {
    loadingOn();
    const isSaved = await save().finally(loadingOff);
    // Another sheet may be open now.
    if (isSaved && isOpen()) handleCloseBottomModal();
  });
}
