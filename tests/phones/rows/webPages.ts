import type { Rows } from "../table";

const PAGE = "http://localhost:4000/web/terms";
const outsidePage = { given: { path: "https://cafe.example/rules" }, shows: "cafe.example/rules" };

export const rows: Rows = {
  routes: {
    ScreenCommonWebView: { given: { path: PAGE }, shows: PAGE },
    ScreenExternalItemDetailWebView: outsidePage,
    ScreenOradelTransactionRulesWebView: outsidePage,
    ScreenOradelUsedConditionNoticeWebView: outsidePage,
  },
  bottomModals: {
    WebViewBottomCommon: { prepare: ({ phone }) => phone.openLink("vesk://vesk-modal/terms"), shows: "/web/terms" },
  },
  stackedSheets: {
    WebView: {
      prepare: ({ phone }) =>
        phone
          .module<typeof import("@/ui/popup/modalStack")>("@/ui/popup/modalStack")
          .modalStackUrlVar({ stackUrl: PAGE }),
      shows: PAGE,
    },
  },
};
