import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";

/** The height of each view that covers the bottom of the window. */
const heights = makeVar<ReadonlyMap<object, number>>(new Map());

/** Makes toasts appear above a view that covers the bottom of the window. Pass 0 if there is none. */
export function useKeepToastsAbove(height: number) {
  const [owner] = useState(() => ({}));
  useEffect(() => {
    if (height <= 0) return;
    heights(new Map(heights()).set(owner, height));
    return () => {
      const others = new Map(heights());
      others.delete(owner);
      heights(others);
    };
  }, [owner, height]);
}

export const useCoveredHeight = () => Math.max(0, ...useReactiveVar(heights).values());
