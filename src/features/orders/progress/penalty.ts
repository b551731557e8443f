export const EnumPenaltyReason = {
  WITHOUT_COMPONENT: "WITHOUT_COMPONENT",
  UNWRITTEN_CONTAMINATION: "UNWRITTEN_CONTAMINATION",
  FAKE_ITEM: "FAKE_ITEM",
  PROXY_SALES: "PROXY_SALES",
  ILLEGAL_ACT: "ILLEGAL_ACT",
  NOT_APPROVE: "NOT_APPROVE",
  CANCEL_BEFORE_DELIVERY: "CANCEL_BEFORE_DELIVERY",
  DELIVERY_DUE_DATE_OVER: "DELIVERY_DUE_DATE_OVER",
  NONE: "NONE",
} as const;
export type EnumPenaltyReason = (typeof EnumPenaltyReason)[keyof typeof EnumPenaltyReason];

function utilPenalty(text?: string | null): EnumPenaltyReason {
  return Object.values(EnumPenaltyReason).find((reason) => reason === text) ?? EnumPenaltyReason.NONE;
}

const reasons: Partial<Record<EnumPenaltyReason, string>> = {
  DELIVERY_DUE_DATE_OVER: "구매자 결제 후 48시간 이내 거래 미승인",
  CANCEL_BEFORE_DELIVERY: "판매자 배송 전 구매 취소",
  UNWRITTEN_CONTAMINATION: "심각한 하자 또는 오염을 판매글에 명시하지 않음",
  WITHOUT_COMPONENT: "부속품 누락을 판매글에 명시하지 않음",
};

function utilPenaltyReason(reason: EnumPenaltyReason): string {
  return `사유: ${reasons[reason] ?? "페널티가 부과되었습니다."}`;
}

export interface PenaltyInfo {
  penaltyUserId: string;
  /** A first penalty is free. */
  isFirst: boolean;
  penaltyReason: EnumPenaltyReason;
}

interface Penalty {
  userId?: string | null;
  penaltyReason?: string | null;
  amount?: number | null;
}

export function penaltyInfoOf({ userId, penaltyReason, amount }: Penalty): PenaltyInfo {
  return {
    penaltyUserId: userId ?? "",
    isFirst: amount === 0 && Boolean(penaltyReason),
    penaltyReason: utilPenalty(penaltyReason),
  };
}

export function penaltyTitle({ penaltyUserId }: PenaltyInfo, sellerId: string, viewerId?: string): string {
  if (penaltyUserId === viewerId) return "페널티가 부과 되었습니다.";
  if (sellerId && penaltyUserId === sellerId) return "판매자에게 페널티가 부과 되었습니다.";
  return "구매자에게 페널티가 부과 되었습니다";
}

export function penaltyReasonText({ penaltyReason, isFirst }: PenaltyInfo): string {
  return utilPenaltyReason(penaltyReason) + (isFirst ? " (최초 1회)" : "");
}
