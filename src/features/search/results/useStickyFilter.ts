import { useCallback, useRef, useState } from "react";

/** `gone`: hidden without animation. `hidden`: slides out. `shown`: slides in. */
export type StickyState = "gone" | "hidden" | "shown";

const TOP_THRESHOLD = 10;

interface ScrollState {
  direction: "up" | "down";
  /** The list's own filter row is visible. */
  isAtStart: boolean;
  scrollReachingEnd: boolean;
}

function stickyStateOf({ direction, isAtStart, scrollReachingEnd }: ScrollState): StickyState {
  if (isAtStart || scrollReachingEnd) return "gone";
  return direction === "down" ? "hidden" : "shown";
}

/** Decides from the scroll position whether the sticky filter row is shown. Re-renders only when that changes. */
export function useStickyFilter(scrollReachingEnd: boolean, setIsMoveToDownScroll: (isDown: boolean) => void) {
  const currentOffset = useRef(0);
  const yAxisStarting = useRef(0);
  const [direction, setDirection] = useState<"up" | "down">("down");
  const [isAtStart, setIsAtStart] = useState(true);

  const onScrollOffset = useCallback(
    (offset: number) => {
      // Browsers report the final position twice.
      if (offset === currentOffset.current) return;
      const isDown = offset > currentOffset.current;
      currentOffset.current = offset;
      setDirection(isDown ? "down" : "up");
      setIsAtStart(offset < Math.max(yAxisStarting.current, TOP_THRESHOLD));
      setIsMoveToDownScroll(isDown);
    },
    [setIsMoveToDownScroll],
  );

  return {
    stickyState: stickyStateOf({ direction, isAtStart, scrollReachingEnd }),
    onScrollOffset,
    setHeightAboveFilter: useCallback((height: number) => {
      yAxisStarting.current = height;
    }, []),
    resetScroll: useCallback(() => {
      currentOffset.current = 0;
      setIsAtStart(true);
    }, []),
  };
}
