import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackKey } from "@/platform/backKey";
import type { BackKeyHandler } from "@/platform/backKey/types";

/** Calls the handler for the back key while the screen is focused. The handler must be memoized. */
export function useAndroidBackHandler(handler: BackKeyHandler) {
  useFocusEffect(useCallback(() => onBackKey(handler), [handler]));
}
