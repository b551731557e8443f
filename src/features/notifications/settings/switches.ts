import { EnumBrazeEventIds } from "@/analytics/events";
import graphqlClient from "@/api/graphql/client";
import {
  USER_TOGGLE_KEYWORD_NOTIFICATION_ENABLE,
  USER_UPSERT_CHATTING_NOTI,
  USER_UPSERT_COMMUNITY_NOTI,
  USER_UPSERT_MARKETING_CONSET,
  USER_UPSERT_PURCHASE_NOTI,
} from "@/api/graphql/documents/notification";
import type { EnumResolverName } from "@/api/graphql/resolverNames";
import { type AlarmSettings, acceptMarketing } from "@/features/notifications/settings/alarmSettings";
import { convertTimestampToTimelineFormatSplitDot, type Moment } from "@/ui/format/time";
import { t } from "@/ui/strings/texts";

export interface SwitchState {
  isOn?: boolean | null;
  changedAt?: Moment | null;
}

interface NotificationSwitch {
  title: string;
  /** Missing for consents, which show the date of their last change instead. */
  text?: string;
  note?: string;
  event: EnumBrazeEventIds;
  /** The name under which failures are reported. */
  resolver?: EnumResolverName;
  read: (settings: AlarmSettings) => SwitchState;
  send: (isOn: boolean) => Promise<unknown>;
}

export const EnumNotificationType = {
  CHAT: "CHAT",
  ACTIVITY: "ACTIVITY",
  KEYWORD: "KEYWORD",
  APP_PUSH: "APP_PUSH",
  MESSAGE: "MESSAGE",
  SYSTEM: "SYSTEM",
  MOMENT: "MOMENT",
  EMAIL: "EMAIL",
  MARKETING: "MARKETING",
} as const;

/** All but the system's own switch, which the server cannot change. */
export type SwitchType = Exclude<keyof typeof EnumNotificationType, "SYSTEM">;

export const switches: Record<SwitchType, NotificationSwitch> = {
  CHAT: {
    title: t("chat_noti"),
    text: t("chat_noti_placeholder"),
    event: EnumBrazeEventIds.opt_push_chat,
    resolver: "userUpsertChattingNotificationEnabled",
    read: (settings) => ({ isOn: settings.isChattingNotificationEnabled }),
    send: (upsertChattingNotificationEnabled) =>
      graphqlClient.mutate({ mutation: USER_UPSERT_CHATTING_NOTI, variables: { upsertChattingNotificationEnabled } }),
  },
  ACTIVITY: {
    title: t("trade_noti"),
    text: t("trade_noti_placeholder"),
    note: "활동 알림이 꺼져 있더라도 거래 관련 SMS는\n발송됩니다.",
    event: EnumBrazeEventIds.opt_push_transaction,
    resolver: "userUpsertPurchaseNotificationEnabled",
    read: (settings) => ({ isOn: settings.isPurchaseNotificationEnabled }),
    send: (upsertPurchaseNotificationEnabled) =>
      graphqlClient.mutate({ mutation: USER_UPSERT_PURCHASE_NOTI, variables: { upsertPurchaseNotificationEnabled } }),
  },
  KEYWORD: {
    title: t("keyword_noti"),
    text: t("keyword_noti_placeholder"),
    event: EnumBrazeEventIds.opt_push_keword,
    resolver: "userToggleKeywordNotificationEnable",
    read: (settings) => ({ isOn: settings.isKeywordNotificationEnabled }),
    send: () => graphqlClient.mutate({ mutation: USER_TOGGLE_KEYWORD_NOTIFICATION_ENABLE }),
  },
  MOMENT: {
    title: "스타일 활동 알림",
    text: "스타일 게시글, 댓글, 좋아요 알림",
    event: EnumBrazeEventIds.opt_push_style,
    read: (settings) => ({ isOn: settings.isCommunityNotificationEnabled }),
    send: (upsertCommunityNotificationEnabled) =>
      graphqlClient.mutate({
        mutation: USER_UPSERT_COMMUNITY_NOTI,
        variables: { upsertCommunityNotificationEnabled },
        fetchPolicy: "no-cache",
      }),
  },
  APP_PUSH: {
    title: t("app_push"),
    event: EnumBrazeEventIds.opt_ad_push_app,
    resolver: "userUpsertMarketingAcceptance",
    read: ({ marketingAcceptance: consent }) => ({
      isOn: consent?.isNotificationEnabled,
      changedAt: consent?.notificationEnableUpdatedAt,
    }),
    send: (isNotificationEnabled) => acceptMarketing({ isNotificationEnabled }),
  },
  MESSAGE: {
    title: t("text_message"),
    event: EnumBrazeEventIds.opt_ad_push_sms,
    resolver: "userUpsertMarketingAcceptance",
    read: ({ marketingAcceptance: consent }) => ({
      isOn: consent?.isSmsEnabled,
      changedAt: consent?.smsEnableUpdatedAt,
    }),
    send: (isSmsEnabled) => acceptMarketing({ isSmsEnabled }),
  },
  EMAIL: {
    title: "이메일",
    event: EnumBrazeEventIds.opt_ad_push_email,
    resolver: "userUpsertMarketingAcceptance",
    read: ({ marketingAcceptance: consent }) => ({
      isOn: consent?.isEmailEnabled,
      changedAt: consent?.emailEnableUpdatedAt,
    }),
    send: (isEmailEnabled) => acceptMarketing({ isEmailEnabled }),
  },
  MARKETING: {
    title: "마케팅 목적의 개인정보 수집 및 이용 동의",
    event: EnumBrazeEventIds.opt_ad_push_marketing,
    resolver: "upsertMarketingConsentInput",
    read: ({ marketingConsentUseUserPersonalInfo: consent }) => ({
      isOn: consent?.agreement,
      changedAt: consent?.agreement ? consent.agreedAt : consent?.disAgreedAt,
    }),
    send: (isAgreement) =>
      graphqlClient.mutate({
        mutation: USER_UPSERT_MARKETING_CONSET,
        variables: { upsertMarketingConsentInput: { isAgreement } },
        fetchPolicy: "no-cache",
      }),
  },
};

export function consentLine({ isOn, changedAt }: SwitchState) {
  if (!changedAt) return "";
  const day = convertTimestampToTimelineFormatSplitDot(changedAt).replaceAll(".", "-");
  return `VESK ${t(isOn ? "notification_agree" : "notification_disagree")} ${day}`;
}
