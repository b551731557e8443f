import { callGateway, mayHaveTakenEffect } from "@/api/gateway/client";
import { sendOrFind } from "@/api/outcome";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { UserListUserCouponsRequest_OrderType } from "@/api/protocol/user";
import { userVar } from "@/state/user/session";

export async function listNewestCoupons(...statusIn: UserCouponDto_Status[]) {
  const orderType = UserListUserCouponsRequest_OrderType.DESC;
  return (await callGateway("userListUserCoupons", { orderType, statusIn })).userCoupon;
}

async function listIds(): Promise<readonly string[]> {
  const coupons = await listNewestCoupons(UserCouponDto_Status.ACTIVE, UserCouponDto_Status.PENDING);
  return coupons.map(({ couponId, userCouponId }) => userCouponId?.value ?? couponId);
}

/** For each code whose response was lost, the coupons that the user had before. */
const couponsBeforeLostResponse = new Map<string, readonly string[]>();

const send = (code: string): Promise<object> =>
  code.trim().startsWith("PACK")
    ? callGateway("userDownloadUserCouponsByPackageCode", { packageCode: code })
    : callGateway("userDownloadUserCouponByCouponCode", { couponCode: code });

/**
 * Registers the code of a coupon, or of a package ("PACK…"). If the response is lost, a new coupon in the user's list
 * proves that the request was successful.
 */
export async function redeemCode(code: string) {
  const key = JSON.stringify([userVar()?.id, code]);
  const before = couponsBeforeLostResponse.get(key) ?? (await listIds().catch(() => undefined));
  try {
    await sendOrFind(
      () => send(code),
      async () => (before && (await listIds()).some((id) => !before.includes(id)) ? {} : undefined),
    );
    // These lists do not contain the new coupon, which would look like the proof for another code.
    couponsBeforeLostResponse.clear();
  } catch (error) {
    if (before && mayHaveTakenEffect(error)) couponsBeforeLostResponse.set(key, before);
    else couponsBeforeLostResponse.delete(key);
    throw error;
  }
}
