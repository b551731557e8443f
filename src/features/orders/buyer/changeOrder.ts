import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { isOutcomeUnknown } from "@/api/outcome";
import type { BoughtPurchase } from "@/features/orders/order";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { MINUTE } from "@/ui/timing/durations";
import { pause } from "@/ui/timing/pause";

const POLL_MS = 2000;
/** How long the server may still be processing a request whose response was lost. */
const PROCESSING_MS = 15_000;
const TIMEOUT_MS = 10 * MINUTE;

async function readStatus(purchaseId: string) {
  const query = { query: BUYER_GET_PURCHASE, variables: { purchaseId }, fetchPolicy: "no-cache" as const };
  const { data } = await graphqlClient.query(query);
  return data?.buyerGetPurchase?.status;
}

const UNKNOWN = "처리 결과를 아직 알 수 없습니다.";

function closeUnknownNotice() {
  if (modalVar().popModal.title === UNKNOWN) handleModalVarDismissPop();
}

/** Polls the order. Returns true when it has the status, and false if it does not change in time. */
async function waitForStatus(purchaseId: string, target: BoughtPurchase["status"]): Promise<boolean> {
  handleOpenToastMessage("처리 결과를 확인하고 있습니다.");
  const startedAt = Date.now();
  let firstReadAt: number | undefined;

  while (Date.now() < startedAt + TIMEOUT_MS) {
    const status = await readStatus(purchaseId).catch(() => undefined);
    if (status) closeUnknownNotice();
    if (status === target) return true;
    if (status) firstReadAt ??= Date.now();
    else if (!firstReadAt) showMessagePopup(UNKNOWN, "네트워크에 연결되면 자동으로 확인합니다.");
    if (firstReadAt && Date.now() >= firstReadAt + PROCESSING_MS) return false;
    await pause(POLL_MS);
  }
  return false;
}

/**
 * Sends a change that gives the order the `target` status. Returns false if the change did not take effect, and throws
 * if the server refuses it. If the response is lost, it polls the order to find out.
 */
export async function changeOrder(
  purchaseId: string,
  target: BoughtPurchase["status"],
  send: () => Promise<unknown>,
): Promise<boolean> {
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
