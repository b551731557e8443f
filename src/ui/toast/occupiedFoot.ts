import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";

/** Of each sheet or bubble over the window's foot: how high it reaches. */
const heights = makeVar<ReadonlyMap<object, number>>(new Map());

/** Keeps toasts off whatever reaches so high from the window's foot. 0 stands for nothing. */
export function useOccupiedFoot(height: number) {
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

export const useFreeFrom = () => Math.max(0, ...useReactiveVar(heights).values());
