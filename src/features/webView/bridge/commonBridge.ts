import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { faqKeywordActions } from "@/features/webView/bridge/faqKeywords";
import type { BridgeHost } from "@/features/webView/bridge/host";
import { inviteActions } from "@/features/webView/bridge/invite";
import { followFromPage, openItem } from "@/features/webView/bridge/items";
import {
  type Actions,
  asPayload,
  asText,
  asTextOrNumber,
  dispatchMessage,
  type Payload,
} from "@/features/webView/bridge/message";
import { moveActions } from "@/features/webView/bridge/moves";
import { isStoreOrPartnerPage, isStorePage } from "@/navigation/links/storeOrigin";
import { getAnalyticsSessionId } from "@/platform/analytics";
import { playHaptic } from "@/platform/haptics";
import { shareText } from "@/platform/share";
import type { PageMessage } from "@/platform/webView/types";
import { userVar } from "@/state/user/session";

const actionsForAnyPage: Actions<BridgeHost> = {
  ...moveActions,
  DETAIL: openItem,
  SHARE: share,
  HAPTIC: () => playHaptic("impactLight"),
};

/** Also has actions that read or change the user's data, or that handle the back key. */
const actionsForStoreAndPartner: Actions<BridgeHost> = {
  ...actionsForAnyPage,
  BOTTOM_SHEET_OPEN: ({ backKey }) => backKey.setHasSheet(true),
  BOTTOM_SHEET_CLOSE: ({ backKey }) => backKey.setHasSheet(false),
  DISABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(true),
  ENABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(false),
  ...inviteActions,
  ...faqKeywordActions,
  LIKE: (_host, payload) => followFromPage(payload),
  async REQUEST_GA_SESSION_ID({ page }) {
    const id = await getAnalyticsSessionId();
    if (id) page.send({ data: id });
  },
};

const actionsForStore: Actions<BridgeHost> = {
  ...actionsForStoreAndPartner,
  AUTH_TOKEN: ({ page }) => page.sendSecretAfterLoad(() => ({ data: userVar()?.accessToken })),
};

function getAllowedActions(sender: string) {
  if (isStorePage(sender)) return actionsForStore;
  return isStoreOrPartnerPage(sender) ? actionsForStoreAndPartner : actionsForAnyPage;
}

/** Runs the action that a page requests, if pages of its origin may request it. */
export function receiveMessage({ text, pageAddress }: PageMessage, host: BridgeHost) {
  host.page.updateAddress(pageAddress);
  return dispatchMessage(text, getAllowedActions(pageAddress), host).catch(sendErrorExceptApollo);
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
  return Array.isArray(value) ? value.map(String) : asTextOrNumber(value);
}
