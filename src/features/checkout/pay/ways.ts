import { checkPromotionDiscountCode } from "@/features/payment/brandPay/promotions";
import { askToPayWithoutDiscount } from "@/features/payment/notices";
import { commonAcceptance } from "@/features/payment/purchase/preparePayment";
import type { Acceptance } from "@/features/payment/purchase/requests";
import type { CardPromotion, SelectedBrandPayMethod } from "@/state/buying/brandPay";
import type { PaymentChoice, Purchase, VirtualBankMethod } from "@/state/buying/checkout";

type PayType = PaymentChoice["radioValue"];

/** Where the buyer pays once the purchase is accepted; "charged" when the acceptance itself takes the money. */
export type NextStep = "charged" | "deposit" | "transferPage" | "agencyPage";

interface Way {
  label: string;
  /** Selected together with the way. */
  method: PaymentChoice["paymentMethod"];
}

interface CheckoutWay extends Way {
  /** The button first shows what is about to be charged. */
  hasLastLook?: true;
  /** Gives nothing when the buyer, asked about a discount that has ended, decides not to pay. */
  accept: (purchase: Purchase, order: PayOrder) => Acceptance | Promise<Acceptance | undefined>;
  next: NextStep;
}

interface SplitWay extends Way {
  /** Opens the screen that divides the sum and starts the payment. */
  screen: "ScreenPurchaseSplitCheck";
}

/** Every way to pay, in the order in which the checkout offers them. */
export const ways = {
  BrandPay: {
    label: "베스크페이 간편결제",
    method: "TOSSPAYMENTS_BRAND_PAY",
    hasLastLook: true,
    accept: byRegisteredCard,
    next: "charged",
  },
  BrandPaySplit: {
    label: "베스크페이 분할결제",
    method: "TOSSPAYMENTS_BRAND_PAY_SPLIT",
    screen: "ScreenPurchaseSplitCheck",
  },
  QuickTransfer: {
    label: "퀵계좌이체",
    method: "TOSSPAYMENTS_BANK_ACCOUNT_TRANSFER",
    accept: (purchase) => ({ ...withoutCards(purchase), pgType: "TOSS_PAYMENTS_TRANSFER" }),
    next: "transferPage",
  },
  VirtualBank: {
    label: "가상계좌 결제",
    method: "TOSSPAYMENTS_VIRTUAL_BANK",
    accept: (purchase, { virtualBank }) => ({
      ...withoutCards(purchase),
      pgType: "TOSS_PAYMENTS",
      virtualBankAccountType: virtualBank?.virtualBankAccountType,
      refundVirtualBankAccountType: virtualBank?.refundVirtualBankAccountType,
      refundVirtualBankAccountNumber: virtualBank?.refundVirtualBankAccountNumber,
    }),
    next: "deposit",
  },
  General: {
    label: "일반결제",
    method: "IAMPORT_CARD",
    accept: (purchase) => ({
      ...withoutCards(purchase),
      pgType: "IMPORT_TOSS_PAYMENTS",
      totalPayAmount: purchase.payAmount,
    }),
    next: "agencyPage",
  },
} satisfies Record<PayType, CheckoutWay | SplitWay>;

type CheckoutPayType = { [Type in PayType]: (typeof ways)[Type] extends CheckoutWay ? Type : never }[PayType];

/** False for a way whose own screen starts the payment. */
export const isPaidAtCheckout = (payType: PayType): payType is CheckoutPayType => "accept" in ways[payType];

/** What the buyer had chosen when the button was pressed. */
export interface PayOrder {
  payType: CheckoutPayType;
  paymentMethod: PaymentChoice["paymentMethod"];
  card?: SelectedBrandPayMethod;
  promotionCardList: CardPromotion[];
  virtualBank?: VirtualBankMethod;
}

const withoutCards = (purchase: Purchase) => ({ ...commonAcceptance(purchase), splitRequests: [] });

async function byRegisteredCard(purchase: Purchase, { card, promotionCardList }: PayOrder) {
  const promotion = checkPromotionDiscountCode(promotionCardList, card?.cardType, purchase.payAmount);
  if (promotion?.balance === 0 && !(await askToPayWithoutDiscount())) return undefined;
  const charge = {
    cardInstallmentPlan: card?.installmentPeriod ?? 0,
    brandPayPaymentMethodId: card?.id ?? "",
    amount: purchase.payAmount,
    promotionDiscountCode: promotion?.discountCode,
  };
  return { ...commonAcceptance(purchase), pgType: "TOSS_PAYMENTS" as const, splitRequests: [charge] };
}
