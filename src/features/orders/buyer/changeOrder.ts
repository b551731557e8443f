import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { isOutcomeUnknown } from "@/api/outcome";
import type { BoughtPurchase } from "@/features/orders/order";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { MINUTE } from "@/ui/timing/durations";
import { pause } from "@/ui/timing/pause";

const POLL_MS = 2000;
/** How long the server may still be at work on a request that it has not answered. */
const LATE_MS = 15_000;
const GIVE_UP_MS = 10 * MINUTE;

async function readStatus(purchaseId: string) {
  const query = { query: BUYER_GET_PURCHASE, variables: { purchaseId }, fetchPolicy: "no-cache" as const };
  const { data } = await graphqlClient.query(query);
  return data?.buyerGetPurchase?.status;
}

const UNKNOWN = "처리 결과를 아직 알 수 없습니다.";

function closeNotice() {
  if (modalVar().popModal.title === UNKNOWN) handleModalVarDismissPop();
}

/** Reads the order until it shows the change, or has gone without it for long enough. */
async function findOut(purchaseId: string, target: BoughtPurchase["status"]): Promise<boolean> {
  handleOpenToastMessage("처리 결과를 확인하고 있습니다.");
  const startedAt = Date.now();
  let firstReadAt: number | undefined;

  while (Date.now() < startedAt + GIVE_UP_MS) {
    const status = await readStatus(purchaseId).catch(() => undefined);
    if (status) closeNotice();
    if (status === target) return true;
    if (status) firstReadAt ??= Date.now();
    else if (!firstReadAt) explainRefusal(UNKNOWN, "네트워크에 연결되면 자동으로 확인합니다.");
    if (firstReadAt && Date.now() >= firstReadAt + LATE_MS) return false;
    await pause(POLL_MS);
  }
  return false;
}

/**
 * Sends a change that leads the order to this status. Gives false when it has not taken effect, and throws the server's
 * refusal. After a lost answer, the order itself tells.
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
    if (isOutcomeUnknown(error)) return findOut(purchaseId, target);
    // An order that an earlier request has changed refuses the same change.
    if ((await readStatus(purchaseId).catch(() => undefined)) === target) return true;
    throw error;
  }
}
