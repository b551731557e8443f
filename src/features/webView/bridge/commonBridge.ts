import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { faqKeywordActions } from "@/features/webView/bridge/faqKeywords";
import type { BridgeHost } from "@/features/webView/bridge/host";
import { inviteActions } from "@/features/webView/bridge/invite";
import { followFromPage, openItem } from "@/features/webView/bridge/items";
import {
  type Actions,
  asPayload,
  asPlain,
  asText,
  dispatchMessage,
  type Payload,
} from "@/features/webView/bridge/message";
import { moveActions } from "@/features/webView/bridge/moves";
import { isOperatorPage, isStorePage } from "@/navigation/links/storeOrigin";
import { getAnalyticsSessionId } from "@/platform/analytics";
import { playHaptic } from "@/platform/haptics";
import { shareText } from "@/platform/share";
import type { PageMessage } from "@/platform/webView/types";
import { userVar } from "@/state/person/session";

const forAnyPage: Actions<BridgeHost> = {
  ...moveActions,
  DETAIL: openItem,
  SHARE: share,
  HAPTIC: () => playHaptic("impactLight"),
};

/** These read or change what belongs to the person, or keep them on the page. */
const forOperator: Actions<BridgeHost> = {
  ...forAnyPage,
  BOTTOM_SHEET_OPEN: ({ backKey }) => backKey.setHasSheet(true),
  BOTTOM_SHEET_CLOSE: ({ backKey }) => backKey.setHasSheet(false),
  DISABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(true),
  ENABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(false),
  ...inviteActions,
  ...faqKeywordActions,
  LIKE: (_host, payload) => followFromPage(payload),
  async REQUEST_GA_SESSION_ID({ page }) {
    const id = await getAnalyticsSessionId();
    if (id) page.tell({ data: id });
  },
};

const forStore: Actions<BridgeHost> = {
  ...forOperator,
  AUTH_TOKEN: ({ page }) => page.confideOnceLoaded(() => ({ data: userVar()?.accessToken })),
};

function actionsFor(sender: string) {
  if (isStorePage(sender)) return forStore;
  return isOperatorPage(sender) ? forOperator : forAnyPage;
}

/** Does what a page asks of the app, as far as its sender may ask it. */
export function receiveMessage({ text, pageAddress }: PageMessage, host: BridgeHost) {
  host.page.hearFrom(pageAddress);
  return dispatchMessage(text, actionsFor(pageAddress), host).catch(sendErrorExceptApollo);
}

async function share({ logEvent }: BridgeHost, { message, logEventObject }: Payload) {
  const { event_id, ...properties } = asPayload(logEventObject);
  if (typeof event_id === "string") {
    const values = Object.entries(properties).map(([name, value]) => [name, asEventValue(value)] as const);
    logEvent({ ...Object.fromEntries(values), event_id });
  }
  await shareText({ title: "", message: asText(message) ?? "" }).catch(() => undefined);
}

function asEventValue(value: unknown) {
  if (typeof value === "boolean" || value === null) return value;
  return Array.isArray(value) ? value.map(String) : asPlain(value);
}
