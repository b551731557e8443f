import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { faqKeywordActions } from "@/features/webView/bridge/faqKeywords";
import type { BridgeHost, MessageHost } from "@/features/webView/bridge/host";
import { inviteActions } from "@/features/webView/bridge/invite";
import { followFromPage, openItem } from "@/features/webView/bridge/items";
import {
  type Actions,
  asPayload,
  asText,
  asTextOrNumber,
  dispatchMessage,
  needPermit,
  type Payload,
} from "@/features/webView/bridge/message";
import { goBackFromPage, moveActions, moveScreen } from "@/features/webView/bridge/moves";
import { isStoreOrPartnerPage, isStorePage } from "@/navigation/links/storeOrigin";
import { getAnalyticsSessionId } from "@/platform/analytics";
import { playHaptic } from "@/platform/haptics";
import { shareText } from "@/platform/share";
import type { PageMessage } from "@/platform/webView/types";
import { userVar } from "@/state/user/session";
import { getVisibleLayers } from "@/ui/overlay/layer/layers";

/** Answers for the page, and its own back key. They also work while another screen covers the page. */
const answersForPartner: Actions<MessageHost> = {
  BOTTOM_SHEET_OPEN: ({ backKey }) => backKey.setHasSheet(true),
  BOTTOM_SHEET_CLOSE: ({ backKey }) => backKey.setHasSheet(false),
  DISABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(true),
  ENABLE_SYSTEM_BTN: ({ backKey }) => backKey.setIsLocked(false),
  ...faqKeywordActions,
  async REQUEST_GA_SESSION_ID({ answer }) {
    const id = await getAnalyticsSessionId();
    if (id) answer({ data: id });
  },
};

const answersForStore: Actions<MessageHost> = {
  ...answersForPartner,
  AUTH_TOKEN: ({ page }) => page.sendSecretAfterLoad(() => ({ data: userVar()?.accessToken })),
};

/** Outside pages need a permit for each of these. */
const openingActions: Actions<MessageHost> = { ...moveActions, DETAIL: openItem, SHARE: share };

const otherActions: Actions<MessageHost> = { BACK: goBackFromPage, HAPTIC: () => playHaptic("impactLight") };

const actionsForPartner: Actions<MessageHost> = {
  ...answersForPartner,
  ...openingActions,
  ...otherActions,
  ...inviteActions,
  LIKE: (_host, payload) => followFromPage(payload),
};

const actionsForStore: Actions<MessageHost> = { ...actionsForPartner, ...answersForStore, MOVESCREEN: moveScreen };

const actionsForOutsidePage: Actions<MessageHost> = { ...needPermit(openingActions), ...otherActions };

function getAllowedActions(sender: string, { navigation }: BridgeHost): Actions<MessageHost> {
  const isInFront = navigation.isFocused();
  if (isStorePage(sender)) return isInFront ? actionsForStore : answersForStore;
  if (isStoreOrPartnerPage(sender)) return isInFront ? actionsForPartner : answersForPartner;
  return isInFront && getVisibleLayers().length === 0 ? actionsForOutsidePage : {};
}

/** Runs the action that a page requests, if pages of its origin may request it now. */
export function receiveMessage({ text, pageAddress }: PageMessage, host: BridgeHost) {
  host.page.updateAddress(pageAddress);
  const answer = (content: object) => host.page.sendTo(pageAddress, content);
  const actions = getAllowedActions(pageAddress, host);
  return dispatchMessage(text, actions, { ...host, answer }).catch(sendErrorExceptApollo);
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
