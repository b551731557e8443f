import { useEffect, useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export const SHEET_MOTION_MS = 300;

/** Whether a sheet must be mounted: from its opening until the end of its close animation. */
export function useIsSheetMounted(isVisible: boolean, onClosed?: () => void, motionMs = SHEET_MOTION_MS): boolean {
  const [isMounted, setIsMounted] = useState(isVisible);
  const handleClosed = useStableCallback(() => onClosed?.());

  if (isVisible && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (isVisible || !isMounted) return;
    const timer = setTimeout(() => {
      setIsMounted(false);
      handleClosed();
    }, motionMs);
    return () => clearTimeout(timer);
  }, [isVisible, isMounted, motionMs, handleClosed]);

  return isMounted;
}
