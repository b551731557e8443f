import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef } from "react";
import type { PageChannel } from "@/features/webView/page/pageChannel";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";

export interface PageBackKey {
  setHasSheet(hasSheet: boolean): void;
  setIsLocked(isLocked: boolean): void;
  /** Call it when the page has closed. */
  release(): void;
}

/** Lets a page handle the back key, to close its own sheet or to ask before it closes. */
export function usePageBackKey(page: PageChannel): PageBackKey {
  const navigation = useNavigation();
  const state = useRef({ hasSheet: false, isLocked: false });

  useEffect(() => navigation.setOptions({ gestureEnabled: !state.current.isLocked }), [navigation]);

  useAndroidBackHandler(
    useCallback(() => {
      const { hasSheet, isLocked } = state.current;
      if (!hasSheet && !isLocked) return false;
      page.send({ data: hasSheet ? "BOTTOM_SHEET_CLOSE" : "SHOW_BACK_POPUP" });
      return true;
    }, [page]),
  );

  return useMemo(() => {
    function update(changed: Partial<typeof state.current>) {
      const wasLocked = state.current.isLocked;
      state.current = { ...state.current, ...changed };
      const { isLocked } = state.current;
      if (isLocked !== wasLocked) navigation.setOptions({ gestureEnabled: !isLocked });
    }
    return {
      setHasSheet: (hasSheet) => update({ hasSheet }),
      setIsLocked: (isLocked) => update({ isLocked }),
      release: () => update({ hasSheet: false, isLocked: false }),
    };
  }, [navigation]);
}
