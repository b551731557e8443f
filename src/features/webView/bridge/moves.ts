import { StackActions } from "@react-navigation/native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { BridgeHost, Navigation } from "@/features/webView/bridge/host";
import { type Actions, asText, type Payload } from "@/features/webView/bridge/message";
import { createMove } from "@/features/webView/bridge/moveScreen";
import { isStoreAddress } from "@/navigation/links/storeOrigin";
import { DIDIRERUD_REGISTRATION } from "@/navigation/links/webPages";
import { askToSignIn, whenSignedIn } from "@/navigation/whenSignedIn";
import { hideKeyboard } from "@/platform/keyboard";
import { goBackOrHome, linkNavigator } from "@/routes/linkNavigator";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";

/** Long enough for the keyboard or a screen to close. */
const TRANSITION_MS = 500;

const isRegistration = (address: string) => address.includes("landing/didirerud/registration");

/** The actions that open a link, a page or the sign-in. */
export const moveActions: Actions<BridgeHost> = {
  DEEPLINK: ({ routeDeepLink }, { deeplink }) => routeDeepLink(asText(deeplink)),
  LOGIN: signIn,

  POPUPLIST({ navigation }, { id }) {
    const listId = asText(id);
    const amplitudeEvent = { event_id: EnumBrazeEventIds.TapHomeMenu, list_id: listId };
    linkNavigator(navigation).navigate("ScreenPopupstoreList", { listKey: "CAMPAIGN", listId, amplitudeEvent });
  },

  BACK_AND_REFETCH({ urlPath, navigation }) {
    if (!isRegistration(urlPath)) return goBackOrHome(navigation);
    navigation.dispatch(StackActions.popToTop());
    linkNavigator(navigation).navigate("ScreenDidiRerud");
  },

  SCREEN: ({ navigation }) => linkNavigator(navigation).push("ScreenCommonWebView", { path: DIDIRERUD_REGISTRATION }),

  DIDIRERUDREG: ({ navigation }) =>
    linkNavigator(navigation).navigate("ScreenCommonWebView", { path: DIDIRERUD_REGISTRATION }),

  MOVE({ navigation }, { path }) {
    if (typeof path === "string") linkNavigator(navigation).push("ScreenCommonWebView", { path });
  },
};

/** Does nothing if an earlier press has already closed the page, because the screen below must stay open. */
function goBackIfFocused(navigation: Navigation) {
  if (navigation.isFocused()) navigation.goBack();
}

export function goBackFromPage({ urlPath, navigation }: BridgeHost) {
  if (!isRegistration(urlPath)) return goBackOrHome(navigation);
  hideKeyboard();
  setTimeout(() => goBackIfFocused(navigation), TRANSITION_MS);
}

/** Opens a screen by its name. */
export function moveScreen({ navigation }: BridgeHost, payload: Payload) {
  const move = createMove(payload, navigation);
  if (!move) return;
  if (!payload.needLogin) return move();

  whenSignedIn(() => {
    goBackIfFocused(navigation);
    setTimeout(move, TRANSITION_MS);
  });
}

function pageAfterSignIn(address: string): string | undefined {
  if (!isStoreAddress(address)) return undefined;
  if (address.includes("landing/didirerud")) return DIDIRERUD_REGISTRATION;
  return address.includes("landing/review") ? address : undefined;
}

function signIn({ urlPath, navigation }: BridgeHost) {
  const path = pageAfterSignIn(urlPath);
  if (!path) return openLoginSheet();
  const { navigate } = linkNavigator(navigation);
  askToSignIn(() => navigate("StackHome", { screen: "ScreenCommonWebView", path, initial: false }));
}
