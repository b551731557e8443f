import { useEffect, useState } from "react";

/** A sheet rises in less time. */
const DOUBLE_TAP_MS = 400;

/**
 * True when a sheet has just opened. What lies beside it ignores presses until then, because the second tap of a double
 * tap would close the sheet that the first one has opened.
 */
export function useIsOpening(): boolean {
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOpening;
}
