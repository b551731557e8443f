import type { CommissionResult } from "@/features/selling/estimate/commission";
import { won } from "@/ui/format/number";
import { getDateParts } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";

export interface StatementLine {
  label?: string;
  badge?: string | null;
  amount: string;
  isStruck?: boolean;
}

/** The seller's settlement amount and the lines that explain it. */
export interface Statement {
  settlement: string;
  isEvent: boolean;
  lines: StatementLine[];
  note?: string | null;
}

const BENEFIT_DAYS = 30;
const FEE = "판매 수수료";
const FREE = "무료";

const netFeeOf = (result: CommissionResult) => result.commissionAmount - (result.discountCommissionAmount ?? 0);
const priceLine = (result: CommissionResult) => ({ label: "상품 금액", amount: won(result.itemPriceAmount) });
const struckFee = (result: CommissionResult) => ({ amount: won(result.commissionAmount), isStruck: true });

export function generalStatement(result: CommissionResult): Statement {
  const settlement = won(result.willBeSettlementAmount);
  const netFee = netFeeOf(result);
  if (!result.discountCommissionRate) {
    return {
      settlement,
      isEvent: false,
      lines: [priceLine(result), { label: FEE, amount: netFee ? won(netFee) : "- 원" }],
    };
  }
  return {
    settlement,
    isEvent: true,
    lines: [
      priceLine(result),
      { label: FEE, ...struckFee(result) },
      { badge: result.discountCommissionTitle, amount: result.commissionAmount ? won(netFee) : FREE },
    ],
    note: result.discountCommissionDescription,
  };
}

/** For a first sale with inspection: there is no fee within 30 days after sign-up. */
export function firstInspectedStatement(result: CommissionResult, signedUpAt: number): Statement {
  const { month, day } = getDateParts(signedUpAt + BENEFIT_DAYS * DAY);
  return {
    settlement: won(result.itemPriceAmount),
    isEvent: true,
    lines: [priceLine(result), { label: FEE, badge: "첫 판매 수수료 할인 이벤트", amount: FREE }, struckFee(result)],
    note: `* ${Number(month)}월 ${day}일(가입 후 30일) 이내 판매시, 1회 적용됩니다.`,
  };
}

export function firstPlainStatement(result: CommissionResult): Statement {
  const netFee = netFeeOf(result);
  const isEvent = netFee < result.commissionAmount;
  const fee = { label: FEE, badge: result.discountCommissionTitle, amount: netFee ? won(netFee) : FREE };
  return {
    settlement: won(result.itemPriceAmount - netFee),
    isEvent,
    lines: [priceLine(result), fee, ...(isEvent ? [struckFee(result)] : [])],
    note: result.discountCommissionDescription,
  };
}
