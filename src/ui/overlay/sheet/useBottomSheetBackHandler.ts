import { useCallback, useEffect, useRef } from "react";
import { onBackKey } from "@/platform/backKey";

/**
 * Makes the back key close an open sheet. Call the returned function with the sheet's position. Below 0, it is closed.
 */
export function useBottomSheetBackHandler(dismiss: () => void) {
  const unsubscribe = useRef<() => void>(undefined);

  const handleSheetPositionChange = useCallback(
    (index: number) => {
      if (index < 0) {
        unsubscribe.current?.();
        unsubscribe.current = undefined;
        return;
      }
      unsubscribe.current ??= onBackKey(() => {
        dismiss();
        return true;
      });
    },
    [dismiss],
  );

  useEffect(() => () => unsubscribe.current?.(), []);

  return { handleSheetPositionChange };
}
