// Enums of the community service.

export {
  BankAccountTypeEnum,
  CategoryTypeEnum,
  CheaterCheckerEnum,
  CurrencyTypeEnum,
  DurationTypeEnum,
  ItemConditionEnum,
  ItemStatusEnum,
  NegotiatorEnum,
  PurchaseStatusEnum,
  PurchaseTransactionTypeEnum,
  UserStatusEnum,
} from "./enums";

/**
 * The keys are in alphabetical order, so Object.values gives LARGE, MEDIUM, SMALL, X_LARGE,
 * X_SMALL. A list sorted by size needs its own order.
 */
export const BodySizeUnitTypeEnum = {
  Large: "LARGE",
  Medium: "MEDIUM",
  Small: "SMALL",
  XLarge: "X_LARGE",
  XSmall: "X_SMALL",
} as const;
/**
 * Has the same name as the object, so one import serves as both value and type. The type is the
 * union of the values, such as "LARGE" | "MEDIUM". Without "as const" above, it would widen to
 * string.
 */
export type BodySizeUnitTypeEnum = (typeof BodySizeUnitTypeEnum)[keyof typeof BodySizeUnitTypeEnum];

export const HeightSizeUnitTypeEnum = {
  Cm: "CM",
  M: "M",
  Mm: "MM",
} as const;
export type HeightSizeUnitTypeEnum = (typeof HeightSizeUnitTypeEnum)[keyof typeof HeightSizeUnitTypeEnum];

/**
 * Has no value for a failure, unlike PaymentTxStatusEnum below. Code that turns a transaction
 * status into this one must decide what to do with FAILED.
 */
export const PaymentStatusEnum = {
  Completed: "COMPLETED",
  Pending: "PENDING",
} as const;
export type PaymentStatusEnum = (typeof PaymentStatusEnum)[keyof typeof PaymentStatusEnum];

export const PaymentTxStatusEnum = {
  Completed: "COMPLETED",
  Failed: "FAILED",
  Pending: "PENDING",
} as const;
export type PaymentTxStatusEnum = (typeof PaymentTxStatusEnum)[keyof typeof PaymentTxStatusEnum];

/**
 * Has the same six values as PcPostStatusEnum. Both types are plain string unions, so TypeScript
 * accepts one in place of the other and does not report a mix-up.
 */
export const PcCommentStatusEnum = {
  Banned: "BANNED",
  Deleted: "DELETED",
  Draft: "DRAFT",
  Hide: "HIDE",
  Published: "PUBLISHED",
  Reported: "REPORTED",
} as const;
export type PcCommentStatusEnum = (typeof PcCommentStatusEnum)[keyof typeof PcCommentStatusEnum];

export const PcContentTargetTypeEnum = {
  Comment: "COMMENT",
  Post: "POST",
  Reaction: "REACTION",
} as const;
export type PcContentTargetTypeEnum = (typeof PcContentTargetTypeEnum)[keyof typeof PcContentTargetTypeEnum];

export const PcImageStatusEnum = {
  Hidden: "HIDDEN",
  Signed: "SIGNED",
  Uploaded: "UPLOADED",
} as const;
export type PcImageStatusEnum = (typeof PcImageStatusEnum)[keyof typeof PcImageStatusEnum];

export const PcImageTypeEnum = {
  Content: "CONTENT",
  Thumbnail: "THUMBNAIL",
} as const;
export type PcImageTypeEnum = (typeof PcImageTypeEnum)[keyof typeof PcImageTypeEnum];

/**
 * The value is IN_ACTIVE, with an underscore, as in PcReactionStatusEnum. The consignment
 * service's address statuses use INACTIVE, so the strings of the two services do not compare as
 * equal.
 */
export const PcPostGroupStatusEnum = {
  Active: "ACTIVE",
  InActive: "IN_ACTIVE",
} as const;
export type PcPostGroupStatusEnum = (typeof PcPostGroupStatusEnum)[keyof typeof PcPostGroupStatusEnum];

export const PcPostGroupTypeEnum = {
  Category: "CATEGORY",
  Designer: "DESIGNER",
  Event: "EVENT",
  Lineup: "LINEUP",
  Product: "PRODUCT",
} as const;
export type PcPostGroupTypeEnum = (typeof PcPostGroupTypeEnum)[keyof typeof PcPostGroupTypeEnum];

/**
 * Names only the sort key. The direction is a separate argument of the search, isDesc, so
 * CREATED_AT with isDesc true gives the newest posts first.
 */
export const PcPostOrderTypeEnum = {
  Accuracy: "ACCURACY",
  CommentCount: "COMMENT_COUNT",
  CreatedAt: "CREATED_AT",
  FollowCount: "FOLLOW_COUNT",
  ItemRelated: "ITEM_RELATED",
  LatestComment: "LATEST_COMMENT",
  ReactionCount: "REACTION_COUNT",
  ViewCount: "VIEW_COUNT",
} as const;
export type PcPostOrderTypeEnum = (typeof PcPostOrderTypeEnum)[keyof typeof PcPostOrderTypeEnum];

export const PcPostStatusEnum = {
  Banned: "BANNED",
  Deleted: "DELETED",
  Draft: "DRAFT",
  Hide: "HIDE",
  Published: "PUBLISHED",
  Reported: "REPORTED",
} as const;
export type PcPostStatusEnum = (typeof PcPostStatusEnum)[keyof typeof PcPostStatusEnum];

export const PcPostTypeEnum = {
  BuyerItemReview: "BUYER_ITEM_REVIEW",
  Default: "DEFAULT",
} as const;
export type PcPostTypeEnum = (typeof PcPostTypeEnum)[keyof typeof PcPostTypeEnum];

export const PcReactionStatusEnum = {
  Active: "ACTIVE",
  InActive: "IN_ACTIVE",
} as const;
export type PcReactionStatusEnum = (typeof PcReactionStatusEnum)[keyof typeof PcReactionStatusEnum];

/**
 * With one member, the type is the single literal "DEFAULT_LIKE". A second member would widen it
 * and make exhaustive checks on it fail to compile.
 */
export const PcReactionTypeEnum = {
  DefaultLike: "DEFAULT_LIKE",
} as const;
export type PcReactionTypeEnum = (typeof PcReactionTypeEnum)[keyof typeof PcReactionTypeEnum];

/**
 * The type is a string union, so a query can also pass the literal, such as "IN_HOUSE", without
 * this object.
 */
export const PcSearchEngineTypeEnum = {
  Algoria: "ALGORIA",
  CloudSearch: "CLOUD_SEARCH",
  InHouse: "IN_HOUSE",
} as const;
export type PcSearchEngineTypeEnum = (typeof PcSearchEngineTypeEnum)[keyof typeof PcSearchEngineTypeEnum];

export const PcTierTypeEnum = {
  TierOne: "TIER_ONE",
  TierTwo: "TIER_TWO",
} as const;
export type PcTierTypeEnum = (typeof PcTierTypeEnum)[keyof typeof PcTierTypeEnum];

export const PcUserProfileCertificationTypeEnum = {
  Admin: "ADMIN",
  Default: "DEFAULT",
  Super: "SUPER",
} as const;
export type PcUserProfileCertificationTypeEnum =
  (typeof PcUserProfileCertificationTypeEnum)[keyof typeof PcUserProfileCertificationTypeEnum];

/**
 * Several providers have two values, one of them with IMPORT_ in front. A comparison with one
 * value does not match the other, so code that handles such a provider as a whole must check both.
 */
export const PgTypeEnum = {
  Danal: "DANAL",
  Eximbay: "EXIMBAY",
  ImportKakaoPay: "IMPORT_KAKAO_PAY",
  ImportKcp: "IMPORT_KCP",
  ImportNaverPay: "IMPORT_NAVER_PAY",
  ImportPayco: "IMPORT_PAYCO",
  ImportTossPay: "IMPORT_TOSS_PAY",
  ImportTossPayments: "IMPORT_TOSS_PAYMENTS",
  KakaoPay: "KAKAO_PAY",
  Kcp: "KCP",
  Kicc: "KICC",
  NaverPay: "NAVER_PAY",
  Nice: "NICE",
  Paypal: "PAYPAL",
  TossPay: "TOSS_PAY",
  TossPayments: "TOSS_PAYMENTS",
} as const;
export type PgTypeEnum = (typeof PgTypeEnum)[keyof typeof PgTypeEnum];
