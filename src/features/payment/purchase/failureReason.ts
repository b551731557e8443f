import type { Purchase } from "@/state/buying/checkout";
import type { OpenPayment } from "@/state/buying/openPayments";

/** Returns why a payment was refused. An empty reason or "미결제" means that it has not been paid yet. */
export function failureReason({ reason }: { reason?: string | null }): string | undefined {
  return reason && reason !== "미결제" ? reason : undefined;
}

/** Returns why the server has refused this payment. Ignores the purchase's earlier payments. */
export function refusalOf({ payments }: Purchase, { earlierPaymentIds = [] }: OpenPayment): string | undefined {
  return payments
    .filter(({ id }) => !earlierPaymentIds.includes(id))
    .map(failureReason)
    .find(Boolean);
}
