/*
 * Handles attendance campaigns and the user's coupons. A campaign is shown with the visitor's
 * attendance and the blocks of its deck. Coupons are listed, downloaded or redeemed through the
 * world's functions and converted by `couponRecord`. Whether there are new coupons depends on the
 * `isSeen` mark, which reading the coupons sets.
 */
import { toEnumName } from "@/api/gateway/enumeration";
import { UserCouponDto_Status as CouponStatus } from "@/api/protocol/records/coupon";
import { UserListUserCouponsRequest_OrderType as CouponOrder } from "@/api/protocol/user";
import { type AttendanceCampaign, attend, attendanceOf } from "../world/attendance";
import { couponsOf, download, redeem } from "../world/couponOffers";
import type { UserCoupon } from "../world/coupons";
import type { GatewayContext, Operations } from "./context";
import { pageFor } from "./paging";
import { couponRecord } from "./records/coupons";
import { blockRecords } from "./records/decks";

/**
 * Makes coupons of different methods comparable. A coupon with value 10 and a maximum of 20000
 * ranks above a WON coupon of 5000.
 */
const maxDiscountOf = ({ method, value, maxDiscount = value }: UserCoupon) => (method === "WON" ? value : maxDiscount);

/** Newest first, first to expire first, or highest discount first. */
const COUPON_ORDERS: Record<number, (one: UserCoupon, other: UserCoupon) => number> = {
  [CouponOrder.DESC]: (one, other) => other.fromAt - one.fromAt,
  [CouponOrder.ASC]: (one, other) => one.toAt - other.toAt,
  [CouponOrder.PRIORITY]: (one, other) => maxDiscountOf(other) - maxDiscountOf(one),
};

function campaignRecord(campaign: AttendanceCampaign, context: GatewayContext) {
  // Reads attendance for the visitor, so a campaign can be requested without requiring a user.
  const { days, hasAttendedToday } = attendanceOf(campaign, context.visitor);
  return {
    id: campaign.id,
    name: campaign.name,
    nameTag: campaign.nameTag,
    veskPointKrwAmount: campaign.reward,
    numberOfParticipationInDuration: campaign.daysForReward,
    fromAt: campaign.fromAt,
    toAt: campaign.toAt,
    shareUrl: { value: `${context.world.origin}/link?deepLink=attendance-campaigns/${campaign.id}` },
    buttonContent: hasAttendedToday ? "오늘 출석 완료" : "출석 체크하기",
    isAlreadyParticipated: { value: hasAttendedToday },
    numberOfParticipation: { value: days.length },
    blocks: blockRecords(context.world.decks.getOrThrow(campaign.deckId), context),
  };
}

export const userOperations = {
  userGetAttendanceCampaign: ({ id }, context) => ({
    campaign: campaignRecord(context.world.attendanceCampaigns.getOrThrow(id), context),
  }),

  userParticipateAttendanceCampaign({ id }, context) {
    const campaign = context.world.attendanceCampaigns.getOrThrow(id);
    // Must come before the record is built, so that the day count and the button text already
    // include this attendance.
    attend(context.world, campaign, context.user);
    return { campaign: campaignRecord(campaign, context) };
  },

  userListUserCoupons(request, { world, user }) {
    // Coupons in the world keep their status as a name, so the requested numbers are translated
    // before comparing. An empty `statusIn` matches no coupon.
    const statuses = request.statusIn.map((status) => toEnumName(CouponStatus, status));
    // `filter` creates a new array, so sorting in place doesn't reorder the list that `couponsOf`
    // returned.
    const coupons = couponsOf(world, user)
      .filter(({ status }) => statuses.includes(status))
      .sort(COUPON_ORDERS[request.orderType]);
    // The total is taken from the filtered list before paging. `couponRecord` can be passed
    // directly to `map` as long as it has one parameter; a second one would receive the index.
    const { entries, nextToken } = pageFor(request, coupons);
    return {
      userCoupon: entries.map(couponRecord),
      totalCount: coupons.length,
      nextToken,
      params: request,
    };
  },

  userDownloadUserCoupons: ({ couponIds }, { world, user }) => ({
    userCoupons: download(world, user, couponIds).map(couponRecord),
  }),

  userDownloadUserCouponByCouponCode({ couponCode }, { world, user }) {
    // `redeem` returns a list, of which only the first coupon is reported here; the package
    // operation below reports them all. With an empty list `userCoupon` is undefined.
    const [coupon] = redeem(world, user, couponCode);
    return { userCoupon: coupon && couponRecord(coupon) };
  },

  userDownloadUserCouponsByPackageCode: ({ packageCode }, { world, user }) => ({
    userCoupons: redeem(world, user, packageCode).map(couponRecord),
  }),

  userCouponIsNew: (_request, { world, user }) => ({ isNew: couponsOf(world, user).some(({ isSeen }) => !isSeen) }),

  userReadUserCoupon(_request, { world, user }) {
    // Sets the mark on the coupon objects themselves, so `userCouponIsNew` depends on `couponsOf`
    // returning the same objects again.
    for (const coupon of couponsOf(world, user)) coupon.isSeen = true;
    return { isNew: false };
  },
} satisfies Operations;
