import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackKey } from "@/platform/backKey";
import type { BackKeyHandler } from "@/platform/backKey/types";

/** Has the back key ask the screen for as long as it has the focus. Memoise the handler. */
export function useAndroidBackHandler(handler: BackKeyHandler) {
  useFocusEffect(useCallback(() => onBackKey(handler), [handler]));
}
