import { type Markup, markup } from "../../outside/pages/markup";
import { messageButton, storePage } from "../storePage";

const KEYS_WITHOUT_VALUES = [
  "GET_FAQ_SEARCH_KEYWORDS",
  "BACK",
  "BACK_AND_REFETCH",
  "LOGIN",
  "AUTH_TOKEN",
  "SCREEN",
  "DIDIRERUDREG",
  "HAPTIC",
  "REQUEST_GA_SESSION_ID",
  "INVITE_SHARE",
  "INVITE_CODE",
  "INVITE_COPY",
  "INVITE_LOGIN",
  "INVITE_TOOLTIP",
  "BOTTOM_SHEET_OPEN",
  "BOTTOM_SHEET_CLOSE",
  "DISABLE_SYSTEM_BTN",
  "ENABLE_SYSTEM_BTN",
  "LANDING",
  "FAVORITE",
  "KEYWORD",
  "STYLE",
  "MY",
  "SELL",
  "FAQ",
];

/** Every message that a web page may send to the app, with sample values. */
const appMessages = (origin: string) => [
  { key: "DEEPLINK", deeplink: "vesk://search" },
  { key: "DETAIL", id: "IT0000000001" },
  { key: "MOVE", path: `${origin}/web/faq` },
  { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMy", needLogin: true },
  { key: "POPUPLIST", id: "CA20220504B" },
  { key: "LIKE", itemId: "IT0000000001", isFollow: false },
  { key: "SHARE", message: "베스크에서 만나요" },
  { key: "ADD_FAQ_SEARCH_KEYWORDS", keyword: "환불" },
  { key: "DELETE_FAQ_SEARCH_KEYWORDS", keyword: "환불" },
  ...KEYS_WITHOUT_VALUES.map((key) => ({ key })),
];

/** For developers: a button for each message, and a list of the messages received. */
export function bridgeTools(origin: string): Markup {
  return markup`<details class="tools"><summary>개발자 도구</summary>
    <pre id="received"></pre>${appMessages(origin).map((message) => messageButton(message.key, message))}</details>`;
}

/** Most web pages draw their own header with a back button, because the app shows none above them. */
function backHeader(title: string): Markup {
  return markup`<header class="back-header"><button aria-label="뒤로 가기" data-message='{"key":"BACK"}'>
    <svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#222" stroke-width="1.6"><path d="M15 4l-8 8 8 8"/></svg>
    </button>${title}</header>`;
}

export function storePageWithHeader(origin: string, title: string, content: Markup): Response {
  return storePage(title, markup`${backHeader(title)}${content}${bridgeTools(origin)}`);
}
