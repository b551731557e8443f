import { useCallback, useEffect, useRef } from "react";

/**
 * Returns a function that tells whether the component is still mounted. Use it after a request of a page. Popups and
 * sheets use `useIsLayerOpen`, because they are still mounted while they close.
 */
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
