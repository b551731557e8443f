import { makeVar } from "@apollo/client/cache";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { doNothing } from "@/state/doNothing";

type TabStack = "home" | "search" | "my" | "myLike" | "message" | "sell" | "sns" | "moment" | "follow" | "category";
type ScrollToTop = () => void;

/** Scrolls each tab's first screen to the top. Null while that screen is not mounted. */
export const stackScrollToTopVar = makeVar<Record<TabStack, ScrollToTop | null>>({
  home: doNothing,
  search: doNothing,
  my: doNothing,
  myLike: doNothing,
  message: doNothing,
  sell: doNothing,
  sns: doNothing,
  moment: doNothing,
  follow: doNothing,
  category: doNothing,
});

const REGISTERED_TABS: readonly string[] = ["home", "search", "my", "message", "sell", "sns", "moment", "follow"];

export function handleStackScrollToTop(tab: string, scrollToTop: ScrollToTop | null) {
  if (REGISTERED_TABS.includes(tab)) stackScrollToTopVar({ ...stackScrollToTopVar(), [tab]: scrollToTop });
}

/** The tab stack that was focused last. */
export const currentStoreStack = makeVar<ScreenName>(EnumScreenNames.NavigatorStackHome);

/** True when the focused screen ignores Android's back key. */
export const blockAndroidBackButton = makeVar<boolean | undefined>(undefined);
