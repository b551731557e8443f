import type { NavigationProp } from "@react-navigation/native";
import type { EventProperties } from "@/analytics/logEvent";
import type { PageChannel } from "@/features/webView/page/pageChannel";
import type { PageBackKey } from "@/features/webView/page/usePageBackKey";
import type { PagePermit } from "@/features/webView/page/usePagePermit";

export type Navigation = Pick<
  NavigationProp<ReactNavigation.RootParamList>,
  "dispatch" | "canGoBack" | "goBack" | "isFocused"
>;

/** What the actions of a page's messages can use. */
export interface BridgeHost {
  /** The address with which the screen was opened. */
  urlPath: string;
  page: PageChannel;
  backKey: PageBackKey;
  permit: PagePermit;
  navigation: Navigation & NavigatorState;
  routeDeepLink: (link?: string) => unknown;
  logEvent: (event: EventProperties<string>) => void;
}

export interface MessageHost extends BridgeHost {
  /** Answers the page that has sent the message. If it is a frame inside a page of another origin, nobody receives it. */
  answer: (content: object) => void;
}

export interface NavigatorState {
  getState(): { routes: readonly { name: string }[] } | undefined;
  getParent(): NavigatorState | undefined;
}
