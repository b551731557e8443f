import {
  type UserCouponDto,
  UserCouponDto_DiscountMethodType,
  UserCouponDto_Status,
} from "@/api/protocol/records/coupon";
import { getNowTimeFormat } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";

const { ACTIVE, PENDING, PAUSE, EXPIRED } = UserCouponDto_Status;
const MAX_SHOWN_DAYS = 7;

export function isUsable({ status }: UserCouponDto): boolean {
  return status === ACTIVE || status === PENDING;
}

/** The texts on the stub of a coupon. An offered coupon shows a download icon instead. */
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

/** Returns the days until a usable coupon expires, or undefined if that is more than a week. */
export function daysLeft(coupon: UserCouponDto, now = Date.now()): number | undefined {
  if (!coupon.toAt || !isUsable(coupon)) return undefined;
  const days = Math.trunc((coupon.toAt.value - now) / DAY);
  return days >= 0 && days <= MAX_SHOWN_DAYS ? days : undefined;
}

/** Returns the start and the end in two lines. The end is empty if the coupon does not expire. */
export function periodOf({ fromAt, toAt }: UserCouponDto): string {
  const from = fromAt ? getNowTimeFormat(fromAt.value) : "";
  const to = toAt ? getNowTimeFormat(toAt.value) : "";
  return from || to ? `${from} \n~ ${to}`.trim() : "";
}
