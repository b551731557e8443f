/*
 * Defines the user profile and the records around it: login account, agreements, policy documents
 * and device. An agreement type is shared by the stored agreement and the request that changes it,
 * so both sides use the same numbers. Several enumerations, including user status, certification
 * and device system, are exported on their own and are not fields of the records here.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";
import { ImageDto } from "./image";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const UserDto_SellerLevel = enumeration({ BASIC: 0, POWER: 1 });
export type UserDto_SellerLevel = ValueOf<typeof UserDto_SellerLevel>;
export const [userDto_SellerLevelFromJSON, userDto_SellerLevelToJSON] = converters(UserDto_SellerLevel);

/**
 * The picture appears twice, as a bare URL and as a full image record with its resized versions.
 * The nested record is far up at 101, apart from the core fields.
 */
export const UserDto = message("UserDto", {
  id: [1, string],
  nickname: [2, string],
  sellerLevel: [3, UserDto_SellerLevel],
  profileImageUrl: [4, string],
  profileImage: [101, ImageDto],
});
export type UserDto = RecordOf<typeof UserDto>;

export const AccountDto_ProviderType = enumeration({ APPLE: 0, NAVER: 1, KAKAO_TALK: 2 });
export type AccountDto_ProviderType = ValueOf<typeof AccountDto_ProviderType>;
export const [accountDto_ProviderTypeFromJSON, accountDto_ProviderTypeToJSON] = converters(AccountDto_ProviderType);

/**
 * An account is identified by both parts together, since the descriptor does not say that a
 * providerId is unique across providers.
 */
export const AccountDto = message("AccountDto", {
  providerType: [1, AccountDto_ProviderType],
  providerId: [2, string],
});
export type AccountDto = RecordOf<typeof AccountDto>;

export const AgreementDto_AgreementType = enumeration({ SMS: 0, PUSH: 1, EMAIL: 2, AGREEMENT: 3 });
export type AgreementDto_AgreementType = ValueOf<typeof AgreementDto_AgreementType>;
export const [agreementDto_AgreementTypeFromJSON, agreementDto_AgreementTypeToJSON] =
  converters(AgreementDto_AgreementType);

/**
 * The stored form adds an id and an update time to what the request sends, which moves the shared
 * fields: agreementType is 2 here and 1 in the request.
 */
export const AgreementDto = message("AgreementDto", {
  id: [1, string],
  agreementType: [2, AgreementDto_AgreementType],
  userAgreementPolicyAndTermsId: [3, string],
  isAgreed: [4, bool],
  updatedAt: [5, uint64],
});
export type AgreementDto = RecordOf<typeof AgreementDto>;

/**
 * isAgreed is a bare bool, so leaving it out is the same as sending false, which reads as a
 * refusal.
 */
export const AgreementRequestDto = message("AgreementRequestDto", {
  agreementType: [1, AgreementDto_AgreementType],
  userAgreementPolicyAndTermsId: [2, string],
  isAgreed: [3, bool],
});
export type AgreementRequestDto = RecordOf<typeof AgreementRequestDto>;

/**
 * These name the kind of document, whereas AgreementDto_AgreementType names the kind of consent.
 * The number 1 is INFORMATION_NOTIFICATION here and PUSH there.
 */
export const AgreementPolicyAndTermsDto_PolicyAndTermsType = enumeration({
  MARKETING_NOTIFICATION: 0,
  INFORMATION_NOTIFICATION: 1,
  CHATTING_NOTIFICATION: 2,
  COMMUNITY_NOTIFICATION: 3,
  PURCHASE_NOTIFICATION: 4,
  PRIVACY_USAGE_DETAIL: 5,
  KEYWORD_NOTIFICATION: 6,
  BRAND_PAY: 7,
});
export type AgreementPolicyAndTermsDto_PolicyAndTermsType = ValueOf<
  typeof AgreementPolicyAndTermsDto_PolicyAndTermsType
>;
export const [
  agreementPolicyAndTermsDto_PolicyAndTermsTypeFromJSON,
  agreementPolicyAndTermsDto_PolicyAndTermsTypeToJSON,
] = converters(AgreementPolicyAndTermsDto_PolicyAndTermsType);

/**
 * noticeAt and applyAt are separate times, so a policy can be announced before it takes effect;
 * the schema does not enforce their order.
 */
export const AgreementPolicyAndTermsDto = message("AgreementPolicyAndTermsDto", {
  type: [1, AgreementPolicyAndTermsDto_PolicyAndTermsType],
  sourceUrl: [2, string],
  noticeAt: [3, uint64],
  applyAt: [4, uint64],
});
export type AgreementPolicyAndTermsDto = RecordOf<typeof AgreementPolicyAndTermsDto>;

export const UserCertificationType = enumeration({ WHITE: 0, BLACK: 1, SILVER: 2, GOLD: 3, DIAMOND: 4 });
export type UserCertificationType = ValueOf<typeof UserCertificationType>;
export const [userCertificationTypeFromJSON, userCertificationTypeToJSON] = converters(UserCertificationType);

/**
 * UserDto has no status field, so a decoded profile alone does not show whether the user is
 * active.
 */
export const UserDto_Status = enumeration({ ACTIVE: 0, INACTIVE: 1 });
export type UserDto_Status = ValueOf<typeof UserDto_Status>;
export const [userDto_StatusFromJSON, userDto_StatusToJSON] = converters(UserDto_Status);

/**
 * No fields are declared, so the system type below does not travel inside this record.
 */
export const DeviceDto = message("DeviceDto", {});
export type DeviceDto = RecordOf<typeof DeviceDto>;

export const DeviceDto_OsType = enumeration({ AOS: 0, IOS: 1 });
export type DeviceDto_OsType = ValueOf<typeof DeviceDto_OsType>;
export const [deviceDto_OsTypeFromJSON, deviceDto_OsTypeToJSON] = converters(DeviceDto_OsType);
