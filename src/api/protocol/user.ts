import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, double, string, uint32, uint64 } from "@/api/gateway/kinds";
import { DiscoveryGetDeckResult_Deck_Block } from "./discovery";
import { DurationUnit } from "./records/banner";
import { UserCouponDto, UserCouponDto_Status } from "./records/coupon";
import { BankAccountType, BankDto, SettlementMethodDto } from "./records/settlementMethod";
import { ShippingAddressDto, ShippingAddressDto_AddressLocationInformation } from "./records/shippingAddress";
import { UserCertificationType, UserDto } from "./records/user";
import { BoolValue, StringValue, UInt32Value } from "./records/values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external.user";

export const UserGetAttendanceCampaignRequest = message("UserGetAttendanceCampaignRequest", {
  id: [1, string],
});
export type UserGetAttendanceCampaignRequest = RecordOf<typeof UserGetAttendanceCampaignRequest>;

export const UserParticipateAttendanceCampaignRequest = message("UserParticipateAttendanceCampaignRequest", {
  id: [1, string],
});
export type UserParticipateAttendanceCampaignRequest = RecordOf<typeof UserParticipateAttendanceCampaignRequest>;

/** The fields are in the order in which they are written, not sorted by number. */
export const UserGetAttendanceCampaignResult_AttendanceCampaign = message(
  "UserGetAttendanceCampaignResult_AttendanceCampaign",
  {
    id: [1, string],
    nameTag: [2, string],
    name: [9, string],
    veskPointKrwAmount: [3, uint64],
    fromAt: [4, uint64],
    toAt: [5, uint64],
    participationDurationValue: [6, uint32],
    participationDurationUnit: [7, DurationUnit],
    numberOfParticipationInDuration: [8, uint32],
    shareUrl: [10, StringValue],
    buttonContent: [11, string],
    isAlreadyParticipated: [50, BoolValue],
    numberOfParticipation: [51, UInt32Value],
    blocks: [100, repeated(DiscoveryGetDeckResult_Deck_Block)],
  },
);
export type UserGetAttendanceCampaignResult_AttendanceCampaign = RecordOf<
  typeof UserGetAttendanceCampaignResult_AttendanceCampaign
>;

export const UserGetAttendanceCampaignResult = message("UserGetAttendanceCampaignResult", {
  campaign: [1, UserGetAttendanceCampaignResult_AttendanceCampaign],
});
export type UserGetAttendanceCampaignResult = RecordOf<typeof UserGetAttendanceCampaignResult>;

export const UserParticipateAttendanceCampaignResult = message("UserParticipateAttendanceCampaignResult", {
  campaign: [1, UserGetAttendanceCampaignResult_AttendanceCampaign],
});
export type UserParticipateAttendanceCampaignResult = RecordOf<typeof UserParticipateAttendanceCampaignResult>;

export const UserListUserCouponsRequest_OrderType = enumeration({ DESC: 0, ASC: 1, PRIORITY: 2 });
export type UserListUserCouponsRequest_OrderType = ValueOf<typeof UserListUserCouponsRequest_OrderType>;
export const [userListUserCouponsRequest_OrderTypeFromJSON, userListUserCouponsRequest_OrderTypeToJSON] = converters(
  UserListUserCouponsRequest_OrderType,
);

export const UserListUserCouponsRequest = message("UserListUserCouponsRequest", {
  statusIn: [1, repeated(UserCouponDto_Status)],
  orderType: [101, UserListUserCouponsRequest_OrderType],
  nextToken: [201, StringValue],
});
export type UserListUserCouponsRequest = RecordOf<typeof UserListUserCouponsRequest>;

export const UserListUserCouponsResult = message("UserListUserCouponsResult", {
  userCoupon: [1, repeated(UserCouponDto)],
  totalCount: [200, uint32],
  nextToken: [201, StringValue],
  params: [202, UserListUserCouponsRequest],
});
export type UserListUserCouponsResult = RecordOf<typeof UserListUserCouponsResult>;

export const UserDownloadUserCouponByCouponCodeRequest = message("UserDownloadUserCouponByCouponCodeRequest", {
  couponCode: [1, string],
});
export type UserDownloadUserCouponByCouponCodeRequest = RecordOf<typeof UserDownloadUserCouponByCouponCodeRequest>;

export const UserDownloadUserCouponByCouponCodeResult = message("UserDownloadUserCouponByCouponCodeResult", {
  userCoupon: [1, UserCouponDto],
});
export type UserDownloadUserCouponByCouponCodeResult = RecordOf<typeof UserDownloadUserCouponByCouponCodeResult>;

export const UserDownloadUserCouponsRequest = message("UserDownloadUserCouponsRequest", {
  couponIds: [1, repeated(string)],
});
export type UserDownloadUserCouponsRequest = RecordOf<typeof UserDownloadUserCouponsRequest>;

export const UserDownloadUserCouponsResult = message("UserDownloadUserCouponsResult", {
  userCoupons: [1, repeated(UserCouponDto)],
});
export type UserDownloadUserCouponsResult = RecordOf<typeof UserDownloadUserCouponsResult>;

export const UserCouponIsNewRequest = message("UserCouponIsNewRequest", {});
export type UserCouponIsNewRequest = RecordOf<typeof UserCouponIsNewRequest>;

export const UserCouponIsNewResult = message("UserCouponIsNewResult", {
  isNew: [1, bool],
});
export type UserCouponIsNewResult = RecordOf<typeof UserCouponIsNewResult>;

export const UserReadUserCouponRequest = message("UserReadUserCouponRequest", {});
export type UserReadUserCouponRequest = RecordOf<typeof UserReadUserCouponRequest>;

export const UserReadUserCouponResult = message("UserReadUserCouponResult", {
  isNew: [1, bool],
});
export type UserReadUserCouponResult = RecordOf<typeof UserReadUserCouponResult>;

export const UserUpdateNicknameRequest = message("UserUpdateNicknameRequest", {
  nickname: [2, string],
});
export type UserUpdateNicknameRequest = RecordOf<typeof UserUpdateNicknameRequest>;

export const UserUpdateNicknameResult = message("UserUpdateNicknameResult", {
  user: [1, UserDto],
});
export type UserUpdateNicknameResult = RecordOf<typeof UserUpdateNicknameResult>;

export const UserUpdateOradelNaverCafeIdRequest = message("UserUpdateOradelNaverCafeIdRequest", {
  oradelNaverCafeId: [1, string],
});
export type UserUpdateOradelNaverCafeIdRequest = RecordOf<typeof UserUpdateOradelNaverCafeIdRequest>;

export const UserUpdateOradelNaverCafeIdResult = message("UserUpdateOradelNaverCafeIdResult", {
  oradelNaverCafeId: [2, string],
});
export type UserUpdateOradelNaverCafeIdResult = RecordOf<typeof UserUpdateOradelNaverCafeIdResult>;

export const UserSetDefaultSettlementRequest = message("UserSetDefaultSettlementRequest", {
  settlementMethodId: [1, string],
});
export type UserSetDefaultSettlementRequest = RecordOf<typeof UserSetDefaultSettlementRequest>;

export const UserSetDefaultSettlementResult = message("UserSetDefaultSettlementResult", {
  settlementMethods: [1, repeated(SettlementMethodDto)],
});
export type UserSetDefaultSettlementResult = RecordOf<typeof UserSetDefaultSettlementResult>;

export const UserDeleteSettlementMethodRequest = message("UserDeleteSettlementMethodRequest", {
  settlementMethodId: [1, string],
});
export type UserDeleteSettlementMethodRequest = RecordOf<typeof UserDeleteSettlementMethodRequest>;

export const UserDeleteSettlementMethodResult = message("UserDeleteSettlementMethodResult", {
  settlementMethods: [1, repeated(SettlementMethodDto)],
});
export type UserDeleteSettlementMethodResult = RecordOf<typeof UserDeleteSettlementMethodResult>;

export const UserCreateSettlementMethodRequest = message("UserCreateSettlementMethodRequest", {
  bankAccountType: [1, BankAccountType],
  bankAccountHolder: [2, string],
  bankAccountNumber: [3, string],
  isSetDefault: [4, bool],
});
export type UserCreateSettlementMethodRequest = RecordOf<typeof UserCreateSettlementMethodRequest>;

export const UserCreateSettlementMethodResult = message("UserCreateSettlementMethodResult", {
  settlementMethods: [1, repeated(SettlementMethodDto)],
});
export type UserCreateSettlementMethodResult = RecordOf<typeof UserCreateSettlementMethodResult>;

export const UserGetUserRequest = message("UserGetUserRequest", {});
export type UserGetUserRequest = RecordOf<typeof UserGetUserRequest>;

export const UserGetUserResult = message("UserGetUserResult", {
  user: [1, UserDto],
});
export type UserGetUserResult = RecordOf<typeof UserGetUserResult>;

export const UserSetDefaultShippingAddressRequest = message("UserSetDefaultShippingAddressRequest", {
  shippingAddressId: [1, string],
});
export type UserSetDefaultShippingAddressRequest = RecordOf<typeof UserSetDefaultShippingAddressRequest>;

export const UserDeleteShippingAddressRequest = message("UserDeleteShippingAddressRequest", {
  shippingAddressId: [1, string],
});
export type UserDeleteShippingAddressRequest = RecordOf<typeof UserDeleteShippingAddressRequest>;

export const UserCreateShippingAddressRequest = message("UserCreateShippingAddressRequest", {
  receiverName: [1, string],
  postalCode: [2, string],
  jibunAddress: [3, string],
  roadAddress: [4, string],
  englishAddress: [5, string],
  detail: [6, string],
  lat: [7, double],
  lng: [8, double],
  phoneNumber: [9, string],
  isDefault: [10, bool],
});
export type UserCreateShippingAddressRequest = RecordOf<typeof UserCreateShippingAddressRequest>;

export const UserSetDefaultShippingAddressResult = message("UserSetDefaultShippingAddressResult", {
  shippingAddressDtos: [1, repeated(ShippingAddressDto)],
});
export type UserSetDefaultShippingAddressResult = RecordOf<typeof UserSetDefaultShippingAddressResult>;

export const UserDeleteShippingAddressResult = message("UserDeleteShippingAddressResult", {
  shippingAddressDtos: [1, repeated(ShippingAddressDto)],
});
export type UserDeleteShippingAddressResult = RecordOf<typeof UserDeleteShippingAddressResult>;

export const UserCreateShippingAddressResult = message("UserCreateShippingAddressResult", {
  shippingAddressDtos: [1, repeated(ShippingAddressDto)],
});
export type UserCreateShippingAddressResult = RecordOf<typeof UserCreateShippingAddressResult>;

export const UserListShippingAddressRequest = message("UserListShippingAddressRequest", {});
export type UserListShippingAddressRequest = RecordOf<typeof UserListShippingAddressRequest>;

export const UserListShippingAddressResult = message("UserListShippingAddressResult", {
  shippingAddressDtos: [1, repeated(ShippingAddressDto)],
});
export type UserListShippingAddressResult = RecordOf<typeof UserListShippingAddressResult>;

export const UserSearchAddressRequest = message("UserSearchAddressRequest", {
  query: [1, string],
});
export type UserSearchAddressRequest = RecordOf<typeof UserSearchAddressRequest>;

export const UserSearchAddressResult = message("UserSearchAddressResult", {
  addressLocationInformation: [1, repeated(ShippingAddressDto_AddressLocationInformation)],
});
export type UserSearchAddressResult = RecordOf<typeof UserSearchAddressResult>;

export const UserListBankAccountTypesForSettlementRequest = message("UserListBankAccountTypesForSettlementRequest", {});
export type UserListBankAccountTypesForSettlementRequest = RecordOf<
  typeof UserListBankAccountTypesForSettlementRequest
>;

export const UserListBankAccountTypesForSettlementResult = message("UserListBankAccountTypesForSettlementResult", {
  bankDtos: [1, repeated(BankDto)],
});
export type UserListBankAccountTypesForSettlementResult = RecordOf<typeof UserListBankAccountTypesForSettlementResult>;

export const UserGetUserCertificationTypeRequest = message("UserGetUserCertificationTypeRequest", {});
export type UserGetUserCertificationTypeRequest = RecordOf<typeof UserGetUserCertificationTypeRequest>;

export const UserGetUserCertificationTypeResult = message("UserGetUserCertificationTypeResult", {
  userCertificationType: [1, UserCertificationType],
});
export type UserGetUserCertificationTypeResult = RecordOf<typeof UserGetUserCertificationTypeResult>;

export const UserListSettlementMethodsRequest = message("UserListSettlementMethodsRequest", {});
export type UserListSettlementMethodsRequest = RecordOf<typeof UserListSettlementMethodsRequest>;

export const UserListSettlementMethodsResult = message("UserListSettlementMethodsResult", {
  settlementMethods: [1, repeated(SettlementMethodDto)],
});
export type UserListSettlementMethodsResult = RecordOf<typeof UserListSettlementMethodsResult>;

export const UserDownloadUserCouponsByPackageCodeRequest = message("UserDownloadUserCouponsByPackageCodeRequest", {
  packageCode: [1, string],
});
export type UserDownloadUserCouponsByPackageCodeRequest = RecordOf<typeof UserDownloadUserCouponsByPackageCodeRequest>;

export const UserDownloadUserCouponsByPackageCodeResult = message("UserDownloadUserCouponsByPackageCodeResult", {
  userCoupons: [1, repeated(UserCouponDto)],
});
export type UserDownloadUserCouponsByPackageCodeResult = RecordOf<typeof UserDownloadUserCouponsByPackageCodeResult>;
