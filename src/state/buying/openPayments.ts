import { makeVar } from "@apollo/client/cache";
import { makePersonalVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { userVar } from "@/state/person/session";

/** By what the shop finds a payment at the agency. */
interface AgencyReceipt {
  impUid: string;
  paymentTxId: string;
  amount: number;
}

/** A payment at an outside provider that the shop has neither confirmed nor refused. It outlives the app's run. */
export interface OpenPayment {
  purchaseId: string;
  userId: string;
  /**
   * "atProvider": its page is open, or will be once the shop has started the payment.
   * "reported": the provider has answered, or the app has ended on its page. The shop has to confirm the payment.
   * "givenUp": the buyer left or the provider refused, and the shop has to take the purchase back.
   */
  stage: "atProvider" | "reported" | "givenUp";
  /** Absent where the shop hears of the money by itself. */
  receipt?: AgencyReceipt;
  /** Set without a receipt. A purchase that the shop does not call paid by then is taken back. */
  awaitedUntil?: number;
  /** The shop has not answered the request that starts the payment, and may still accept it until this time. */
  mayStartUntil?: number;
}

/** How long the shop may take to hear of a payment whose page has ended together with the app. */
const LATE_NEWS_MS = 60_000;

function afterRestart(payment: OpenPayment): OpenPayment {
  if (payment.stage !== "atProvider") return payment;
  // The app ended before the provider's page had opened.
  if (payment.mayStartUntil) return { ...payment, stage: "givenUp" };
  // The buyer may have paid before the app ended, and only the shop can tell.
  return { ...payment, stage: "reported", awaitedUntil: Date.now() + LATE_NEWS_MS };
}

const readStored = () =>
  Object.values(readStoredRecord<Record<string, OpenPayment>>(VeskStorageIds.OpenPayments) ?? {}).map(afterRestart);

export const openPaymentsVar = makeVar<readonly OpenPayment[]>(readStored());

/** Purchases whose payment a screen follows. All others are settled in the background. */
export const followedPaymentsVar = makePersonalVar<readonly string[]>([]);

export const openPaymentOf = (purchaseId: string) =>
  openPaymentsVar().find((payment) => payment.purchaseId === purchaseId);

function keep(payments: OpenPayment[]) {
  const byPurchase = Object.fromEntries(payments.map((payment) => [payment.purchaseId, payment]));
  VeskStorage.set(VeskStorageIds.OpenPayments, JSON.stringify(byPurchase));
  openPaymentsVar(payments);
}

const paymentsBeside = (purchaseId: string) => openPaymentsVar().filter((payment) => payment.purchaseId !== purchaseId);

/** Takes the place of what was kept of the purchase before. It stays with the user who began the payment. */
export function keepOpenPayment(payment: Omit<OpenPayment, "userId">) {
  const userId = openPaymentOf(payment.purchaseId)?.userId ?? userVar()?.id ?? "";
  keep([...paymentsBeside(payment.purchaseId), { ...payment, userId }]);
}

/** The buyer may have paid, and the shop has not decided yet: the purchase must be neither paid again nor taken back. */
export const isReported = ({ id }: { id: string }) => openPaymentOf(id)?.stage === "reported";

/** Before the shop is asked to start the payment. */
export function beginOpenPayment(purchaseId: string, mayStartUntil: number) {
  keepOpenPayment({ purchaseId, stage: "atProvider", mayStartUntil });
  followPayment(purchaseId);
}

/** For a payment whose provider's page does not open, or that the shop may only begin to accept. */
export function leaveToTakeBack(purchaseId: string, mayStartUntil?: number) {
  keepOpenPayment({ purchaseId, stage: "givenUp", mayStartUntil });
  unfollowPayment(purchaseId);
}

export function forgetOpenPayment(purchaseId: string) {
  if (openPaymentOf(purchaseId)) keep(paymentsBeside(purchaseId));
}

export function followPayment(purchaseId: string) {
  followedPaymentsVar([...followedPaymentsVar(), purchaseId]);
}

export function unfollowPayment(purchaseId: string) {
  followedPaymentsVar(followedPaymentsVar().filter((id) => id !== purchaseId));
}

/** The signed-in user's payments that no screen follows. */
export function unattendedPayments() {
  const userId = userVar()?.id;
  const followed = followedPaymentsVar();
  return openPaymentsVar().filter((payment) => payment.userId === userId && !followed.includes(payment.purchaseId));
}
