// Enums of the consignment service that the app does not use. A separate file keeps them out of the bundle.
// The values have the service's spelling.

import { PlDeliveryCompanyEnum } from "./consignmentEnums";
import { BankAccountTypeEnum, DeliveryStatusEnum, DeliveryTypeEnum, PurchaseStatusEnum, UserStatusEnum } from "./enums";

/**
 * INACTIVE is one word here, while the community service's enums write IN_ACTIVE. Code that
 * handles both services needs both strings.
 */
export const PbAddressStatusEnum = { Active: "ACTIVE", Inactive: "INACTIVE" } as const;

/**
 * An alias, not a copy: a value added to BankAccountTypeEnum appears here and in
 * PbPdBankAccountTypeEnum at the same time.
 */
export const PbBankAccountTypeEnum = BankAccountTypeEnum;

export const PbCancellationChargeStatusEnum = {
  Canceled: "CANCELED",
  Deposit: "DEPOSIT",
  NonDeposit: "NON_DEPOSIT",
} as const;

/**
 * All six values also occur in PbInspectionReportDecisionEnum, which has GENUINE, VALUELESS and
 * WITHHOLD as well. Code that turns a decision into a category must handle those three separately.
 */
export const PbCheckBoxCategoryTypeEnum = {
  Fake: "FAKE",
  ItemDifference: "ITEM_DIFFERENCE",
  PartMissed: "PART_MISSED",
  Unjudgementable: "UNJUDGEMENTABLE",
  Unknown: "UNKNOWN",
  WithholdLevelDown: "WITHHOLD_LEVEL_DOWN",
} as const;

/**
 * Holds each letter from A to Z once, so a category can tell at most 26 check boxes apart.
 */
export const PbCheckBoxCategoryValueEnum = {
  A: "A",
  B: "B",
  C: "C",
  D: "D",
  E: "E",
  F: "F",
  G: "G",
  H: "H",
  I: "I",
  J: "J",
  K: "K",
  L: "L",
  M: "M",
  N: "N",
  O: "O",
  P: "P",
  Q: "Q",
  R: "R",
  S: "S",
  T: "T",
  U: "U",
  V: "V",
  W: "W",
  X: "X",
  Y: "Y",
  Z: "Z",
} as const;

export const PbConsignmentCampaignItemSearchTypeEnum = {
  ConsignmentCampaignId: "CONSIGNMENT_CAMPAIGN_ID",
  ConsignmentExternalExhibitionId: "CONSIGNMENT_EXTERNAL_EXHIBITION_ID",
  Id: "ID",
  ItemId: "ITEM_ID",
} as const;

/**
 * Four more enums below have these same three values: those for campaigns, external platforms,
 * memos and store reports. They are separate objects, so a status added to one does not reach the
 * others.
 */
export const PbConsignmentCampaignItemStatusEnum = {
  Deleted: "DELETED",
  Draft: "DRAFT",
  Published: "PUBLISHED",
} as const;

export const PbConsignmentCampaignSearchTypeEnum = {
  ExternalPlatformId: "EXTERNAL_PLATFORM_ID",
  Id: "ID",
  Name: "NAME",
} as const;

export const PbConsignmentCampaignStatusEnum = { Deleted: "DELETED", Draft: "DRAFT", Published: "PUBLISHED" } as const;

/**
 * EXTERNAL_PLATFORM_ID and EXTERNAL_PLATFORM_ORDER_ID differ by one word, and both are valid here,
 * so the compiler does not notice if they are swapped.
 */
export const PbConsignmentExternalOrderSearchTypeEnum = {
  ExternalPlatformId: "EXTERNAL_PLATFORM_ID",
  ExternalPlatformOrderId: "EXTERNAL_PLATFORM_ORDER_ID",
  Id: "ID",
  ItemId: "ITEM_ID",
} as const;

export const PbConsignmentExternalOrderStatusEnum = {
  Canceled: "CANCELED",
  Deleted: "DELETED",
  OnDelivery: "ON_DELIVERY",
  Paid: "PAID",
  Return: "RETURN",
  Sold: "SOLD",
} as const;

/**
 * Has no value in common with PbMemoTargetTypeEnum, so a target type of one cannot be used for the
 * other.
 */
export const PbContentTargetTypeEnum = {
  Consignment: "CONSIGNMENT",
  Contract: "CONTRACT",
  InspectionReport: "INSPECTION_REPORT",
  Staff: "STAFF",
  Warehouse: "WAREHOUSE",
} as const;

export const PbContractNameEnum = { OfflineStoreRegistration: "OFFLINE_STORE_REGISTRATION" } as const;

/**
 * The values are names, not ISO country codes: KOREA, not KR. A locale or phone region needs a
 * mapping first.
 */
export const PbCountryTypeEnum = {
  China: "CHINA",
  HongKong: "HONG_KONG",
  Japan: "JAPAN",
  Korea: "KOREA",
  Singapore: "SINGAPORE",
  Thailand: "THAILAND",
  Vietnam: "VIETNAM",
} as const;

export const PbCustomerServiceStatusEnum = {
  Concluded: "CONCLUDED",
  Deleted: "DELETED",
  Pending: "PENDING",
  Responding: "RESPONDING",
  ReturningResponded: "RETURNING_RESPONDED",
} as const;

export const PbCustomerServiceTypeEnum = { Returning: "RETURNING" } as const;

export const PbExternalPlatformSearchTypeEnum = {
  AppsflyerTrackingName: "APPSFLYER_TRACKING_NAME",
  Id: "ID",
  Name: "NAME",
} as const;

export const PbExternalPlatformStatusEnum = { Deleted: "DELETED", Draft: "DRAFT", Published: "PUBLISHED" } as const;

/**
 * Ten of the values are also in PbImageTypeEnum. The other four differ: IN_SIDE, OUT_SIDE, PART
 * and REPERENCE_NUMBER. A category therefore cannot be passed on as an image type without a
 * mapping.
 */
export const PbImageCategoryEnum = {
  BuiltInChip: "BUILT_IN_CHIP",
  Contract: "CONTRACT",
  Etc: "ETC",
  HologramSticker: "HOLOGRAM_STICKER",
  Imprint: "IMPRINT",
  InSide: "IN_SIDE",
  Label: "LABEL",
  MetalDecoration: "METAL_DECORATION",
  OutSide: "OUT_SIDE",
  Part: "PART",
  ReperenceNumber: "REPERENCE_NUMBER",
  SerialNumber: "SERIAL_NUMBER",
  Unknown: "UNKNOWN",
  Zipper: "ZIPPER",
} as const;

/**
 * Divides the outside into eight views, from OUTSIDE_BACK to OUTSIDE_TOTAL, where
 * PbImageCategoryEnum has the single OUT_SIDE. It also contains all values of
 * PbRequestedItemPartsEnum, so a part's value is a valid image type too.
 */
export const PbImageTypeEnum = {
  Booklet: "BOOKLET",
  Box: "BOX",
  BuiltInChip: "BUILT_IN_CHIP",
  Case: "CASE",
  Contract: "CONTRACT",
  DustBag: "DUST_BAG",
  Etc: "ETC",
  Guarantee: "GUARANTEE",
  GuaranteeCard: "GUARANTEE_CARD",
  HologramSticker: "HOLOGRAM_STICKER",
  Imprint: "IMPRINT",
  Inside: "INSIDE",
  Invoice: "INVOICE",
  Label: "LABEL",
  MetalDecoration: "METAL_DECORATION",
  OutsideBack: "OUTSIDE_BACK",
  OutsideBottom: "OUTSIDE_BOTTOM",
  OutsideEdge: "OUTSIDE_EDGE",
  OutsideFront: "OUTSIDE_FRONT",
  OutsideLeft: "OUTSIDE_LEFT",
  OutsideRight: "OUTSIDE_RIGHT",
  OutsideTop: "OUTSIDE_TOP",
  OutsideTotal: "OUTSIDE_TOTAL",
  PartEtc: "PART_ETC",
  Receipt: "RECEIPT",
  ReferenceNumber: "REFERENCE_NUMBER",
  SerialNumber: "SERIAL_NUMBER",
  ShoppingBag: "SHOPPING_BAG",
  Tag: "TAG",
  Unknown: "UNKNOWN",
  Zipper: "ZIPPER",
} as const;

/**
 * PbReportTypeEnum contains all nine of these values and adds ETC and INTERNAL. A decision is thus
 * a valid report type, but not the other way round.
 */
export const PbInspectionReportDecisionEnum = {
  Fake: "FAKE",
  Genuine: "GENUINE",
  ItemDifference: "ITEM_DIFFERENCE",
  PartMissed: "PART_MISSED",
  Unjudgementable: "UNJUDGEMENTABLE",
  Unknown: "UNKNOWN",
  Valueless: "VALUELESS",
  Withhold: "WITHHOLD",
  WithholdLevelDown: "WITHHOLD_LEVEL_DOWN",
} as const;

/**
 * Mixes steps of the work, such as UPLOAD_PHOTO, with results, such as FAKE. GENUINE and VALUELESS
 * are absent, so not every decision has a status of the same name.
 */
export const PbInspectionReportStatusEnum = {
  Assigned: "ASSIGNED",
  Closed: "CLOSED",
  Completed: "COMPLETED",
  CsWithhold: "CS_WITHHOLD",
  Etc: "ETC",
  Fake: "FAKE",
  FirstInspecting: "FIRST_INSPECTING",
  ItemDifference: "ITEM_DIFFERENCE",
  PartMissed: "PART_MISSED",
  SelectCondition: "SELECT_CONDITION",
  Unjudgementable: "UNJUDGEMENTABLE",
  UploadPhoto: "UPLOAD_PHOTO",
  Withhold: "WITHHOLD",
  WithholdLevelDown: "WITHHOLD_LEVEL_DOWN",
} as const;

/**
 * Alphabetical, not in the order of the work: FIRST_COMPLETED stands before FIRST_INSPECTING, and
 * RELEASED before RELEASE_PENDING. Progress cannot be read from the position.
 */
export const PbInspectionStatusEnum = {
  Deleted: "DELETED",
  Draft: "DRAFT",
  Entered: "ENTERED",
  FirstCompleted: "FIRST_COMPLETED",
  FirstInspecting: "FIRST_INSPECTING",
  Released: "RELEASED",
  ReleasePending: "RELEASE_PENDING",
  SecondCompleted: "SECOND_COMPLETED",
  SecondInspecting: "SECOND_INSPECTING",
  ThirdCompleted: "THIRD_COMPLETED",
  ThirdInspecting: "THIRD_INSPECTING",
  Withhold: "WITHHOLD",
} as const;

export const PbMemoSearchTypeEnum = { Id: "ID", StaffId: "STAFF_ID", TargetId: "TARGET_ID" } as const;

export const PbMemoStatusEnum = { Deleted: "DELETED", Draft: "DRAFT", Published: "PUBLISHED" } as const;

export const PbMemoTargetTypeEnum = { OfflineStoreOperationReport: "OFFLINE_STORE_OPERATION_REPORT" } as const;

/**
 * SOLD is the only string shared with PbRequestedItemStatusEnum. That enum divides settlement into
 * HALF_SETTLE and REST_SETTLE, while there is one SETTLED here.
 */
export const PbMessageStatTypeEnum = { Registed: "REGISTED", Settled: "SETTLED", Sold: "SOLD" } as const;

/**
 * These four values are also in PbRequestedItemSearchTypeEnum, which adds searches by item,
 * inspection and user id.
 */
export const PbOfflineStoreOperationReportSearchTypeEnum = {
  Id: "ID",
  UserName: "USER_NAME",
  UserNickname: "USER_NICKNAME",
  UserPhoneNumber: "USER_PHONE_NUMBER",
} as const;

export const PbOfflineStoreReportConsultationDateTypeEnum = { End: "END", Start: "START" } as const;

/**
 * The fallback value is OTHER in the store report enums, but ETC or OTHERS in other enums of this
 * file. Take it from the enum in question, not from a shared constant.
 */
export const PbOfflineStoreReportEntryPathEnum = {
  Instagram: "INSTAGRAM",
  OradelCafe: "ORADEL_CAFE",
  Other: "OTHER",
  Referral: "REFERRAL",
  Search: "SEARCH",
  VeskApp: "VESK_APP",
  Workin: "WORKIN",
} as const;

export const PbOfflineStoreReportReservationPathEnum = {
  ChannelTalk: "CHANNEL_TALK",
  NaverReservation: "NAVER_RESERVATION",
  Other: "OTHER",
  PreInquiry: "PRE_INQUIRY",
  Workin: "WORKIN",
} as const;

export const PbOfflineStoreReportStatusEnum = { Deleted: "DELETED", Draft: "DRAFT", Published: "PUBLISHED" } as const;

export const PbOfflineStoreReportVisitPurposeEnum = {
  ApplicationEntry: "APPLICATION_ENTRY",
  CancelAndReturn: "CANCEL_AND_RETURN",
  CxSupport: "CX_SUPPORT",
  Other: "OTHER",
  StoreExploration: "STORE_EXPLORATION",
  ViewAndPurchase: "VIEW_AND_PURCHASE",
} as const;

export const PbOfflineStoreReportVisitStatusEnum = {
  Canceled: "CANCELED",
  Completed: "COMPLETED",
  NoShow: "NO_SHOW",
  Other: "OTHER",
  Reserved: "RESERVED",
} as const;

export const PbOfflineStoreReportVisitorTypeEnum = {
  BulkSeller: "BULK_SELLER",
  Buyer: "BUYER",
  IndividualSeller: "INDIVIDUAL_SELLER",
  Other: "OTHER",
  PurchaseInquiry: "PURCHASE_INQUIRY",
} as const;

export const PbPdBankAccountTypeEnum = BankAccountTypeEnum;

/**
 * KRW and USD are ISO 4217 codes, but YEN is not: the ISO code is JPY. Map it before passing it to
 * Intl.NumberFormat as a currency.
 */
export const PbPdCurrencyTypeEnum = { Krw: "KRW", Usd: "USD", Yen: "YEN" } as const;

export const PbPdDeliveryCompanyEnum = PlDeliveryCompanyEnum;

/**
 * Comes from enums.ts and is independent of PlDeliveryStatusEnum below, which has its own list of
 * values.
 */
export const PbPdDeliveryStatusEnum = DeliveryStatusEnum;

export const PbPdDeliveryTypeEnum = DeliveryTypeEnum;

export const PbPdImageTypeEnum = {
  BannerMain: "BANNER_MAIN",
  CategoryIcon: "CATEGORY_ICON",
  DesignerBanner: "DESIGNER_BANNER",
  DesignerIcon: "DESIGNER_ICON",
  ItemExtra: "ITEM_EXTRA",
  ItemThumbnail: "ITEM_THUMBNAIL",
  LuckyDrawCalendar: "LUCKY_DRAW_CALENDAR",
  LuckyDrawMain: "LUCKY_DRAW_MAIN",
  LuckyDrawSns: "LUCKY_DRAW_SNS",
  ProductThumbnail: "PRODUCT_THUMBNAIL",
  PurchaseChatting: "PURCHASE_CHATTING",
  ReviewExtra: "REVIEW_EXTRA",
  ShortCutMain: "SHORT_CUT_MAIN",
  UserProfile: "USER_PROFILE",
} as const;

/**
 * Lacks the C and D of PbInspectionReportConditionEnum. An inspected condition of C or D has no
 * direct counterpart here, so a conversion needs a rule for them.
 */
export const PbPdItemConditionEnum = { A: "A", B: "B", S: "S", Ss: "SS", Unknown: "UNKNOWN", V: "V" } as const;

export const PbPdNegotiatorEnum = { Buyer: "BUYER", Seller: "SELLER" } as const;

export const PbPdPurchaseStatusEnum = PurchaseStatusEnum;

export const PbPdShippingAddressStatusEnum = { Active: "ACTIVE", Inactive: "INACTIVE" } as const;

export const PbPdUserStatusEnum = UserStatusEnum;

export const PbPoItemLocationBuildingCodeEnum = {
  R1: "R1",
  R2: "R2",
  R3: "R3",
  R4: "R4",
  R5: "R5",
  R6: "R6",
  Z1: "Z1",
  Z2: "Z2",
  Z3: "Z3",
} as const;

/**
 * The levels are in alphabetical order, so a comparison by position would say nothing about
 * rights. ALL is a value like the others, and code that gives it a wider meaning must check for
 * it.
 */
export const PbPoStaffLevelEnum = {
  All: "ALL",
  Cs: "CS",
  Draft: "DRAFT",
  Inspector: "INSPECTOR",
  Logistics: "LOGISTICS",
  Marketer: "MARKETER",
  Operator: "OPERATOR",
  SeniorOperator: "SENIOR_OPERATOR",
  Settler: "SETTLER",
  Sudo: "SUDO",
} as const;

/**
 * The key Store_2 keeps the underscore of its value, unlike the other keys of this file.
 */
export const PbPoStaffWorkspaceEnum = { Store_2: "STORE_2", Unknown: "UNKNOWN", VeskLab: "VESK_LAB" } as const;

export const PbRecordUpdatedByEnum = { Admin: "ADMIN", Staff: "STAFF", System: "SYSTEM", User: "USER" } as const;

export const PbReportStatusEnum = { Active: "ACTIVE", Deleted: "DELETED" } as const;

export const PbReportTypeEnum = {
  Etc: "ETC",
  Fake: "FAKE",
  Genuine: "GENUINE",
  Internal: "INTERNAL",
  ItemDifference: "ITEM_DIFFERENCE",
  PartMissed: "PART_MISSED",
  Unjudgementable: "UNJUDGEMENTABLE",
  Unknown: "UNKNOWN",
  Valueless: "VALUELESS",
  Withhold: "WITHHOLD",
  WithholdLevelDown: "WITHHOLD_LEVEL_DOWN",
} as const;

export const PbRequestedItemPartsEnum = {
  Booklet: "BOOKLET",
  Box: "BOX",
  Case: "CASE",
  DustBag: "DUST_BAG",
  Etc: "ETC",
  Guarantee: "GUARANTEE",
  GuaranteeCard: "GUARANTEE_CARD",
  Invoice: "INVOICE",
  Receipt: "RECEIPT",
  ShoppingBag: "SHOPPING_BAG",
  Tag: "TAG",
} as const;

export const PbRequestedItemSearchTypeEnum = {
  Id: "ID",
  InspectionId: "INSPECTION_ID",
  ItemId: "ITEM_ID",
  ItemName: "ITEM_NAME",
  UserId: "USER_ID",
  UserName: "USER_NAME",
  UserNickname: "USER_NICKNAME",
  UserPhoneNumber: "USER_PHONE_NUMBER",
} as const;

/**
 * BUYOUT and CONSIGNMENT are the same strings as in PbRequestedItemProposalTypeEnum. The other
 * four types have no matching proposal type.
 */
export const PbRequestedItemTypeEnum = {
  Buyout: "BUYOUT",
  Consignment: "CONSIGNMENT",
  Loan: "LOAN",
  OfflineStore: "OFFLINE_STORE",
  Private: "PRIVATE",
  Unknown: "UNKNOWN",
} as const;

/**
 * Names buyer and seller separately, where PbRequestedItemSearchTypeEnum has USER_NAME and
 * USER_NICKNAME for one user. The two search types are not interchangeable.
 */
export const PbSearchTypeEnum = {
  BuyerName: "BUYER_NAME",
  BuyerNickname: "BUYER_NICKNAME",
  ItemId: "ITEM_ID",
  ItemName: "ITEM_NAME",
  LogisticsControlCode: "LOGISTICS_CONTROL_CODE",
  PurchaseId: "PURCHASE_ID",
  SellerName: "SELLER_NAME",
  SellerNickname: "SELLER_NICKNAME",
  Total: "TOTAL",
} as const;

/**
 * DISCOUNTAMOUNT has no underscore, so the key is written as one word too. A value derived from
 * the usual DISCOUNT_AMOUNT pattern would not match.
 */
export const PbSettlementTypeEnum = { Discountamount: "DISCOUNTAMOUNT", First: "FIRST", Rest: "REST" } as const;

export const PlDeliveryDidiRerudCanceledReasonEnum = {
  ChangedMind: "CHANGED_MIND",
  Others: "OTHERS",
  SoldOut: "SOLD_OUT",
} as const;

export const PlDeliveryStatusEnum = {
  Arrived: "ARRIVED",
  Canceled: "CANCELED",
  OnGoing: "ON_GOING",
  Pending: "PENDING",
  WillGoing: "WILL_GOING",
} as const;

/**
 * OTHERS is the only reason shared with PlDeliveryDidiRerudCanceledReasonEnum. OTHER_TRANSPORT is
 * a reason of its own, so a check for the prefix OTHER would match both.
 */
export const PlDeliveryVeskMileCanceledReasonEnum = {
  CarIssue: "CAR_ISSUE",
  NoMiler: "NO_MILER",
  NoRegion: "NO_REGION",
  NoTime: "NO_TIME",
  Others: "OTHERS",
  OtherTransport: "OTHER_TRANSPORT",
} as const;

/**
 * Equal in content to PbPdCurrencyTypeEnum but a separate object, so a new currency must be added
 * to each.
 */
export const PoPdCurrencyTypeEnum = { Krw: "KRW", Usd: "USD", Yen: "YEN" } as const;
