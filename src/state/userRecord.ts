export type ShippingAddress = {
  id: string;
  name?: string | null;
  address?: {
    postalCode?: string | null;
    jibunAddress?: string | null;
    roadAddress?: string | null;
    detail?: string | null;
    englishAddress?: string | null;
    phoneNumber?: string | null;
    coordinates?: { lat: number; lng: number } | null;
  } | null;
  status?: string | null;
  createdAt?: number | null;
  updatedAt?: number | null;
  isDefault?: boolean | null;
};

export type SettlementMethod = {
  id: string;
  bankAccountType?: string | null;
  bankAccountHolder?: string | null;
  bankAccountNumber?: string | null;
  isDefault?: boolean | null;
};

type Acceptance = {
  isNotificationEnabled?: boolean | null;
  isSmsEnabled?: boolean | null;
  isEmailEnabled?: boolean | null;
};

/** The signed-in person as the server describes them, and three facts that the app adds. Different queries bring different members. */
export type UserRecord = {
  id?: string | null;
  name?: string | null;
  nickname?: string | null;
  phoneNumber?: string | null;
  status?: string | null;
  createdAt?: number | null;
  updatedAt?: number | null;
  inviteCode?: string | null;
  brandPayCustomerKey?: string | null;
  userAgreedBrandPayTermsAt?: number | null;
  appPushId?: string | null;
  userCertificationType?: string | null;
  isRequireFirebaseCloudMessagingId?: boolean | null;
  sendbirdId?: string | null;
  sendbirdAccessToken?: string | null;
  bannedUserIds?: string[] | null;
  oradelNaverCafeId?: string | null;
  isForeigner?: boolean | null;
  lastNicknameUpdatedAt?: number | null;
  shippingAddresses?: ShippingAddress[] | null;
  settlementMethods?: SettlementMethod[] | null;
  informativeAcceptance?: Acceptance | null;
  marketingAcceptance?: Acceptance | null;
  isCertified?: boolean | null;
  sellerLevel?: string | null;
  isPurchaseNotificationEnabled?: boolean | null;
  isChattingNotificationEnabled?: boolean | null;
  isKeywordNotificationEnabled?: boolean | null;
  isCommunityNotificationEnabled?: boolean | null;
  profileImage?: { id?: string | null; url?: string | null } | null;
  profileImageUrl?: string | null;

  userIsCompanyMember?: boolean;
  accessToken?: string;
  userAbTest?: "a" | "b" | "none";
};
