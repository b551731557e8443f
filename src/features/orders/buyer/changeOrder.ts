import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { isOutcomeUnknown } from "@/api/outcome";
import type { BoughtPurchase } from "@/features/orders/order";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { rememberUser } from "@/state/user/session";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { pause } from "@/ui/timing/pause";

const POLL_MS = 2000;
const MAX_OFFLINE_POLL_MS = 30_000;
/** How long the server may still be processing a request whose response was lost. */
const PROCESSING_MS = 15_000;

const CHECKING = "처리 결과를 확인하고 있습니다.";
const UNKNOWN = "처리 결과를 아직 알 수 없습니다.\n네트워크에 연결되면 자동으로 확인합니다.";

export const showPendingChange = () => handleOpenToastMessage(CHECKING);

async function readStatus(purchaseId: string) {
  const query = { query: BUYER_GET_PURCHASE, variables: { purchaseId }, fetchPolicy: "no-cache" as const };
  const { data } = await graphqlClient.query(query);
  return data?.buyerGetPurchase?.status;
}

/**
 * Polls the order. Resolves to true when it has the status, to false if the server does not change it in time, and to
 * undefined if the user signs out before the server has answered.
 */
async function waitForStatus(purchaseId: string, target: BoughtPurchase["status"]): Promise<boolean | undefined> {
  const isSameUser = rememberUser();
  let firstReadAt: number | undefined;
  let failures = 0;
  showPendingChange();

  while (isSameUser()) {
    const status = await readStatus(purchaseId).catch(() => undefined);
    if (status === target) return true;
    if (status) {
      firstReadAt ??= Date.now();
      if (Date.now() >= firstReadAt + PROCESSING_MS) return false;
    } else {
      failures += 1;
      if (failures === 1) handleOpenToastMessage(UNKNOWN);
    }
    await pause(status ? POLL_MS : Math.min(POLL_MS * failures, MAX_OFFLINE_POLL_MS));
  }
  return undefined;
}

async function sendChange(
  purchaseId: string,
  target: BoughtPurchase["status"],
  send: () => Promise<unknown>,
): Promise<boolean | undefined> {
  try {
    await send();
    return true;
  } catch (error) {
    if (isOutcomeUnknown(error)) return waitForStatus(purchaseId, target);
    // The server refuses a change that an earlier request has already made.
    if ((await readStatus(purchaseId).catch(() => undefined)) === target) return true;
    throw error;
  }
}

/**
 * Sends a change that gives the order the `target` status. Resolves to false if the change did not take effect, and
 * throws if the server refuses it. If the response is lost, it polls the order to find out, and resolves to undefined if
 * the user signs out first.
 */
export async function changeOrder(
  purchaseId: string,
  target: BoughtPurchase["status"],
  send: () => Promise<unknown>,
): Promise<boolean | undefined> {
  const isChanged = await sendChange(purchaseId, target, send);
  // A cancellation returns the coupon and the points. A confirmation earns some.
  if (isChanged) needUpdateMyPageCountVar(true);
  return isChanged;
}
