import { useEffect, useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export const SHEET_MOTION_MS = 300;

/** Whether a sheet is there: from its opening until it has sunk out of sight. */
export function useSheetPresence(isVisible: boolean, onGone?: () => void, motionMs = SHEET_MOTION_MS): boolean {
  const [isPresent, setIsPresent] = useState(isVisible);
  const tellGone = useStableCallback(() => onGone?.());

  if (isVisible && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isVisible || !isPresent) return;
    const timer = setTimeout(() => {
      setIsPresent(false);
      tellGone();
    }, motionMs);
    return () => clearTimeout(timer);
  }, [isVisible, isPresent, motionMs, tellGone]);

  return isPresent;
}
