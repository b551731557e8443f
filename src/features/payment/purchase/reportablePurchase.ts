import type { Purchase } from "@/state/buying/checkout";

function withoutRefundAccount(payment: Purchase["pendingPaymentTx"][number]) {
  const { refundVirtualBankAccountHolder, refundVirtualBankAccountNumber, refundVirtualBankAccountType, ...rest } =
    payment;
  return rest;
}

/** The purchase for monitoring: without the buyer's name, address, phone number and refund account. */
export function reportablePurchase({ shippingAddress, buyerDeliveryName, ...purchase }: Purchase) {
  return {
    ...purchase,
    pendingPaymentTx: purchase.pendingPaymentTx.map(withoutRefundAccount),
    payments: purchase.payments.map((payment) => ({
      ...payment,
      paymentTxs: payment.paymentTxs.map(withoutRefundAccount),
    })),
  };
}
