import { isRefusal } from "@/api/outcome";
import { awaitsProvider } from "@/features/payment/purchase/checkoutPurchase";
import { markPaid, readPurchase, withdrawAcceptance } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import type { Purchase } from "@/state/buying/checkout";
import { forgetOpenPayment, type OpenPayment, openPaymentOf } from "@/state/buying/openPayments";
import { pause } from "@/ui/timing/pause";

async function readNow(purchaseId: string): Promise<Purchase> {
  const purchase = await readPurchase(purchaseId);
  if (!purchase) throw new Error("The server did not answer with a purchase");
  return purchase;
}

/** Only the server can refuse: any other failure leaves the payment open. */
function throwUnlessRefused(error: unknown) {
  if (!isRefusal(error)) throw error;
}

/** Has the shop confirm the payment. False where it refuses, or has not heard of the money in time. */
async function isConfirmable({ receipt, awaitedUntil = 0 }: OpenPayment): Promise<boolean> {
  if (!receipt) return Date.now() < awaitedUntil;
  return markPaid(receipt).then(
    () => true,
    (error) => {
      throwUnlessRefused(error);
      return false;
    },
  );
}

/** Takes the purchase back where its payment cannot be confirmed, or where the buyer has given up. */
async function decide(payment: OpenPayment) {
  if (payment.stage === "reported" && (await isConfirmable(payment))) return;
  await withdrawAcceptance(payment.purchaseId).catch(throwUnlessRefused);
}

const mayStillStart = ({ status }: Purchase, { mayStartUntil = 0 }: OpenPayment) =>
  status === "NEGOTIATING" && Date.now() < mayStartUntil;

async function settle(purchaseId: string): Promise<Purchase> {
  let purchase = await readNow(purchaseId);
  const payment = openPaymentOf(purchaseId);
  if (!payment) return purchase;
  if (awaitsProvider(purchase)) {
    await decide(payment);
    purchase = await readNow(purchaseId);
  }
  if (!awaitsProvider(purchase) && !mayStillStart(purchase, payment)) forgetOpenPayment(purchaseId);
  return purchase;
}

const underWay = new Map<string, Promise<Purchase>>();

/**
 * Settles an open payment with the shop, and forgets it once the shop has confirmed or refused it. Gives the purchase
 * as it stands then. A failure means that the result is not known yet: call it again.
 */
export function settlePayment(purchaseId: string): Promise<Purchase> {
  const settling =
    underWay.get(purchaseId) ?? inTurn(() => settle(purchaseId)).finally(() => underWay.delete(purchaseId));
  underWay.set(purchaseId, settling);
  return settling;
}

const PATIENCE_MS = 8000;
const RETRY_MS = 1000;

/** Gives nothing when the answer takes longer. */
function within<Answer>(duration: number, answer: Promise<Answer>): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, duration);
  });
  return Promise.race([answer, timeout]).finally(() => clearTimeout(timer));
}

/** Settles it while the buyer waits in front of the payment's page. Gives nothing when that would take too long. */
export async function settleSoon(purchaseId: string): Promise<Purchase | undefined> {
  const deadline = Date.now() + PATIENCE_MS;
  for (let left = PATIENCE_MS; left > 0; left = deadline - Date.now()) {
    const purchase = await within(
      left,
      settlePayment(purchaseId).catch(() => undefined),
    );
    if (purchase && !awaitsProvider(purchase)) return purchase;
    await pause(RETRY_MS);
  }
  return undefined;
}
