import { makeVar } from "@apollo/client/cache";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { doNothing } from "@/state/doNothing";

type TabStack = "home" | "search" | "my" | "myLike" | "message" | "sell" | "sns" | "moment" | "follow" | "category";
type ScrollToTop = () => void;

/** What brings each tab's first screen back to its top; none while that screen has gone. */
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

const REGISTERED_HERE: readonly string[] = ["home", "search", "my", "message", "sell", "sns", "moment", "follow"];

export function handleStackScrollToTop(tab: string, scrollToTop: ScrollToTop | null) {
  if (REGISTERED_HERE.includes(tab)) stackScrollToTopVar({ ...stackScrollToTopVar(), [tab]: scrollToTop });
}

/** The tab stack that last gained focus. */
export const currentStoreStack = makeVar<ScreenName>(EnumScreenNames.NavigatorStackHome);

/** The focused screen swallows Android's back key. */
export const blockAndroidBackButton = makeVar<boolean | undefined>(undefined);
