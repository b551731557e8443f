import { useEffect, useState } from "react";

/** Longer than the open animation of a sheet. */
const DOUBLE_TAP_MS = 400;

/**
 * True for a short time after a sheet has opened. Taps outside of the sheet are then ignored, because the second tap of
 * a double tap would close the sheet that the first tap opened.
 */
export function useIsOpening(): boolean {
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOpening;
}
