import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";

export interface OrderType {
  value: PurchaseTransactionTypeEnum;
  label: string;
  description: string;
  /** Shown above the row. */
  heading?: string;
  badge?: string;
  notes?: string[];
}

export const orderTypes: OrderType[] = [
  {
    value: "INSPECTION",
    label: "정품 검수거래",
    badge: "배송 4~7일 소요",
    description: "전문 검수자가 정가품 여부 판별 후 배송",
    notes: ["- SS, S : 정가품 검수, 등급 적합성까지 판단", "- A, B, V : 정가품 검수"],
  },
  {
    value: "DELIVERY",
    label: "일반거래",
    badge: "배송 1~4일 소요",
    description: "판매자가 구매자에게 직접 배송",
  },
  {
    value: "DIRECT",
    heading: "직거래",
    label: "결제 후 만나서 거래",
    description: "결제 대금은 거래 완료시까지 VESK에서 보관",
  },
];

/** The remote setting that limits the transaction types of some sellers. */
export type SellerLimits = readonly { userId?: string; transactionTypes?: string[] }[];

interface Offer {
  options: OrderType[];
  chosen?: OrderType["value"];
}

/** Returns the transaction types that an item offers, and the initial choice. */
export function orderTypesFor(sellerId: string, isDirectAllowed: boolean, limits: SellerLimits): Offer {
  const limit = limits.find(({ userId }) => userId && userId === sellerId);
  if (!limit) {
    return { options: orderTypes.filter(({ value }) => isDirectAllowed || value !== "DIRECT"), chosen: "INSPECTION" };
  }
  const allowed = limit.transactionTypes ?? [];
  const options = orderTypes
    .filter(({ value }) => allowed.includes(value))
    .map((type) => (type.value === "DELIVERY" ? { ...type, badge: undefined } : type));
  return { options, chosen: options.find(({ value }) => value === allowed[0])?.value };
}
