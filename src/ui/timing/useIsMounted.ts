import { useCallback, useEffect, useRef } from "react";

/** Gives the question to ask after a slow answer: is the sheet or page that asked for it still there? */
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
