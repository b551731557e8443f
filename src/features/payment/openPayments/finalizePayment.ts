import { isRefusal } from "@/api/outcome";
import { isAwaitingProvider } from "@/features/payment/purchase/checkoutPurchase";
import { runInQueue } from "@/features/payment/purchase/queue";
import { cancelAcceptance, markPaid, readPurchase } from "@/features/payment/purchase/requests";
import type { Purchase } from "@/state/buying/checkout";
import { getOpenPayment, type OpenPayment, removeOpenPayment } from "@/state/buying/openPayments";
import { pause } from "@/ui/timing/pause";

async function readExistingPurchase(purchaseId: string): Promise<Purchase> {
  const purchase = await readPurchase(purchaseId);
  if (!purchase) throw new Error("The server did not return the purchase");
  return purchase;
}

/** Only a response from the server is a refusal. After any other error, the payment stays open. */
function throwUnlessRefused(error: unknown) {
  if (!isRefusal(error)) throw error;
}

/** False if the server refuses the payment, or if the bank has not reported the transfer in time. */
async function confirmPayment({ receipt, awaitedUntil = 0 }: OpenPayment): Promise<boolean> {
  if (!receipt) return Date.now() < awaitedUntil;
  return markPaid(receipt).then(
    () => true,
    (error) => {
      throwUnlessRefused(error);
      return false;
    },
  );
}

/** Cancels the payment if the server does not confirm it, or if the buyer has cancelled. */
async function confirmOrCancel(payment: OpenPayment) {
  if (payment.stage === "reported" && (await confirmPayment(payment))) return;
  await cancelAcceptance(payment.purchaseId).catch(throwUnlessRefused);
}

const mayStillStart = ({ status }: Purchase, { mayStartUntil = 0 }: OpenPayment) =>
  status === "NEGOTIATING" && Date.now() < mayStartUntil;

async function finalize(purchaseId: string): Promise<Purchase> {
  let purchase = await readExistingPurchase(purchaseId);
  const payment = getOpenPayment(purchaseId);
  if (!payment) return purchase;
  if (isAwaitingProvider(purchase)) {
    await confirmOrCancel(payment);
    purchase = await readExistingPurchase(purchaseId);
  }
  if (!isAwaitingProvider(purchase) && !mayStillStart(purchase, payment)) removeOpenPayment(purchaseId);
  return purchase;
}

const pendingResults = new Map<string, Promise<Purchase>>();

/**
 * Confirms or cancels an open payment on the server, removes it from the stored open payments, and resolves to the
 * updated purchase. If it rejects, the result is not known yet, and it must be called again.
 */
export function finalizePayment(purchaseId: string): Promise<Purchase> {
  const pending = pendingResults.get(purchaseId);
  if (pending) return pending;
  const result = runInQueue(() => finalize(purchaseId)).finally(() => pendingResults.delete(purchaseId));
  pendingResults.set(purchaseId, result);
  return result;
}

const TIMEOUT_MS = 8000;
const RETRY_MS = 1000;

/** Resolves to undefined after the timeout. */
function withTimeout<Result>(timeoutMs: number, request: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, timeoutMs);
  });
  return Promise.race([request, timeout]).finally(() => clearTimeout(timer));
}

/** Retries `finalizePayment` while the buyer is waiting. Resolves to undefined after the timeout. */
export async function finalizePaymentWithTimeout(purchaseId: string): Promise<Purchase | undefined> {
  const deadline = Date.now() + TIMEOUT_MS;
  for (let timeLeft = TIMEOUT_MS; timeLeft > 0; timeLeft = deadline - Date.now()) {
    const purchase = await withTimeout(
      timeLeft,
      finalizePayment(purchaseId).catch(() => undefined),
    );
    if (purchase && !isAwaitingProvider(purchase)) return purchase;
    await pause(RETRY_MS);
  }
  return undefined;
}
