/*
 * Turns a user into the record that GraphQL operations answer with, fitted to the visitor who
 * asks. The user's own request is filled from the stored account; other visitors get the same
 * fields from a blank account made on the spot, so the shape stays equal and nothing private is
 * read. Addresses, payouts and consents have small converters that rename stored fields to the
 * names of the API.
 */
import { type Account, type Consent, createAccount, type PayoutAccount } from "../../world/accounts";
import type { SavedAddress } from "../../world/addresses";
import { isOnSale } from "../../world/items";
import { isTrading } from "../../world/purchases";
import { countSales, gradeOf } from "../../world/sellerGrades";
import type { User } from "../../world/users";
import type { GraphqlContext } from "../context";
import { imageRecord } from "./images";

export const addressRecord = (saved: SavedAddress) => ({ ...saved, status: "ACTIVE" });

/**
 * Only the three renamed fields are taken out; whatever else a payout holds passes through
 * unchanged, so a new private field there would appear in the answer.
 */
export const payoutRecord = ({ bank, number, holder, ...payout }: PayoutAccount) => ({
  ...payout,
  bankAccountType: bank,
  bankAccountNumber: number,
  bankAccountHolder: holder,
});

/** Whether either of the two users has blocked the other. */
export function banRecord(target: User, { world, visitor }: GraphqlContext) {
  // A signed-out visitor gets false three times. Blocking is also unavailable while the two users
  // are trading with each other.
  return {
    isAvailableUserBan: visitor !== undefined && !isTrading(world, visitor.id, target.id),
    isTargetBannedUser: visitor !== undefined && target.bannedUserIds.has(visitor.id),
    isUserBannedTarget: visitor?.bannedUserIds.has(target.id) ?? false,
  };
}

/** Private fields are empty unless the visitor is this user. */
export function userRecord(user: User, context: GraphqlContext) {
  const { world, visitor } = context;
  // Signed-out visitors have no id, so this is false for them.
  const isOwn = visitor?.id === user.id;
  const image = user.profileImage && imageRecord(world, user.profileImage);
  return {
    id: user.id,
    nickname: user.nickname,
    status: user.status,
    createdAt: user.createdAt,
    updatedAt: user.createdAt,
    isCertified: user.isCertified,
    isForeigner: false,
    sellerLevel: user.sellerLevel,
    userCertificationType: () => gradeOf(world, user),
    profileImage: image,
    profileImageUrl: image?.url,
    // Goes through all items, so it is a function and costs nothing until it is called.
    publishedItemCount: () => world.items.all.filter((item) => item.sellerId === user.id && isOnSale(item)).length,
    soldItemCount: () => countSales(world, user),
    isFollowedSeller: visitor?.followedSellerIds.has(user.id) ?? false,
    checkBannedUser: () => banRecord(user, context),
    ...accountFields(isOwn ? world.accounts.getOrThrow(user.id) : createAccount(user.id)),
    ...(isOwn && ownFields(user)),
  };
}

/**
 * The blocked ids are copied from a set into an array, because a set would turn into an empty
 * object in JSON.
 */
const ownFields = ({ id, name, phoneNumber, inviteCode, bannedUserIds }: User) => ({
  name,
  phoneNumber,
  inviteCode,
  bannedUserIds: [...bannedUserIds],
  brandPayCustomerKey: `CK${id}`,
  sendbirdId: id,
});

/**
 * Gets a real account or a blank one. The empty list of blocked users is the default for
 * strangers; `userRecord` spreads `ownFields` after these fields, and that order lets the real
 * list replace it. Payment methods are reduced to their id and date.
 */
const accountFields = (account: Account) => ({
  bannedUserIds: [],
  lastNicknameUpdatedAt: account.nicknameChangedAt,
  oradelNaverCafeId: account.cafeId,
  userAgreedBrandPayTermsAt: account.brandPayTermsAgreedAt,
  isRequireFirebaseCloudMessagingId: account.pushToken === undefined,
  shippingAddresses: account.addresses.map(addressRecord),
  settlementMethods: account.payouts.map(payoutRecord),
  paymentMethods: account.payMethods.map(({ id, registeredAt }) => ({
    id,
    createdAt: registeredAt,
    updatedAt: registeredAt,
  })),
  informativeAcceptance: { isNotificationEnabled: account.alerts.purchase, isSmsEnabled: true, isEmailEnabled: true },
  marketingAcceptance: marketingRecord(account),
  marketingConsentUseUserPersonalInfo: account.personalInfoUse && consentRecord(account.personalInfoUse),
  isPurchaseNotificationEnabled: account.alerts.purchase,
  isChattingNotificationEnabled: account.alerts.chatting,
  isKeywordNotificationEnabled: account.alerts.keyword,
  isCommunityNotificationEnabled: account.alerts.community,
});

const marketingRecord = ({ marketing: { notification, sms, email } }: Account) => ({
  isNotificationEnabled: notification.isGiven,
  notificationEnableUpdatedAt: notification.at,
  isSmsEnabled: sms.isGiven,
  smsEnableUpdatedAt: sms.at,
  isEmailEnabled: email.isGiven,
  emailEnableUpdatedAt: email.at,
});

/**
 * One stored date serves both answers: with consent it becomes `agreedAt`, after a refusal
 * `disAgreedAt`, and the other one stays undefined.
 */
const consentRecord = ({ isGiven, at }: Consent) => ({
  agreement: isGiven,
  agreedAt: isGiven ? at : undefined,
  disAgreedAt: isGiven ? undefined : at,
});
