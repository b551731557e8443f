import { StackActions } from "@react-navigation/native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { BridgeHost, Navigation } from "@/features/webView/bridge/host";
import { type Actions, asText, type Payload } from "@/features/webView/bridge/message";
import { askedMove } from "@/features/webView/bridge/moveScreen";
import { askToSignIn } from "@/navigation/links/signInGate";
import { DIDIRERUD_REGISTRATION } from "@/navigation/links/webPages";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { hideKeyboard } from "@/platform/keyboard";
import { goBackOrHome, linkNavigator } from "@/routes/linkNavigator";
import { openLoginSheet } from "@/ui/popup/modalStack";

/** Long enough for the keyboard, or a screen, to have gone. */
const SETTLE_MS = 500;

const isRegistration = (address: string) => address.includes("landing/didirerud/registration");

/** The messages that lead somewhere. */
export const moveActions: Actions<BridgeHost> = {
  DEEPLINK: ({ routeDeepLink }, { deeplink }) => routeDeepLink(asText(deeplink)),
  MOVESCREEN: moveScreen,
  LOGIN: signIn,

  POPUPLIST({ navigation }, { id }) {
    const listId = asText(id);
    const amplitudeEvent = { event_id: EnumBrazeEventIds.TapHomeMenu, list_id: listId };
    linkNavigator(navigation).navigate("ScreenPopupstoreList", { listKey: "CAMPAIGN", listId, amplitudeEvent });
  },

  BACK({ urlPath, navigation }) {
    if (!isRegistration(urlPath)) return handleGoBack(navigation);
    hideKeyboard();
    setTimeout(() => leave(navigation), SETTLE_MS);
  },

  BACK_AND_REFETCH({ urlPath, navigation }) {
    if (!isRegistration(urlPath)) return handleGoBack(navigation);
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

/** After a wait. A second press may have closed the page meanwhile, and the screen beneath must stay. */
function leave(navigation: Navigation) {
  if (navigation.isFocused()) navigation.goBack();
}

function handleGoBack(navigation: Navigation) {
  goBackOrHome(navigation);
}

function moveScreen({ navigation }: BridgeHost, payload: Payload) {
  const move = askedMove(payload, navigation);
  if (!move) return;
  if (!payload.needLogin) return move();

  whenSignedIn(() => {
    leave(navigation);
    setTimeout(move, SETTLE_MS);
  });
}

function pageAfterSignIn(address: string): string | undefined {
  if (address.includes("landing/didirerud")) return DIDIRERUD_REGISTRATION;
  return address.includes("landing/review") ? address : undefined;
}

function signIn({ urlPath, navigation }: BridgeHost) {
  const path = pageAfterSignIn(urlPath);
  if (!path) return openLoginSheet();
  const { navigate } = linkNavigator(navigation);
  askToSignIn(() => navigate("StackHome", { screen: "ScreenCommonWebView", path, initial: false }));
}
