import { useCallback, useRef, useState } from "react";

/** Out of sight at once, sliding out of it, or sliding into it. */
export type StickyPlace = "gone" | "hidden" | "shown";

const CLOSE_TO_TOP = 10;

interface ScrollState {
  direction: "up" | "down";
  /** The list's own filter row is in sight. */
  isAtStart: boolean;
  /** The next page is being loaded. */
  scrollReachingEnd: boolean;
}

function stickyPlace({ direction, isAtStart, scrollReachingEnd }: ScrollState): StickyPlace {
  if (isAtStart || scrollReachingEnd) return "gone";
  return direction === "down" ? "hidden" : "shown";
}

/** Follows a list's scrolling. Only a change of what matters draws anything anew. */
export function useStickyFilter(scrollReachingEnd: boolean, setIsMoveToDownScroll: (isDown: boolean) => void) {
  const currentOffset = useRef(0);
  const yAxisStarting = useRef(0);
  const [direction, setDirection] = useState<"up" | "down">("down");
  const [isAtStart, setIsAtStart] = useState(true);

  const followScroll = useCallback(
    (offset: number) => {
      // Browsers tell of the place where a scroll ended once more.
      if (offset === currentOffset.current) return;
      const isDown = offset > currentOffset.current;
      currentOffset.current = offset;
      setDirection(isDown ? "down" : "up");
      setIsAtStart(offset < Math.max(yAxisStarting.current, CLOSE_TO_TOP));
      setIsMoveToDownScroll(isDown);
    },
    [setIsMoveToDownScroll],
  );

  return {
    place: stickyPlace({ direction, isAtStart, scrollReachingEnd }),
    followScroll,
    startBelow: useCallback((height: number) => {
      yAxisStarting.current = height;
    }, []),
    restart: useCallback(() => {
      currentOffset.current = 0;
      setIsAtStart(true);
    }, []),
  };
}
