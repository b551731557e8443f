import { graphql } from "../pd";

export const NOTI_GET_UNREAD_COUNT = graphql(`
  query Query {
    activity: userCountUnreadNotifications(countUnreadNotificationsArgs: {typeIn: ACTIVITY})
    notice: userCountUnreadNotifications(countUnreadNotificationsArgs: {typeIn: NOTICE})
    transaction: userCountUnreadNotifications(countUnreadNotificationsArgs: {typeIn: TRANSACTION})
    keyword: userCountUnreadNotifications(countUnreadNotificationsArgs: {typeIn: KEYWORD})
    chat: unreadChatCount
  }
`);

export const USER_READ_NOTIFICATION = graphql(`
  mutation Mutation($readNotificationInput: ReadNotificationInput!) {
    userReadNotification(readNotificationInput: $readNotificationInput) { id }
  }
`);

/** @notUsedYet */
export const USER_READ_ALL_NOTIFICATIONS = graphql(`
  mutation Mutation($readAllNotificationsInput: ReadAllNotificationsInput!) {
    userReadAllNotifications(readAllNotificationsInput: $readAllNotificationsInput)
  }
`);

export const MARKETING_ACCEPTANCE_DATE = graphql(`
  query Query {
    userGetUser {
      isChattingNotificationEnabled
      isCommunityNotificationEnabled
      isKeywordNotificationEnabled
      isPurchaseNotificationEnabled
      marketingAcceptance {
        emailEnableUpdatedAt
        notificationEnableUpdatedAt
        smsEnableUpdatedAt
        isEmailEnabled
        isNotificationEnabled
        isSmsEnabled
      }
      marketingConsentUseUserPersonalInfo { agreedAt agreement disAgreedAt }
    }
  }
`);

export const USER_UPSERT_CHATTING_NOTI = graphql(`
  mutation Mutation($upsertChattingNotificationEnabled: Boolean!) {
    userUpsertChattingNotificationEnabled(upsertChattingNotificationEnabled: $upsertChattingNotificationEnabled) {
      isChattingNotificationEnabled
    }
  }
`);

export const USER_UPSERT_PURCHASE_NOTI = graphql(`
  mutation Mutation($upsertPurchaseNotificationEnabled: Boolean!) {
    userUpsertPurchaseNotificationEnabled(upsertPurchaseNotificationEnabled: $upsertPurchaseNotificationEnabled) {
      id
    }
  }
`);

export const USER_UPSERT_COMMUNITY_NOTI = graphql(`
  mutation Mutation($upsertCommunityNotificationEnabled: Boolean!) {
    userUpsertCommunityNotificationEnabled(upsertCommunityNotificationEnabled: $upsertCommunityNotificationEnabled) {
      isCommunityNotificationEnabled
    }
  }
`);

/** Toggles the setting, because the service does not accept a value. */
export const USER_TOGGLE_KEYWORD_NOTIFICATION_ENABLE = graphql(`
  mutation {
    userToggleKeywordNotificationEnable
  }
`);

/** Needs the current value of the keyword setting, because that setting can only be toggled. */
export const USER_AGREE_ALL_INFORMATIVE_NOTIFICATION = graphql(`
  mutation Mutation(
    $upsertChattingNotificationEnabled: Boolean!
    $upsertPurchaseNotificationEnabled: Boolean!
    $upsertCommunityNotificationEnabled: Boolean!
    $isKeywordNotificationEnabled: Boolean!
  ) {
    userUpsertChattingNotificationEnabled(upsertChattingNotificationEnabled: $upsertChattingNotificationEnabled) {
      id
    }
    userToggleKeywordNotificationEnable @skip(if: $isKeywordNotificationEnabled)
    userUpsertPurchaseNotificationEnabled(upsertPurchaseNotificationEnabled: $upsertPurchaseNotificationEnabled) {
      id
    }
    userUpsertCommunityNotificationEnabled(
      upsertCommunityNotificationEnabled: $upsertCommunityNotificationEnabled
    ) {
      id
    }
  }
`);

/** @notUsedYet */
export const USER_UPSERT_INFO_NOTIFICATION_ENABLED_WITHOUT_KEYWORD = graphql(`
  mutation userUpsertInfoNotificationEnabled(
    $upsertChattingNotificationEnabled: Boolean!
    $upsertPurchaseNotificationEnabled: Boolean!
    $upsertCommunityNotificationEnabled: Boolean!
    $upsertUserMarketingAcceptance: UserUpsertUserAcceptanceInput!
    $upsertMarketingConsentInput: UserUpsertMarketingConsentUseUserPersonalInfoInput!
  ) {
    userUpsertChattingNotificationEnabled(upsertChattingNotificationEnabled: $upsertChattingNotificationEnabled) {
      isChattingNotificationEnabled
    }
    userUpsertPurchaseNotificationEnabled(upsertPurchaseNotificationEnabled: $upsertPurchaseNotificationEnabled) {
      isPurchaseNotificationEnabled
    }
    userUpsertCommunityNotificationEnabled(
      upsertCommunityNotificationEnabled: $upsertCommunityNotificationEnabled
    ) {
      isCommunityNotificationEnabled
    }
    userUpsertMarketingAcceptance(upsertUserMarketingAcceptance: $upsertUserMarketingAcceptance) {
      marketingAcceptance { isEmailEnabled isSmsEnabled isNotificationEnabled }
    }
    userMarketingConsentPersonalInfo(upsertMarketingConsentInput: $upsertMarketingConsentInput) {
      isAgreement
    }
  }
`);

export const USER_UPSERT_MARKETING_ACCEPTANCE = graphql(`
  mutation Mutation($upsertUserMarketingAcceptance: UserUpsertUserAcceptanceInput!) {
    userUpsertMarketingAcceptance(upsertUserMarketingAcceptance: $upsertUserMarketingAcceptance) {
      marketingAcceptance {
        emailEnableUpdatedAt
        notificationEnableUpdatedAt
        smsEnableUpdatedAt
        isEmailEnabled
        isNotificationEnabled
        isSmsEnabled
      }
    }
  }
`);

export const USER_UPSERT_MARKETING_CONSET = graphql(`
  mutation UserUpsertMarketingConsent(
    $upsertMarketingConsentInput: UserUpsertMarketingConsentUseUserPersonalInfoInput!
  ) {
    userUpsertMarketingConsent(upsertMarketingConsentInput: $upsertMarketingConsentInput) {
      marketingConsentUseUserPersonalInfo { agreedAt agreement disAgreedAt }
    }
  }
`);
