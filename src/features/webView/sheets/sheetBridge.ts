import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { Navigation } from "@/features/webView/bridge/host";
import { type Actions, asText, dispatchMessage } from "@/features/webView/bridge/message";
import { askedMove } from "@/features/webView/bridge/moveScreen";
import { THE_FAQ } from "@/navigation/links/webPages";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { type LinkNavigator, linkNavigator } from "@/routes/linkNavigator";
import { handleCloseBottomModal } from "@/ui/popup/bottomModal";

interface SheetHost {
  navigation: Pick<Navigation, "dispatch">;
  routeDeepLink: (link?: string) => unknown;
  /** Slides the sheet out. */
  closeModal: () => void;
}

const SHEET_GONE_MS = 300;

/** The sheet gives way at once to where its page leads. */
function leadTo(go: (app: LinkNavigator) => void) {
  return ({ navigation }: SheetHost) => {
    handleCloseBottomModal();
    go(linkNavigator(navigation));
  };
}

function leadToOwn(screen: "ScreenMy" | "ScreenMyLike") {
  return leadTo(({ navigate }) => {
    whenSignedIn(
      () => navigate("StackMy", { screen, initial: screen === "ScreenMy" }),
      () => navigate("StackMy", { screen, initial: false }),
    );
  });
}

const actions: Actions<SheetHost> = {
  BACK: ({ closeModal }) => closeModal(),
  LANDING: leadTo(({ navigate }) => navigate("StackSearch", {})),
  STYLE: leadTo(({ navigate }) => navigate("StackForMoment", { screen: "ScreenMoment", initial: false, params: {} })),
  SELL: leadTo(({ navigate }) => navigate("StackSell", { screen: "ScreenSellMain", initial: false, params: {} })),
  FAQ: leadTo(({ push }) => push("ScreenCommonWebView", { path: THE_FAQ })),
  MY: leadToOwn("ScreenMy"),
  FAVORITE: leadToOwn("ScreenMyLike"),

  KEYWORD: leadTo(({ navigate }) => {
    whenSignedIn(() => navigate("ScreenKeywordSetting", { listTitle: "키워드 알림 설정" }));
  }),

  DEEPLINK({ routeDeepLink }, { deeplink }) {
    handleCloseBottomModal();
    return routeDeepLink(asText(deeplink));
  },

  MOVESCREEN({ navigation }, payload) {
    const move = askedMove(payload, navigation);
    if (!move) return;
    if (!payload.needLogin) return move();
    whenSignedIn(
      () => {
        handleCloseBottomModal();
        setTimeout(move, SHEET_GONE_MS);
      },
      () => {
        handleCloseBottomModal();
        move();
      },
    );
  },
};

/** Nothing here reads or changes the account, so any page may ask. */
export function receiveSheetMessage(text: string, host: SheetHost) {
  return dispatchMessage(text, actions, host).catch(sendErrorExceptApollo);
}
