import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { double, string } from "@/api/gateway/kinds";
import { PriceDto } from "./price";
import { StringValue, UInt64Value } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const UserCouponDto_DiscountType = enumeration({
  SELLER_COMMISSION: 0,
  BUYER_COMMISSION: 1,
  INSPECTION_COMMISSION: 2,
  AMOUNT: 4,
});
export type UserCouponDto_DiscountType = ValueOf<typeof UserCouponDto_DiscountType>;
export const [userCouponDto_DiscountTypeFromJSON, userCouponDto_DiscountTypeToJSON] =
  converters(UserCouponDto_DiscountType);

export const UserCouponDto_TargetType = enumeration({
  ITEM: 0,
  DESIGNER: 1,
  CATEGORY: 2,
  FOLLOW: 3,
  SELLER: 4,
  USER_CERTIFICATION_PREMIUM: 5,
  USER_CERTIFICATION_DIAMOND: 6,
  USER_CERTIFICATION_PLATINUM: 7,
  USER_CERTIFICATION_GOLD: 8,
  USER_CERTIFICATION_SILVER: 9,
  ALL_ITEMS: 10,
  PRODUCT: 11,
  USER_CERTIFICATION_WHITE: 12,
});
export type UserCouponDto_TargetType = ValueOf<typeof UserCouponDto_TargetType>;
export const [userCouponDto_TargetTypeFromJSON, userCouponDto_TargetTypeToJSON] = converters(UserCouponDto_TargetType);

export const UserCouponDto_Status = enumeration({ PENDING: 0, ACTIVE: 1, USED: 2, EXPIRED: 3, PAUSE: 4, UNISSUED: 5 });
export type UserCouponDto_Status = ValueOf<typeof UserCouponDto_Status>;
export const [userCouponDto_StatusFromJSON, userCouponDto_StatusToJSON] = converters(UserCouponDto_Status);

export const UserCouponDto_DiscountMethodType = enumeration({ WON: 0, PERCENTAGE: 1 });
export type UserCouponDto_DiscountMethodType = ValueOf<typeof UserCouponDto_DiscountMethodType>;
export const [userCouponDto_DiscountMethodTypeFromJSON, userCouponDto_DiscountMethodTypeToJSON] = converters(
  UserCouponDto_DiscountMethodType,
);

export const UserCouponDto = message("UserCouponDto", {
  couponId: [1, string],
  name: [2, string],
  description: [3, string],
  deepLink: [4, string],
  discountType: [5, UserCouponDto_DiscountType],
  discountValue: [6, double],
  targetType: [7, UserCouponDto_TargetType],
  status: [8, UserCouponDto_Status],
  userCouponId: [9, StringValue],
  discountMaxPriceAmount: [10, PriceDto],
  nameTag: [11, StringValue],
  fromAt: [12, UInt64Value],
  toAt: [13, UInt64Value],
  discountMethodType: [14, UserCouponDto_DiscountMethodType],
});
export type UserCouponDto = RecordOf<typeof UserCouponDto>;

export const TargetDto_Type = enumeration({
  UNKNOWN: 0,
  USER: 1,
  ITEM: 2,
  EXTERNAL_ITEM: 7,
  CAMPAIGN_SECTION: 3,
  ADMIN_BLOCK: 4,
  BANNER: 5,
  CHAT: 6,
  PRODUCT: 8,
  PRODUCT_GROUP: 9,
  DESIGNER: 10,
});
export type TargetDto_Type = ValueOf<typeof TargetDto_Type>;
export const [targetDto_TypeFromJSON, targetDto_TypeToJSON] = converters(TargetDto_Type);

export const TargetDto = message("TargetDto", {
  type: [1, TargetDto_Type],
  id: [2, string],
});
export type TargetDto = RecordOf<typeof TargetDto>;

export const UserCouponDto_Type = enumeration({ PUBLIC: 0, PRIVATE: 1 });
export type UserCouponDto_Type = ValueOf<typeof UserCouponDto_Type>;
export const [userCouponDto_TypeFromJSON, userCouponDto_TypeToJSON] = converters(UserCouponDto_Type);
