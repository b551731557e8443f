import { useStore } from "jotai";
import { useMemo, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { askToSignIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { sellMainTabAtom } from "@/state/shell/sellTab";
import { currentStoreStack, stackScrollToTopVar } from "@/state/shell/tabStacks";
import { isSignedIn, userVar } from "@/state/user/session";

interface TabPress {
  preventDefault: () => void;
}

const waitForNextTick = () => new Promise((resolve) => setTimeout(resolve, 0));

/**
 * Returns the press handler of each tab. A second press scrolls the tab's list to the top, except in the "관심" tab, which
 * does not provide this action. The two personal tabs ask visitors to sign in, and open afterwards.
 */
export function useTabPresses() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const store = useStore();
  const lastPressed = useRef<ScreenName>(EnumScreenNames.NavigatorStackHome);

  return useMemo(() => {
    const isSecondPress = (stack: ScreenName) => lastPressed.current === stack;

    const openPersonalTab = (
      tab: "StackMyLike" | "StackMy",
      stack: ScreenName,
      event_id: typeof EnumBrazeEventIds.TapMyLikeMenu | typeof EnumBrazeEventIds.TapMyMenu,
      scrollToTop: "myLike" | "my",
    ) => {
      if (!isSignedIn()) {
        askToSignIn(() => navigate(tab));
        return;
      }
      logEvent({ event_id });
      if (isSecondPress(stack)) stackScrollToTopVar()[scrollToTop]?.();
      lastPressed.current = stack;
      navigate(tab);
    };

    return {
      home: () => {
        const stack = EnumScreenNames.NavigatorStackHome;
        logEvent({ event_id: EnumBrazeEventIds.TapHomeMenu });
        if (isSecondPress(stack) && currentStoreStack() === stack) stackScrollToTopVar().home?.();
        lastPressed.current = stack;
      },
      search: () => {
        const stack = EnumScreenNames.NavigatorStackSearch;
        logEvent({ event_id: EnumBrazeEventIds.TapSearchMenu });
        if (isSecondPress(stack) || currentStoreStack() === stack) stackScrollToTopVar().search?.();
        lastPressed.current = stack;
      },
      sell: async (press: TabPress) => {
        press.preventDefault();
        const stack = EnumScreenNames.NavigatorStackSell;
        logEvent({ event_id: EnumBrazeEventIds.TapUploadMenu });
        if (isSecondPress(stack)) {
          if (userVar()) stackScrollToTopVar().sell?.();
        } else {
          store.set(sellMainTabAtom, "sell");
          // Waits for the atom to update, so that the screen opens on its selling section, not on the drafts.
          await waitForNextTick();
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
