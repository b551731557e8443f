import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useState } from "react";
import type { PageChannel } from "@/features/webView/page/pageChannel";
import { useAndroidBackHandler } from "@/ui/popup/useAndroidBackHandler";

export interface PageBackKey {
  setHasSheet(hasSheet: boolean): void;
  setIsLocked(isLocked: boolean): void;
}

/** A page may claim the back key: to close a sheet of its own, or to ask before it is left. */
export function usePageBackKey(page: PageChannel): PageBackKey {
  const navigation = useNavigation();
  const [hasSheet, setHasSheet] = useState(false);
  const [isLocked, setIsLocked] = useState(false);

  useEffect(() => navigation.setOptions({ gestureEnabled: !isLocked }), [navigation, isLocked]);

  useAndroidBackHandler(
    useCallback(() => {
      if (!hasSheet && !isLocked) return false;
      page.tell({ data: hasSheet ? "BOTTOM_SHEET_CLOSE" : "SHOW_BACK_POPUP" });
      return true;
    }, [page, hasSheet, isLocked]),
  );

  return useMemo(() => ({ setHasSheet, setIsLocked }), []);
}
