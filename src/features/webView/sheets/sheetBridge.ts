import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { Navigation } from "@/features/webView/bridge/host";
import { type Actions, asText, dispatchMessage, needPermit, type Payload } from "@/features/webView/bridge/message";
import { createMove } from "@/features/webView/bridge/moveScreen";
import type { PagePermit } from "@/features/webView/page/usePagePermit";
import { isStoreOrPartnerPage, isStorePage } from "@/navigation/links/storeOrigin";
import { THE_FAQ } from "@/navigation/links/webPages";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import type { PageMessage } from "@/platform/webView/types";
import { type LinkNavigator, linkNavigator } from "@/routes/linkNavigator";
import { handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

interface SheetHost {
  isTopLayer: () => boolean;
  permit: PagePermit;
  navigation: Pick<Navigation, "dispatch">;
  routeDeepLink: (link?: string) => unknown;
  /** Closes the sheet with its animation. */
  closeModal: () => void;
}

const SHEET_CLOSE_MS = 300;

/** Closes the sheet without animation, then navigates. */
function closeAndOpen(go: (app: LinkNavigator) => void) {
  return ({ navigation }: SheetHost) => {
    handleCloseBottomModal();
    go(linkNavigator(navigation));
  };
}

function closeAndOpenPersonal(screen: "ScreenMy" | "ScreenMyLike") {
  return closeAndOpen(({ navigate }) => {
    whenSignedIn(
      () => navigate("StackMy", { screen, initial: screen === "ScreenMy" }),
      () => navigate("StackMy", { screen, initial: false }),
    );
  });
}

const closingActions: Actions<SheetHost> = { BACK: ({ closeModal }) => closeModal() };

const openingActions: Actions<SheetHost> = {
  LANDING: closeAndOpen(({ navigate }) => navigate("StackSearch", {})),
  STYLE: closeAndOpen(({ navigate }) =>
    navigate("StackForMoment", { screen: "ScreenMoment", initial: false, params: {} }),
  ),
  SELL: closeAndOpen(({ navigate }) => navigate("StackSell", { screen: "ScreenSellMain", initial: false, params: {} })),
  FAQ: closeAndOpen(({ push }) => push("ScreenCommonWebView", { path: THE_FAQ })),
  MY: closeAndOpenPersonal("ScreenMy"),
  FAVORITE: closeAndOpenPersonal("ScreenMyLike"),

  KEYWORD: closeAndOpen(({ navigate }) => {
    whenSignedIn(() => navigate("ScreenKeywordSetting", { listTitle: "키워드 알림 설정" }));
  }),

  DEEPLINK({ routeDeepLink }, { deeplink }) {
    handleCloseBottomModal();
    return routeDeepLink(asText(deeplink));
  },
};

/** Opens a screen by its name. */
function moveScreen({ navigation }: SheetHost, payload: Payload) {
  const move = createMove(payload, navigation);
  if (!move) return;
  if (!payload.needLogin) return move();
  whenSignedIn(
    () => {
      handleCloseBottomModal();
      setTimeout(move, SHEET_CLOSE_MS);
    },
    () => {
      handleCloseBottomModal();
      move();
    },
  );
}

const actionsForPartner: Actions<SheetHost> = { ...closingActions, ...openingActions };
const actionsForStore: Actions<SheetHost> = { ...actionsForPartner, MOVESCREEN: moveScreen };
/** Without permits, a page could open its own sheet again and again, and nobody could close it. */
const actionsForOutsidePage: Actions<SheetHost> = { ...closingActions, ...needPermit(openingActions) };

function getAllowedActions(sender: string) {
  if (isStorePage(sender)) return actionsForStore;
  return isStoreOrPartnerPage(sender) ? actionsForPartner : actionsForOutsidePage;
}

/** Ignores pages that are covered by another sheet or a popup. */
export async function receiveSheetMessage({ text, pageAddress }: PageMessage, host: SheetHost) {
  if (!host.isTopLayer()) return;
  await dispatchMessage(text, getAllowedActions(pageAddress), host).catch(sendErrorExceptApollo);
}
