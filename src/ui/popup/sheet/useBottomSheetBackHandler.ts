import { useCallback, useEffect, useRef } from "react";
import { onBackKey } from "@/platform/backKey";

/** Lets the back key dismiss a sheet for as long as it shows. The sheet tells of its positions: below 0 it is closed. */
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
