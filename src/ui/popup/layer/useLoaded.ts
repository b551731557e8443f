import { useEffect, useRef, useState } from "react";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Says that a part of the app could not be fetched. */
export function sayNotLoaded() {
  handleOpenToastMessage("화면을 불러오지 못했습니다. 잠시 후 다시 시도해주세요.");
}

/**
 * Loads what a layer needs as it is first drawn. Should it not arrive, the user is told so and `abandon` takes the
 * request back, so that nothing waits unseen.
 */
export function useLoaded<Value>(load: () => Promise<Value>, abandon: () => void): Value | undefined {
  const [loaded, setLoaded] = useState<{ value: Value }>();
  const request = useRef({ load, abandon });

  useEffect(() => {
    let isWanted = true;
    request.current.load().then(
      (value) => isWanted && setLoaded({ value }),
      () => {
        if (!isWanted) return;
        sayNotLoaded();
        request.current.abandon();
      },
    );
    return () => {
      isWanted = false;
    };
  }, []);

  return loaded?.value;
}
