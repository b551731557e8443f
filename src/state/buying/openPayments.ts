import { makeVar } from "@apollo/client/cache";
import { newRequestId } from "@/api/gateway/requestId";
import { makeUserScopedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import type { Purchase } from "@/state/buying/checkout";
import { userVar } from "@/state/user/session";

/** The data by which the server finds the payment at the payment provider. */
interface AgencyReceipt {
  impUid: string;
  paymentTxId: string;
  amount: number;
}

/** One attempt to pay a purchase. Stored until the buyer knows its result. */
export interface OpenPayment {
  id: string;
  purchaseId: string;
  userId: string;
  /**
   * "atProvider": the payment is being started, or the provider's page is open.
   * "awaitsDeposit": the buyer has a virtual account for the deposit.
   * "reported": the buyer may have paid. The server must confirm the payment.
   * "givenUp": the buyer left or the provider refused. The server must cancel the payment.
   * "failed": the payment has ended without success, and the buyer does not know it yet.
   */
  stage: "atProvider" | "awaitsDeposit" | "reported" | "givenUp" | "failed";
  /** The request that starts the payment also charges the buyer. */
  isCharge?: boolean;
  /** Missing when the provider informs the server directly. */
  receipt?: AgencyReceipt;
  /**
   * Only set without a receipt. The payment is cancelled if the server has not confirmed it by this time. With a virtual
   * account, the time when the account expires.
   */
  awaitedUntil?: number;
  /** Set while the request that starts the payment has no response. The server may accept it until this time. */
  mayStartUntil?: number;
  /** The server's id of this payment. Missing while the request that starts it has no response. */
  paymentTxId?: string;
  /** The ids of the payments that the purchase had before. */
  earlierPaymentIds?: string[];
  /** Why the payment has failed, if the server has said it. */
  refusal?: string;
}

/** How long to wait for the server's confirmation if the app was closed on the provider's page. */
const LATE_RESULT_TIMEOUT_MS = 60_000;

/** For a payment that nobody waits for any more. Only the server knows whether an unanswered charge was made. */
const stageWithoutScreen = ({ isCharge }: OpenPayment) => (isCharge ? "reported" : "givenUp");

function restoreAfterRestart(payment: OpenPayment): OpenPayment {
  if (payment.stage !== "atProvider") return payment;
  // The app was closed before the provider's page opened.
  if (payment.mayStartUntil) return { ...payment, stage: stageWithoutScreen(payment) };
  // The buyer may have paid before the app was closed. Only the server knows.
  return { ...payment, stage: "reported", awaitedUntil: Date.now() + LATE_RESULT_TIMEOUT_MS };
}

/** Older versions of the app stored one payment for each purchase, by the purchase's id. */
const readStoredPayments = () =>
  Object.entries(readStoredRecord<Record<string, OpenPayment>>(VeskStorageIds.OpenPayments) ?? {}).map(
    ([id, payment]) => restoreAfterRestart({ ...payment, id }),
  );

/** Oldest first. */
export const openPaymentsVar = makeVar<readonly OpenPayment[]>(readStoredPayments());

function savePayments(payments: readonly OpenPayment[]) {
  const byId = Object.fromEntries(payments.map((payment) => [payment.id, payment]));
  VeskStorage.set(VeskStorageIds.OpenPayments, JSON.stringify(byId));
  openPaymentsVar(payments);
}

/** Returns the latest payment of the purchase, because only that one can be running on the server. */
export const getOpenPayment = (purchaseId: string) =>
  openPaymentsVar().findLast((payment) => payment.purchaseId === purchaseId);

/**
 * Stores a new payment. Call this before the request that starts it. Removes the purchase's earlier payments, except
 * those that may still start, which must be cancelled then.
 */
export function beginPayment(details: Omit<OpenPayment, "id" | "userId" | "stage">): OpenPayment {
  const { purchaseId } = details;
  const payment: OpenPayment = { ...details, id: newRequestId(), userId: userVar()?.id ?? "", stage: "atProvider" };
  const others = openPaymentsVar().flatMap((other) => {
    if (other.purchaseId !== purchaseId) return other;
    return other.mayStartUntil ? { ...other, stage: "givenUp" as const } : [];
  });
  savePayments([...others, payment]);
  return payment;
}

/** Does nothing if the payment is no longer open. */
export function changePayment({ id }: OpenPayment, change: Partial<OpenPayment>) {
  savePayments(openPaymentsVar().map((payment) => (payment.id === id ? { ...payment, ...change } : payment)));
}

/**
 * Call this when the checkout shows an issued virtual account. The response to its request may have been lost, but from now
 * on the buyer can send the deposit.
 */
export function awaitDeposit(purchaseId: string, paymentTxId: string, awaitedUntil: number | undefined) {
  const payment = getOpenPayment(purchaseId);
  if (payment) changePayment(payment, { stage: "awaitsDeposit", paymentTxId, awaitedUntil, mayStartUntil: undefined });
}

export function removePayment({ id }: OpenPayment) {
  savePayments(openPaymentsVar().filter((payment) => payment.id !== id));
}

/** Call this when the buyer knows that the purchase is paid, or has cancelled its payment. */
export function removePaymentsOf(purchaseId: string) {
  savePayments(openPaymentsVar().filter((payment) => payment.purchaseId !== purchaseId));
}

/** For a payment that the buyer has cancelled or wants to repeat. If it still succeeds, the buyer is told. */
export function giveUpPayment(purchaseId: string) {
  const payment = getOpenPayment(purchaseId);
  if (payment) changePayment(payment, { stage: "givenUp" });
}

/** Call this if no screen continues the payment that was started, for example because its page does not open. */
export function leavePayment(purchaseId: string) {
  const payment = getOpenPayment(purchaseId);
  if (payment) leaveAttempt(payment);
}

/** Like `leavePayment`, but never changes a later payment of the same purchase. */
export function leaveAttempt({ id }: OpenPayment) {
  const payment = openPaymentsVar().find((other) => other.id === id);
  if (payment?.stage === "atProvider") changePayment(payment, { stage: stageWithoutScreen(payment) });
}

/** True when the buyer may have paid and the server has not decided. Do not pay or cancel the purchase then. */
export const isPaymentReported = ({ id, status }: Pick<Purchase, "id" | "status">) =>
  status === "ACCEPTED" && getOpenPayment(id)?.stage === "reported";

/** The purchases whose result is shown by a screen. Several screens can list the same one. */
export const shownPurchasesVar = makeUserScopedVar<readonly { purchaseId: string }[]>([]);

export const isResultShown = (purchaseId: string) =>
  shownPurchasesVar().some((shown) => shown.purchaseId === purchaseId);

/** Call this when a screen shows the result of the purchase's payment. Call the returned function when it no longer does. */
export function showOnScreen(purchaseId: string) {
  const added = { purchaseId };
  shownPurchasesVar([...shownPurchasesVar(), added]);
  return () => void shownPurchasesVar(shownPurchasesVar().filter((shown) => shown !== added));
}

/** Ends the same for all screens. */
export function removeFromScreens(purchaseId: string) {
  shownPurchasesVar(shownPurchasesVar().filter((shown) => shown.purchaseId !== purchaseId));
}

/** Returns the signed-in user's payments that no screen handles. */
export function getBackgroundPayments() {
  const userId = userVar()?.id;
  return openPaymentsVar().filter(
    (payment) =>
      payment.userId === userId &&
      payment.stage !== "atProvider" &&
      payment === getOpenPayment(payment.purchaseId) &&
      !isResultShown(payment.purchaseId),
  );
}
