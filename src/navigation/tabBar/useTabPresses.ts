import { useStore } from "jotai";
import { useMemo, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleloginPathSet, userVar } from "@/state/person/session";
import { sellMainTabAtom } from "@/state/shell/sellTab";
import { currentStoreStack, stackScrollToTopVar } from "@/state/shell/tabStacks";
import { openLoginSheet } from "@/ui/popup/modalStack";

interface TabPress {
  preventDefault: () => void;
}

function isSignedIn() {
  return Boolean(VeskStorage.getString(VeskStorageIds.AccessToken) && userVar()?.id);
}

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

/**
 * What a press on each tab does beyond showing it: a second press brings its list back to the top,
 * and the two personal tabs ask a visitor to sign in first and open by themselves afterwards.
 */
export function useTabPresses() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const store = useStore();
  const lastPressed = useRef<ScreenName>(EnumScreenNames.NavigatorStackHome);

  return useMemo(() => {
    const isAgain = (stack: ScreenName) => lastPressed.current === stack;

    const openPersonalTab = (
      tab: "StackMyLike" | "StackMy",
      stack: ScreenName,
      event_id: typeof EnumBrazeEventIds.TapMyLikeMenu | typeof EnumBrazeEventIds.TapMyMenu,
      scrollToTop: "myLike" | "my",
    ) => {
      if (!isSignedIn()) {
        handleloginPathSet(() => navigate(tab));
        openLoginSheet();
        return;
      }
      logEvent({ event_id });
      if (isAgain(stack)) stackScrollToTopVar()[scrollToTop]?.();
      lastPressed.current = stack;
      navigate(tab);
    };

    return {
      home: () => {
        const stack = EnumScreenNames.NavigatorStackHome;
        logEvent({ event_id: EnumBrazeEventIds.TapHomeMenu });
        if (isAgain(stack) && currentStoreStack() === stack) stackScrollToTopVar().home?.();
        lastPressed.current = stack;
      },
      search: () => {
        const stack = EnumScreenNames.NavigatorStackSearch;
        logEvent({ event_id: EnumBrazeEventIds.TapSearchMenu });
        if (isAgain(stack) || currentStoreStack() === stack) stackScrollToTopVar().search?.();
        lastPressed.current = stack;
      },
      sell: async (press: TabPress) => {
        press.preventDefault();
        const stack = EnumScreenNames.NavigatorStackSell;
        logEvent({ event_id: EnumBrazeEventIds.TapUploadMenu });
        if (isAgain(stack)) {
          if (userVar()) stackScrollToTopVar().sell?.();
        } else {
          store.set(sellMainTabAtom, "sell");
          // The screen then opens on its selling section, not on the drafts.
          await nextTurn();
        }
        lastPressed.current = stack;
        navigate(EnumScreenNames.StackSell);
      },
      myLike: (press: TabPress) => {
        press.preventDefault();
        openPersonalTab("StackMyLike", EnumScreenNames.NavigatorStackMyLike, EnumBrazeEventIds.TapMyLikeMenu, "myLike");
      },
      my: (press: TabPress) => {
        press.preventDefault();
        openPersonalTab("StackMy", EnumScreenNames.NavigatorStackMy, EnumBrazeEventIds.TapMyMenu, "my");
      },
    };
  }, [navigate, logEvent, store]);
}
