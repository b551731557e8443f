import { useCallback, useState } from "react";
import { useLayer } from "@/ui/overlay/layer/useLayer";

/**
 * Makes the back key close a sheet that is not a `ModalLayer`. Call the returned function with the sheet's position.
 * Below 0, it is closed.
 */
export function useBottomSheetBackHandler(dismiss: () => void) {
  const [isOpen, setIsOpen] = useState(false);
  useLayer(dismiss, { isOpen });
  return { handleSheetPositionChange: useCallback((index: number) => setIsOpen(index >= 0), []) };
}
