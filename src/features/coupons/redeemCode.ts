import { askGateway, mayHaveTakenEffect } from "@/api/gateway/client";
import { sendOrFind } from "@/api/outcome";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { UserListUserCouponsRequest_OrderType } from "@/api/protocol/user";
import { userVar } from "@/state/person/session";

/** The user's newest coupons. */
export async function listNewestCoupons(...statusIn: UserCouponDto_Status[]) {
  const orderType = UserListUserCouponsRequest_OrderType.DESC;
  return (await askGateway("userListUserCoupons", { orderType, statusIn })).userCoupon;
}

async function listIds(): Promise<readonly string[]> {
  const coupons = await listNewestCoupons(UserCouponDto_Status.ACTIVE, UserCouponDto_Status.PENDING);
  return coupons.map(({ couponId, userCouponId }) => userCouponId?.value ?? couponId);
}

/** For codes whose answer was lost: the coupons that were there before. */
const unanswered = new Map<string, readonly string[]>();

const send = (code: string): Promise<object> =>
  code.trim().startsWith("PACK")
    ? askGateway("userDownloadUserCouponsByPackageCode", { packageCode: code })
    : askGateway("userDownloadUserCouponByCouponCode", { couponCode: code });

/** Takes the coupon of a code, or those of a package, whose code begins with "PACK". A new coupon proves a lost answer. */
export async function redeemCode(code: string) {
  const key = JSON.stringify([userVar()?.id, code]);
  const before = unanswered.get(key) ?? (await listIds().catch(() => undefined));
  try {
    await sendOrFind(
      () => send(code),
      async () => (before && (await listIds()).some((id) => !before.includes(id)) ? {} : undefined),
    );
    // The new coupon is missing in these lists, and would count as proof of another code.
    unanswered.clear();
  } catch (error) {
    if (before && mayHaveTakenEffect(error)) unanswered.set(key, before);
    else unanswered.delete(key);
    throw error;
  }
}
