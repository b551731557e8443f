import { useCallback, useEffect, useRef } from "react";

/** Returns a function that tells whether the component is still mounted. Use it after a request. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
