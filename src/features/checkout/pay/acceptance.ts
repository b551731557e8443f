import { checkPromotionDiscountCode } from "@/features/payment/brandPay/promotions";
import { askToPayWithoutDiscount } from "@/features/payment/notices";
import { commonAcceptance } from "@/features/payment/purchase/preparePayment";
import type { Acceptance } from "@/features/payment/purchase/requests";
import type { CardPromotion, SelectedBrandPayMethod } from "@/state/buying/brandPay";
import type { PaymentChoice, Purchase, VirtualBankMethod } from "@/state/buying/checkout";

/** What the buyer had chosen when the button was pressed. */
export interface PayOrder {
  payType: Exclude<PaymentChoice["radioValue"], "BrandPaySplit">;
  paymentMethod: PaymentChoice["paymentMethod"];
  card?: SelectedBrandPayMethod;
  promotionCardList: CardPromotion[];
  virtualBank?: VirtualBankMethod;
}

async function byRegisteredCard(
  purchase: Purchase,
  { card, promotionCardList }: PayOrder,
): Promise<Acceptance | undefined> {
  const promotion = checkPromotionDiscountCode(promotionCardList, card?.cardType, purchase.payAmount);
  if (promotion?.balance === 0 && !(await askToPayWithoutDiscount())) return undefined;
  const charge = {
    cardInstallmentPlan: card?.installmentPeriod ?? 0,
    brandPayPaymentMethodId: card?.id ?? "",
    amount: purchase.payAmount,
    promotionDiscountCode: promotion?.discountCode,
  };
  return { ...commonAcceptance(purchase), pgType: "TOSS_PAYMENTS", splitRequests: [charge] };
}

/** Nothing where the buyer, asked about a discount that has ended, would rather not pay. */
export async function acceptanceOf(purchase: Purchase, order: PayOrder): Promise<Acceptance | undefined> {
  const common = { ...commonAcceptance(purchase), splitRequests: [] };
  switch (order.payType) {
    case "BrandPay":
      return byRegisteredCard(purchase, order);
    case "QuickTransfer":
      return { ...common, pgType: "TOSS_PAYMENTS_TRANSFER" };
    case "General":
      return { ...common, pgType: "IMPORT_TOSS_PAYMENTS", totalPayAmount: purchase.payAmount };
    case "VirtualBank":
      return {
        ...common,
        pgType: "TOSS_PAYMENTS",
        virtualBankAccountType: order.virtualBank?.virtualBankAccountType,
        refundVirtualBankAccountType: order.virtualBank?.refundVirtualBankAccountType,
        refundVirtualBankAccountNumber: order.virtualBank?.refundVirtualBankAccountNumber,
      };
  }
}
