import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { ScreenName } from "@/config/screenNames";
import { currentStoreStack } from "@/state/shell/tabStacks";

const MIN_INTERVAL_MS = 500;

/** Records the calling tab stack as the current one whenever it gains focus. */
export function useCurrentStack(name: ScreenName) {
  const isFocused = useIsFocused();
  const lastWriteAt = useRef(0);

  useEffect(() => {
    if (!isFocused || Date.now() - lastWriteAt.current < MIN_INTERVAL_MS) return;
    lastWriteAt.current = Date.now();
    currentStoreStack(name);
  }, [isFocused, name]);
}
