import { appConfig } from "@/config/appConfig";
import { kbInstallments } from "@/features/payment/installments";
import type { PaymentRequest } from "@/platform/payment/types";
import type { PaymentChoice } from "@/state/buying/checkout";
import type { CardPromotionSettings } from "@/state/remoteSwitches/cardPromotion";
import type { ShippingAddress } from "@/state/user/userRecord";

export interface AgencyOrder {
  paymentMethod: AgencyMethod;
  paymentTxId: string;
  payAmount: number;
  item: { id: string; name: string | null; price: number | null };
  recipient: Pick<ShippingAddress, "name"> & {
    address: Pick<ShippingAddress["address"], "phoneNumber" | "roadAddress" | "postalCode">;
  };
  /** The gateway for card payments. */
  pgType?: string;
  cardSettings: CardPromotionSettings;
  /** The last choice of installment months for KB Pay, which may be from another checkout. */
  kbMonths: number;
}

type Gateway = Pick<PaymentRequest, "pg" | "pay_method"> & Partial<PaymentRequest>;

const KB_CARD_CODE = "381";
const ALL_MONTHS = Array.from({ length: 13 }, (_, months) => months);

const throughKcp = (pay_method: string): Gateway => ({ pg: `kcp.${appConfig.KCP_SITE_CODE}`, pay_method });

function card({ pgType = "KCP", cardSettings }: AgencyOrder): Gateway {
  if (pgType === "KCP") return throughKcp("card");
  const card_quota = cardSettings.pgCardInstallments?.card_quota ?? ALL_MONTHS;
  return { pg: "uplus", pay_method: "card", appCard: false, card: {}, display: { card_quota } };
}

function kbPay({ item, cardSettings, kbMonths }: AgencyOrder): Gateway {
  const isOffered = kbInstallments(item.price, cardSettings).some(({ value }) => value === kbMonths);
  return {
    pg: "uplus",
    pay_method: "card",
    appCard: true,
    bypass: { uplus: { LGD_AUTO_DISCOUNT: "Y" } },
    card: { direct: { code: KB_CARD_CODE, quota: isOffered ? kbMonths : 0 } },
  };
}

const gateways = {
  IAMPORT_CARD: card,
  IAMPORT_KB_PAY: kbPay,
  IAMPORT_KAKAO_PAY: () => throughKcp("kakaopay"),
  IAMPORT_PAYCO: () => throughKcp("payco"),
  IAMPORT_NAVER_PAY: ({ item, recipient }) => ({
    ...throughKcp("naverpay"),
    naverPurchaserName: recipient.name,
    naverProducts: [{ categoryType: "PRODUCT", categoryId: "GENERAL", uid: item.id, name: item.name ?? "", count: 1 }],
  }),
} satisfies Partial<Record<PaymentChoice["paymentMethod"], (order: AgencyOrder) => Gateway>>;

/** The payment methods of the agency's page. */
export type AgencyMethod = keyof typeof gateways;

export const isAgencyMethod = (method: string): method is AgencyMethod => Object.hasOwn(gateways, method);

/** Creates the request for the payment agency. */
export function payDataOf(order: AgencyOrder): PaymentRequest {
  const { name, address } = order.recipient;
  return {
    escrow: false,
    merchant_uid: order.paymentTxId,
    amount: order.payAmount,
    name: order.item.name ?? "",
    buyer_name: name,
    buyer_tel: address.phoneNumber,
    buyer_email: "",
    buyer_addr: address.roadAddress,
    buyer_postcode: address.postalCode,
    app_scheme: "vesk",
    ...gateways[order.paymentMethod](order),
  };
}
