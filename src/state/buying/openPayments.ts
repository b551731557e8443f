import { makeVar } from "@apollo/client/cache";
import { makeUserScopedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { userVar } from "@/state/user/session";

/** The data by which the server finds the payment at the payment provider. */
interface AgencyReceipt {
  impUid: string;
  paymentTxId: string;
  amount: number;
}

/** A payment at an external provider that the server has neither confirmed nor refused. Stored until it has. */
export interface OpenPayment {
  purchaseId: string;
  userId: string;
  /**
   * "atProvider": the provider's page is open, or opens as soon as the server has started the payment.
   * "reported": the provider has responded, or the app was closed on its page. The server must confirm the payment.
   * "givenUp": the buyer left or the provider refused. The server must cancel the payment.
   */
  stage: "atProvider" | "reported" | "givenUp";
  /** Missing when the provider informs the server directly. */
  receipt?: AgencyReceipt;
  /** Only set without a receipt. The payment is cancelled if the server has not confirmed it by this time. */
  awaitedUntil?: number;
  /** Set while the request that starts the payment has no response. The server may accept it until this time. */
  mayStartUntil?: number;
}

/** How long to wait for the server's confirmation if the app was closed on the provider's page. */
const LATE_RESULT_TIMEOUT_MS = 60_000;

function restoreAfterRestart(payment: OpenPayment): OpenPayment {
  if (payment.stage !== "atProvider") return payment;
  // The app was closed before the provider's page opened.
  if (payment.mayStartUntil) return { ...payment, stage: "givenUp" };
  // The buyer may have paid before the app was closed. Only the server knows.
  return { ...payment, stage: "reported", awaitedUntil: Date.now() + LATE_RESULT_TIMEOUT_MS };
}

const readStoredPayments = () =>
  Object.values(readStoredRecord<Record<string, OpenPayment>>(VeskStorageIds.OpenPayments) ?? {}).map(
    restoreAfterRestart,
  );

export const openPaymentsVar = makeVar<readonly OpenPayment[]>(readStoredPayments());

/** The ids of purchases whose payment a screen handles. All others are handled in the background. */
export const screenPaymentsVar = makeUserScopedVar<readonly string[]>([]);

export const getOpenPayment = (purchaseId: string) =>
  openPaymentsVar().find((payment) => payment.purchaseId === purchaseId);

function savePayments(payments: OpenPayment[]) {
  const byPurchase = Object.fromEntries(payments.map((payment) => [payment.purchaseId, payment]));
  VeskStorage.set(VeskStorageIds.OpenPayments, JSON.stringify(byPurchase));
  openPaymentsVar(payments);
}

const paymentsExcept = (purchaseId: string) => openPaymentsVar().filter((payment) => payment.purchaseId !== purchaseId);

/** Replaces the purchase's earlier entry, but keeps the id of the user who started the payment. */
export function saveOpenPayment(payment: Omit<OpenPayment, "userId">) {
  const userId = getOpenPayment(payment.purchaseId)?.userId ?? userVar()?.id ?? "";
  savePayments([...paymentsExcept(payment.purchaseId), { ...payment, userId }]);
}

/** True when the buyer may have paid and the server has not decided. Do not pay or cancel the purchase then. */
export const isPaymentReported = ({ id }: { id: string }) => getOpenPayment(id)?.stage === "reported";

/** Call this before the request that starts the payment. */
export function beginOpenPayment(purchaseId: string, mayStartUntil: number) {
  saveOpenPayment({ purchaseId, stage: "atProvider", mayStartUntil });
  addScreenPayment(purchaseId);
}

/** For a payment whose provider page does not open, or whose start request may still be accepted by the server. */
export function markPaymentGivenUp(purchaseId: string, mayStartUntil?: number) {
  saveOpenPayment({ purchaseId, stage: "givenUp", mayStartUntil });
  removeScreenPayment(purchaseId);
}

export function removeOpenPayment(purchaseId: string) {
  if (getOpenPayment(purchaseId)) savePayments(paymentsExcept(purchaseId));
}

export function addScreenPayment(purchaseId: string) {
  screenPaymentsVar([...screenPaymentsVar(), purchaseId]);
}

export function removeScreenPayment(purchaseId: string) {
  screenPaymentsVar(screenPaymentsVar().filter((id) => id !== purchaseId));
}

/** Returns the signed-in user's payments that no screen handles. */
export function getBackgroundPayments() {
  const userId = userVar()?.id;
  const screenPayments = screenPaymentsVar();
  return openPaymentsVar().filter(
    (payment) => payment.userId === userId && !screenPayments.includes(payment.purchaseId),
  );
}
