import { buildSettings } from "@/config/appConfig";
import { openStore } from "@/platform/storage";

/** Encrypted storage for the data of the user and the device. Reads and writes are synchronous. */
export const VeskStorage = openStore({ id: "VeskStorage", encryptionKey: buildSettings.storageKey });

/** Unencrypted storage for screen state. Use it through `atomWithMMKV` only. */
export const plainStorage = openStore({ id: "VeskPlainStorage" });

export const VeskStorageIds = {
  NaverUser: "@veskUserData",
  KakaoUser: "@veskKakaoUser",
  AccessToken: "@veskAccessToken",
  AmplitudeNotificationsOn: "@veskAmplitudeNotificationsOn",
  AmplitudeEvents: "@veskAmplitudeEvents",
  IsSeenSnsUploadGuide: "@veskIsSeenSnsUploadGuide",
  PrePage: "prePage",
  FailedMessages: "@failedMessages",
  PermitNotification: "@permitNotification",
  CompletedSignUp: "@completedSignUp",
  BackOffUntilAt: "@BackOffUntilAt",
  PopupFrontData: "@PopupFrontData",
  popupFrontExpiredTime: "@popupFrontExpiredTime",
  popupFrontOneTimePopup: "@popupFrontOneTimePopup",
  AppReviewState: "@appReviewState",
  ExternalDefferred: "@veskExternalDefferred",
  BrazeNotificationsOn: "@veskBrazeNotificationsOn",
  AlreadyLaunch: "@veskAlreadyLaunch",
  SellerCertifiedDone: "@veskSellerCertifiedDone",
  RecentSearchList: "recentSearchList",
  ExternalItemTerms: "@veskExternalItemTerms",
  HomeMenuHighlightAt: "@veskHomeMenuHighlightAt",
  AppsFlyerDebugNotificationsOn: "@veskAppsFlyerDebugNotificationsOn",
  MyLikeFollow: "@veskMyLikeFollow",
  UserInfo: "@veskUserInfo",
  HasSeenSearchTooltip: "@veskHasSeenSearchTooltip",
  SearchViewColumn: "@veskSearchViewColumn",
  BrandendViewColumn: "@veskBrandendViewColumn",
  CertifiactionStep: "@certifiactionStep",
  UnSentMessages: "@unSentMessages",
  TypedTexts: "@veskTypedTexts",
  OpenPayments: "@veskOpenPayments",
  ReportedPurchases: "@veskReportedPurchases",
} as const;
export type VeskStorageIds = (typeof VeskStorageIds)[keyof typeof VeskStorageIds];
