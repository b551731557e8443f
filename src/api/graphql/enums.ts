// The services' enums. The values are sent to the servers. The keys are only used in the code.

export const AppReviewRequestResponseTypeEnum = {
  Bad: "BAD",
  Good: "GOOD",
  Unknown: "UNKNOWN",
} as const;
/**
 * The type may share the constant's name because TypeScript keeps types and values apart. Here
 * keyof typeof gives the keys "Bad" | "Good" | "Unknown", and indexing the object type with them
 * gives the values "BAD" | "GOOD" | "UNKNOWN". That works only because of the "as const" above:
 * without it each value would widen to string, and the type would accept any text. The pairs below
 * follow the same pattern, so a value added to an object joins its type without a second edit.
 */
export type AppReviewRequestResponseTypeEnum =
  (typeof AppReviewRequestResponseTypeEnum)[keyof typeof AppReviewRequestResponseTypeEnum];

/**
 * The type check compares a constant with the schema type of exactly the same name. A value that
 * such a type has and the object lacks fails the check, but an extra value here goes unnoticed, so
 * entries dropped from the schema must be removed by hand.
 */
export const BankAccountTypeEnum = {
  Busanbank: "BUSANBANK",
  Citi: "CITI",
  Daegubank: "DAEGUBANK",
  Gwangjubank: "GWANGJUBANK",
  Hana: "HANA",
  Ibk: "IBK",
  Jejubank: "JEJUBANK",
  Jeonbukbank: "JEONBUKBANK",
  Kakaobank: "KAKAOBANK",
  Kbank: "KBANK",
  Kdb: "KDB",
  Kookmin: "KOOKMIN",
  Kyongnambank: "KYONGNAMBANK",
  Nonghyeop: "NONGHYEOP",
  Post: "POST",
  Sanlim: "SANLIM",
  Savingbank: "SAVINGBANK",
  Sc: "SC",
  Shinhan: "SHINHAN",
  Shinhyup: "SHINHYUP",
  Suhyeop: "SUHYEOP",
  Tossbank: "TOSSBANK",
  Woori: "WOORI",
} as const;
/**
 * Accepts the values and not the keys: "KDB" fits, "Kdb" doesn't.
 */
export type BankAccountTypeEnum = (typeof BankAccountTypeEnum)[keyof typeof BankAccountTypeEnum];

export const BannerActionTypeEnum = {
  BottomModal: "BOTTOM_MODAL",
  DeeplinkPage: "DEEPLINK_PAGE",
} as const;
export type BannerActionTypeEnum = (typeof BannerActionTypeEnum)[keyof typeof BannerActionTypeEnum];

/**
 * Has no Enum suffix, unlike most names here. The type check pairs constants with schema types by
 * name, so a rename could take this one out of the comparison without an error.
 */
export const BrandPayPaymentMethodOwnerType = {
  Corporation: "CORPORATION",
  Private: "PRIVATE",
  Unknown: "UNKNOWN",
} as const;
export type BrandPayPaymentMethodOwnerType =
  (typeof BrandPayPaymentMethodOwnerType)[keyof typeof BrandPayPaymentMethodOwnerType];

export const CampaignSectionTypeEnum = {
  Home: "HOME",
  StandAlone: "STAND_ALONE",
} as const;
export type CampaignSectionTypeEnum = (typeof CampaignSectionTypeEnum)[keyof typeof CampaignSectionTypeEnum];

/**
 * Holds the same three strings as LineupStatusEnum. TypeScript compares such unions by their
 * members, so it accepts one type in place of the other and won't report a mix-up.
 */
export const CampaignStatusEnum = {
  Deleted: "DELETED",
  Draft: "DRAFT",
  Published: "PUBLISHED",
} as const;
export type CampaignStatusEnum = (typeof CampaignStatusEnum)[keyof typeof CampaignStatusEnum];

export const CampaignTypeEnum = {
  Designers: "DESIGNERS",
  MdPick: "MD_PICK",
  Recently: "RECENTLY",
  VeskPartner: "VESK_PARTNER",
  VeskPremium: "VESK_PREMIUM",
} as const;
export type CampaignTypeEnum = (typeof CampaignTypeEnum)[keyof typeof CampaignTypeEnum];

export const CategoryTypeEnum = {
  Default: "DEFAULT",
  Size: "SIZE",
} as const;
export type CategoryTypeEnum = (typeof CategoryTypeEnum)[keyof typeof CategoryTypeEnum];

/**
 * Each value joins a source with the thing looked up: two sources times bank account and phone
 * number makes four. Code that cares about one half has to match two values.
 */
export const CheaterCheckerEnum = {
  OradelBankAccount: "ORADEL_BANK_ACCOUNT",
  OradelPhoneNumber: "ORADEL_PHONE_NUMBER",
  TheCheatBankAccount: "THE_CHEAT_BANK_ACCOUNT",
  TheCheatPhoneNumber: "THE_CHEAT_PHONE_NUMBER",
} as const;
export type CheaterCheckerEnum = (typeof CheaterCheckerEnum)[keyof typeof CheaterCheckerEnum];

/**
 * Names the store along with the system, so these strings don't fit DeviceTypeEnum or OsTypeEnum:
 * "AOS_GOOGLE_PLAY" has to be mapped to "AOS" first.
 */
export const ClientOsTypeEnum = {
  AosGooglePlay: "AOS_GOOGLE_PLAY",
  IosAppstore: "IOS_APPSTORE",
  Unknown: "UNKNOWN",
} as const;
export type ClientOsTypeEnum = (typeof ClientOsTypeEnum)[keyof typeof ClientOsTypeEnum];

/**
 * Multiple stands beside the single colours, so code that turns a value into one swatch needs a
 * separate case for it.
 */
export const ColorTypeEnum = {
  Beige: "BEIGE",
  Black: "BLACK",
  Blue: "BLUE",
  Brown: "BROWN",
  Gold: "GOLD",
  Gray: "GRAY",
  Green: "GREEN",
  Khaki: "KHAKI",
  Mint: "MINT",
  Multiple: "MULTIPLE",
  Navy: "NAVY",
  Orange: "ORANGE",
  Pink: "PINK",
  Purple: "PURPLE",
  Red: "RED",
  Silver: "SILVER",
  White: "WHITE",
  Yellow: "YELLOW",
} as const;
export type ColorTypeEnum = (typeof ColorTypeEnum)[keyof typeof ColorTypeEnum];

/**
 * The values are written-out names and not two-letter country codes. A locale's "KR" must be
 * mapped to "KOREA" before it is sent.
 */
export const CountryTypeEnum = {
  China: "CHINA",
  HongKong: "HONG_KONG",
  Japan: "JAPAN",
  Korea: "KOREA",
  Singapore: "SINGAPORE",
  Thailand: "THAILAND",
  UnitedKingdom: "UNITED_KINGDOM",
  Vietnam: "VIETNAM",
} as const;
export type CountryTypeEnum = (typeof CountryTypeEnum)[keyof typeof CountryTypeEnum];

/**
 * "KRW" and "USD" are also ISO 4217 codes, but "YEN" isn't: the standard code is "JPY". Map it
 * before passing a value to a currency formatter such as Intl.NumberFormat.
 */
export const CurrencyTypeEnum = {
  Krw: "KRW",
  Usd: "USD",
  Yen: "YEN",
} as const;
export type CurrencyTypeEnum = (typeof CurrencyTypeEnum)[keyof typeof CurrencyTypeEnum];

/**
 * "DIRECT" is also a value of PurchaseTransactionTypeEnum and TransactionTypeEnum. The strings are
 * equal, so comparing a delivery company with a transaction type compiles and can even be true.
 */
export const DeliveryCompanyEnum = {
  Aci: "ACI",
  Bgf: "BGF",
  Cjgls: "CJGLS",
  Cvsnet: "CVSNET",
  Daesin: "DAESIN",
  Dhl: "DHL",
  Direct: "DIRECT",
  Ems: "EMS",
  Epost: "EPOST",
  Fedex: "FEDEX",
  Hanjin: "HANJIN",
  Hapdong: "HAPDONG",
  Homepick: "HOMEPICK",
  Ilyang: "ILYANG",
  Kyungdong: "KYUNGDONG",
  Logen: "LOGEN",
  Lotte: "LOTTE",
  Ups: "UPS",
  Valex: "VALEX",
  Vesk: "VESK",
} as const;
export type DeliveryCompanyEnum = (typeof DeliveryCompanyEnum)[keyof typeof DeliveryCompanyEnum];

/**
 * Copy the spelling exactly: "CANCELED" has one L, and "ON_GOING" has an underscore.
 */
export const DeliveryStatusEnum = {
  Arrived: "ARRIVED",
  Canceled: "CANCELED",
  OnGoing: "ON_GOING",
  Pending: "PENDING",
} as const;
export type DeliveryStatusEnum = (typeof DeliveryStatusEnum)[keyof typeof DeliveryStatusEnum];

/**
 * Keys and values are the same here, and the order of the letters counts: "I2S" and "S2I" are two
 * separate values.
 */
export const DeliveryTypeEnum = {
  I2B: "I2B",
  I2S: "I2S",
  S2B: "S2B",
  S2I: "S2I",
} as const;
export type DeliveryTypeEnum = (typeof DeliveryTypeEnum)[keyof typeof DeliveryTypeEnum];

export const DeviceTypeEnum = {
  Aos: "AOS",
  Ios: "IOS",
} as const;
export type DeviceTypeEnum = (typeof DeviceTypeEnum)[keyof typeof DeviceTypeEnum];

/**
 * Names a unit only, so a length of time also needs a number from elsewhere.
 */
export const DurationTypeEnum = {
  Month: "MONTH",
  Year: "YEAR",
} as const;
export type DurationTypeEnum = (typeof DurationTypeEnum)[keyof typeof DurationTypeEnum];

export const FirebaseMessageTypeEnum = {
  Admin: "ADMIN",
  Image: "IMAGE",
  Text: "TEXT",
} as const;
export type FirebaseMessageTypeEnum = (typeof FirebaseMessageTypeEnum)[keyof typeof FirebaseMessageTypeEnum];

/**
 * None is the text "NONE", which is truthy. A test such as if (type) passes for it, so compare
 * with FloatingButtonTypeEnum.None to find the case without a button.
 */
export const FloatingButtonTypeEnum = {
  BuyingAndChatFollowButton: "BUYING_AND_CHAT_FOLLOW_BUTTON",
  BuyInformationAndChatFollowButton: "BUY_INFORMATION_AND_CHAT_FOLLOW_BUTTON",
  BuyInformationButton: "BUY_INFORMATION_BUTTON",
  ConfirmBuyButton: "CONFIRM_BUY_BUTTON",
  DeliveryInvoiceNumberInputAndChatFollowButton: "DELIVERY_INVOICE_NUMBER_INPUT_AND_CHAT_FOLLOW_BUTTON",
  DeliveryInvoiceNumberInputButton: "DELIVERY_INVOICE_NUMBER_INPUT_BUTTON",
  None: "NONE",
  SellInformationAndChatFollowButton: "SELL_INFORMATION_AND_CHAT_FOLLOW_BUTTON",
  SellInformationButton: "SELL_INFORMATION_BUTTON",
  ShareOradelButton: "SHARE_ORADEL_BUTTON",
} as const;
export type FloatingButtonTypeEnum = (typeof FloatingButtonTypeEnum)[keyof typeof FloatingButtonTypeEnum];

/**
 * These are identifiers and not font family names, so map them to the names under which the app
 * loads its fonts.
 */
export const FontTypeEnum = {
  Addingtoncf: "ADDINGTONCF",
  Cormorant: "CORMORANT",
  Didot: "DIDOT",
  NanumMyeongjo: "NANUM_MYEONGJO",
  Notoserif: "NOTOSERIF",
  Pretendard: "PRETENDARD",
} as const;
export type FontTypeEnum = (typeof FontTypeEnum)[keyof typeof FontTypeEnum];

/**
 * Shares no string with MediaTargetTypeEnum: that one has "ITEM", this one "ITEM_EXTRA" and
 * "ITEM_THUMBNAIL". Neither type accepts a value of the other.
 */
export const ImageTypeEnum = {
  BannerContent: "BANNER_CONTENT",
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
export type ImageTypeEnum = (typeof ImageTypeEnum)[keyof typeof ImageTypeEnum];

export const InspectionStatusEnum = {
  Canceled: "CANCELED",
  Completed: "COMPLETED",
  Pending: "PENDING",
} as const;
export type InspectionStatusEnum = (typeof InspectionStatusEnum)[keyof typeof InspectionStatusEnum];

export const InvitationCampaignTypeEnum = {
  Event: "EVENT",
  SignUp: "SIGN_UP",
  UserInvite: "USER_INVITE",
} as const;
export type InvitationCampaignTypeEnum = (typeof InvitationCampaignTypeEnum)[keyof typeof InvitationCampaignTypeEnum];

/**
 * The entries are in alphabetical order, not ranked. Object.values gives A, B, C, D, S, SS,
 * UNKNOWN, V, so a picker that should run from best to worst needs its own list.
 */
export const ItemConditionEnum = {
  A: "A",
  B: "B",
  C: "C",
  D: "D",
  S: "S",
  Ss: "SS",
  Unknown: "UNKNOWN",
  V: "V",
} as const;
export type ItemConditionEnum = (typeof ItemConditionEnum)[keyof typeof ItemConditionEnum];

/**
 * Says what to sort by, not in which direction; ascending or descending has to be given
 * separately.
 */
export const ItemOrderTypeEnum = {
  Accuracy: "ACCURACY",
  CreatedAt: "CREATED_AT",
  DiscountPercentage: "DISCOUNT_PERCENTAGE",
  FollowCount: "FOLLOW_COUNT",
  Personalization: "PERSONALIZATION",
  PriceAmount: "PRICE_AMOUNT",
  Random: "RANDOM",
  RecommendationScore: "RECOMMENDATION_SCORE",
  ViewCount: "VIEW_COUNT",
} as const;
export type ItemOrderTypeEnum = (typeof ItemOrderTypeEnum)[keyof typeof ItemOrderTypeEnum];

export const ItemPurchaseTypeEnum = {
  Common: "COMMON",
  OnlyInspectionNeed: "ONLY_INSPECTION_NEED",
  OnlyInspectionNoNeed: "ONLY_INSPECTION_NO_NEED",
} as const;
export type ItemPurchaseTypeEnum = (typeof ItemPurchaseTypeEnum)[keyof typeof ItemPurchaseTypeEnum];

/**
 * Sold and SoldExternal are separate values, so a test for "SOLD" alone misses items marked
 * "SOLD_EXTERNAL". Paid and Concluded are separate from both as well.
 */
export const ItemStatusEnum = {
  Canceled: "CANCELED",
  Concluded: "CONCLUDED",
  Draft: "DRAFT",
  Fake: "FAKE",
  Hide: "HIDE",
  Paid: "PAID",
  Published: "PUBLISHED",
  Rejected: "REJECTED",
  Sold: "SOLD",
  SoldExternal: "SOLD_EXTERNAL",
  UnderReview: "UNDER_REVIEW",
} as const;
export type ItemStatusEnum = (typeof ItemStatusEnum)[keyof typeof ItemStatusEnum];

export const LineupStatusEnum = {
  Deleted: "DELETED",
  Draft: "DRAFT",
  Published: "PUBLISHED",
} as const;
export type LineupStatusEnum = (typeof LineupStatusEnum)[keyof typeof LineupStatusEnum];

export const LuckyDrawCampaignTypeEnum = {
  KeywordNotification: "KEYWORD_NOTIFICATION",
  SignUp: "SIGN_UP",
} as const;
export type LuckyDrawCampaignTypeEnum = (typeof LuckyDrawCampaignTypeEnum)[keyof typeof LuckyDrawCampaignTypeEnum];

export const MediaTargetTypeEnum = {
  Banner: "BANNER",
  Category: "CATEGORY",
  Coupon: "COUPON",
  Designer: "DESIGNER",
  Item: "ITEM",
  LuckyDraw: "LUCKY_DRAW",
  Product: "PRODUCT",
  Review: "REVIEW",
  ShortCut: "SHORT_CUT",
  User: "USER",
} as const;
export type MediaTargetTypeEnum = (typeof MediaTargetTypeEnum)[keyof typeof MediaTargetTypeEnum];

export const NegotiatorEnum = {
  Buyer: "BUYER",
  Seller: "SELLER",
} as const;
export type NegotiatorEnum = (typeof NegotiatorEnum)[keyof typeof NegotiatorEnum];

/**
 * To count unread entries, compare with "UNREAD". Testing for anything other than "READ" would
 * count "DELETED" ones too.
 */
export const NotificationStatusEnum = {
  Deleted: "DELETED",
  Read: "READ",
  Unread: "UNREAD",
} as const;
export type NotificationStatusEnum = (typeof NotificationStatusEnum)[keyof typeof NotificationStatusEnum];

/**
 * Five values start with "PC_" and five don't, so a new one with that prefix may also belong
 * wherever the code lists that group.
 */
export const NotificationTypeEnum = {
  Activity: "ACTIVITY",
  Interest: "INTEREST",
  Keyword: "KEYWORD",
  Notice: "NOTICE",
  PcBan: "PC_BAN",
  PcComment: "PC_COMMENT",
  PcPost: "PC_POST",
  PcReaction: "PC_REACTION",
  PcReport: "PC_REPORT",
  Transaction: "TRANSACTION",
} as const;
export type NotificationTypeEnum = (typeof NotificationTypeEnum)[keyof typeof NotificationTypeEnum];

/**
 * Has the same two strings as DeviceTypeEnum, so the types are interchangeable to TypeScript, but
 * a value added to one doesn't appear in the other.
 */
export const OsTypeEnum = {
  Aos: "AOS",
  Ios: "IOS",
} as const;
export type OsTypeEnum = (typeof OsTypeEnum)[keyof typeof OsTypeEnum];

export const PaymentMethodTypeEnum = {
  Card: "CARD",
  TransferBankAccount: "TRANSFER_BANK_ACCOUNT",
  Unknown: "UNKNOWN",
  VirtualBankAccount: "VIRTUAL_BANK_ACCOUNT",
} as const;
export type PaymentMethodTypeEnum = (typeof PaymentMethodTypeEnum)[keyof typeof PaymentMethodTypeEnum];

export const PaymentStatusEnum = {
  Closed: "CLOSED",
  Completed: "COMPLETED",
  Pending: "PENDING",
} as const;
export type PaymentStatusEnum = (typeof PaymentStatusEnum)[keyof typeof PaymentStatusEnum];

/**
 * Adds Failed to the three values of PaymentStatusEnum. A payment status therefore fits this type,
 * while the reverse fails to compile until "FAILED" is ruled out.
 */
export const PaymentTxStatusEnum = {
  Closed: "CLOSED",
  Completed: "COMPLETED",
  Failed: "FAILED",
  Pending: "PENDING",
} as const;
export type PaymentTxStatusEnum = (typeof PaymentTxStatusEnum)[keyof typeof PaymentTxStatusEnum];

export const PenaltyStatusEnum = {
  Completed: "COMPLETED",
  Pending: "PENDING",
} as const;
export type PenaltyStatusEnum = (typeof PenaltyStatusEnum)[keyof typeof PenaltyStatusEnum];

/**
 * Contains both values of NegotiatorEnum plus Common. Terms picked for a buyer by equality with
 * "BUYER" leave out the "COMMON" ones, which need their own test.
 */
export const PenaltyTermsTargetEnum = {
  Buyer: "BUYER",
  Common: "COMMON",
  Seller: "SELLER",
} as const;
export type PenaltyTermsTargetEnum = (typeof PenaltyTermsTargetEnum)[keyof typeof PenaltyTermsTargetEnum];

/**
 * The same provider can appear with and without a prefix, as "KCP" and "IMPORT_KCP" do, so match
 * whole values. The prefix here is "IMPORT_", while PurchasePaymentMethodTypeEnum uses "IAMPORT_",
 * so a value can't be carried over from one to the other.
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
  TossPaymentsTransfer: "TOSS_PAYMENTS_TRANSFER",
} as const;
export type PgTypeEnum = (typeof PgTypeEnum)[keyof typeof PgTypeEnum];

/**
 * Keep the name as spelled unless the schema type changes too, since the type check finds its
 * partner by exact name.
 */
export const ProdcutPositionType = {
  Down: "DOWN",
  Maintenance: "MAINTENANCE",
  New: "NEW",
  Up: "UP",
} as const;
export type ProdcutPositionType = (typeof ProdcutPositionType)[keyof typeof ProdcutPositionType];

/**
 * Compare whole values and not beginnings: "TOSSPAYMENTS_BRAND_PAY" is also the start of
 * "TOSSPAYMENTS_BRAND_PAY_SPLIT", so a startsWith test would take a split payment for a plain one.
 */
export const PurchasePaymentMethodTypeEnum = {
  IamportCard: "IAMPORT_CARD",
  IamportKakaoPay: "IAMPORT_KAKAO_PAY",
  IamportKbPay: "IAMPORT_KB_PAY",
  IamportNaverPay: "IAMPORT_NAVER_PAY",
  IamportPayco: "IAMPORT_PAYCO",
  IamportTossPay: "IAMPORT_TOSS_PAY",
  TosspaymentsBankAccountTransfer: "TOSSPAYMENTS_BANK_ACCOUNT_TRANSFER",
  TosspaymentsBrandPay: "TOSSPAYMENTS_BRAND_PAY",
  TosspaymentsBrandPaySplit: "TOSSPAYMENTS_BRAND_PAY_SPLIT",
  TosspaymentsVirtualBank: "TOSSPAYMENTS_VIRTUAL_BANK",
} as const;
export type PurchasePaymentMethodTypeEnum =
  (typeof PurchasePaymentMethodTypeEnum)[keyof typeof PurchasePaymentMethodTypeEnum];

/**
 * None is a text value here too, so it isn't the same as a missing status, and a truthiness test
 * treats it like Pending.
 */
export const PurchaseRequestedConfirmStatusEnum = {
  Completed: "COMPLETED",
  None: "NONE",
  Pending: "PENDING",
} as const;
export type PurchaseRequestedConfirmStatusEnum =
  (typeof PurchaseRequestedConfirmStatusEnum)[keyof typeof PurchaseRequestedConfirmStatusEnum];

/**
 * Listed alphabetically, not in the order a purchase moves through. Don't derive progress from an
 * entry's position: Closed comes second here, before Negotiating.
 */
export const PurchaseStatusEnum = {
  Accepted: "ACCEPTED",
  Closed: "CLOSED",
  Negotiating: "NEGOTIATING",
  OnDelivery: "ON_DELIVERY",
  Paid: "PAID",
  Sold: "SOLD",
} as const;
export type PurchaseStatusEnum = (typeof PurchaseStatusEnum)[keyof typeof PurchaseStatusEnum];

export const PurchaseTransactionTypeEnum = {
  Delivery: "DELIVERY",
  Direct: "DIRECT",
  Inspection: "INSPECTION",
} as const;
export type PurchaseTransactionTypeEnum =
  (typeof PurchaseTransactionTypeEnum)[keyof typeof PurchaseTransactionTypeEnum];

/**
 * Both values also occur in SearchEngineTypeEnum, which adds CloudSearch. "ALGORIA" is the text
 * that is sent, so its spelling has to stay in step with the schema.
 */
export const RecommendationEngineTypeEnum = {
  Algoria: "ALGORIA",
  InHouse: "IN_HOUSE",
} as const;
export type RecommendationEngineTypeEnum =
  (typeof RecommendationEngineTypeEnum)[keyof typeof RecommendationEngineTypeEnum];

export const RecommendationTypeEnum = {
  FrequentlyBoughtTogether: "FREQUENTLY_BOUGHT_TOGETHER",
  Personalization: "PERSONALIZATION",
  RecommendationCategory: "RECOMMENDATION_CATEGORY",
  RecommendationDesigner: "RECOMMENDATION_DESIGNER",
  RecommendationProduct: "RECOMMENDATION_PRODUCT",
  RecommendationSeller: "RECOMMENDATION_SELLER",
  RelatedContent: "RELATED_CONTENT",
  RelatedProduct: "RELATED_PRODUCT",
  TrendingFacetValues: "TRENDING_FACET_VALUES",
  TrendingItems: "TRENDING_ITEMS",
} as const;
export type RecommendationTypeEnum = (typeof RecommendationTypeEnum)[keyof typeof RecommendationTypeEnum];

export const SearchEngineTypeEnum = {
  Algoria: "ALGORIA",
  CloudSearch: "CLOUD_SEARCH",
  InHouse: "IN_HOUSE",
} as const;
export type SearchEngineTypeEnum = (typeof SearchEngineTypeEnum)[keyof typeof SearchEngineTypeEnum];

/**
 * "BANNED" is also a value of UserStatusEnum. The string alone doesn't tell a banned certification
 * from a banned account, so keep track of which field it came from.
 */
export const SellerCertificationStatusEnum = {
  Banned: "BANNED",
  Confirmed: "CONFIRMED",
  Pending: "PENDING",
  Rejected: "REJECTED",
} as const;
export type SellerCertificationStatusEnum =
  (typeof SellerCertificationStatusEnum)[keyof typeof SellerCertificationStatusEnum];

/**
 * Unranked is a value of its own and not null, and it comes last only by alphabet, so don't
 * compare levels by position.
 */
export const SellerLevelEnum = {
  Basic: "BASIC",
  Power: "POWER",
  Unranked: "UNRANKED",
} as const;
export type SellerLevelEnum = (typeof SellerLevelEnum)[keyof typeof SellerLevelEnum];

export const SellerTypeEnum = {
  Individual: "INDIVIDUAL",
  Vendor: "VENDOR",
} as const;
export type SellerTypeEnum = (typeof SellerTypeEnum)[keyof typeof SellerTypeEnum];

export const ShippingAddressStatusEnum = {
  Active: "ACTIVE",
  Inactive: "INACTIVE",
} as const;
export type ShippingAddressStatusEnum = (typeof ShippingAddressStatusEnum)[keyof typeof ShippingAddressStatusEnum];

export const ShortCutTypeEnum = {
  Contents: "CONTENTS",
  Designers: "DESIGNERS",
  Main: "MAIN",
} as const;
export type ShortCutTypeEnum = (typeof ShortCutTypeEnum)[keyof typeof ShortCutTypeEnum];

/**
 * Adds Consignment to the three values of PurchaseTransactionTypeEnum, so a purchase's type can be
 * passed here, but not the other way round without handling "CONSIGNMENT".
 */
export const TransactionTypeEnum = {
  Consignment: "CONSIGNMENT",
  Delivery: "DELIVERY",
  Direct: "DIRECT",
  Inspection: "INSPECTION",
} as const;
export type TransactionTypeEnum = (typeof TransactionTypeEnum)[keyof typeof TransactionTypeEnum];

/**
 * Black, Gold, Red, Silver and White have the same strings as in ColorTypeEnum, and Power the same
 * as in SellerLevelEnum. A comparison across these types compiles, so a mix-up won't show in the
 * type check.
 */
export const UserCertificationTypeEnum = {
  Black: "BLACK",
  Diamond: "DIAMOND",
  Gold: "GOLD",
  Platinum: "PLATINUM",
  Power: "POWER",
  Premium: "PREMIUM",
  Red: "RED",
  Silver: "SILVER",
  TheVesk: "THE_VESK",
  White: "WHITE",
} as const;
export type UserCertificationTypeEnum = (typeof UserCertificationTypeEnum)[keyof typeof UserCertificationTypeEnum];

export const UserOrderTypeEnum = {
  CreatedAt: "CREATED_AT",
  ItemCount: "ITEM_COUNT",
  StyleCount: "STYLE_COUNT",
} as const;
export type UserOrderTypeEnum = (typeof UserOrderTypeEnum)[keyof typeof UserOrderTypeEnum];

export const UserReportReasonTypeEnum = {
  Abuse: "ABUSE",
  UserWants: "USER_WANTS",
  UseBadWords: "USE_BAD_WORDS",
} as const;
export type UserReportReasonTypeEnum = (typeof UserReportReasonTypeEnum)[keyof typeof UserReportReasonTypeEnum];

/**
 * Includes both values of ShippingAddressStatusEnum. Code that tests only for "ACTIVE" treats
 * banned, deleted and inactive users alike, so name the other values where they need different
 * handling.
 */
export const UserStatusEnum = {
  Active: "ACTIVE",
  Banned: "BANNED",
  Deleted: "DELETED",
  Inactive: "INACTIVE",
} as const;
export type UserStatusEnum = (typeof UserStatusEnum)[keyof typeof UserStatusEnum];
