import {
  type UserCouponDto,
  UserCouponDto_DiscountMethodType,
  UserCouponDto_Status,
} from "@/api/protocol/records/coupon";
import { getNowTimeFormat } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";

const { ACTIVE, PENDING, PAUSE, EXPIRED } = UserCouponDto_Status;
const SOON = 7;

export function isUsable({ status }: UserCouponDto): boolean {
  return status === ACTIVE || status === PENDING;
}

/** What the stub of a coupon says; one that can still be taken shows a picture instead. */
const stubTexts: Partial<Record<UserCouponDto["status"], string>> = {
  [ACTIVE]: "사용\n가능",
  [PAUSE]: "일시\n정지",
  [EXPIRED]: "기간\n만료",
};

export const stubTextOf = ({ status }: UserCouponDto) => stubTexts[status] ?? "사용\n만료";

export function discountOf({ discountMethodType, discountValue }: UserCouponDto) {
  return discountMethodType === UserCouponDto_DiscountMethodType.WON
    ? { sign: "₩", text: discountValue.toKR }
    : { sign: "", text: `${discountValue}%` };
}

/** Whole days until a coupon ends, for the last week of one that can be used. */
export function daysLeft(coupon: UserCouponDto, now = Date.now()): number | undefined {
  if (!coupon.toAt || !isUsable(coupon)) return undefined;
  const days = Math.trunc((coupon.toAt.value - now) / DAY);
  return days >= 0 && days <= SOON ? days : undefined;
}

/** The two lines of its period. An end that is not set is left open. */
export function periodOf({ fromAt, toAt }: UserCouponDto): string {
  const from = fromAt ? getNowTimeFormat(fromAt.value) : "";
  const to = toAt ? getNowTimeFormat(toAt.value) : "";
  return from || to ? `${from} \n~ ${to}`.trim() : "";
}
