/*
 * Defines the requests for the current user's own data: the large start-up query, smaller reads of
 * the same user, the cheater check, and changes to the nickname and cafe id. The reads take no
 * user id, so the server has to work out the user from the request itself. The documents differ
 * mainly in how much they select, and the operation name matters as well, since the client looks
 * for one of them by name.
 */
import { graphql } from "../pd";
import { ACCEPTANCE_FIELDS, SAVED_ADDRESS_FIELDS, USER_PROFILE_IMAGE_FIELDS } from "./fragments";

/** Keep the operation's name, because the client reads the renewed token only from its response. */
export const USER_GET_USER = graphql(
  `
    query UserGetUser {
      userGetSupportMinVersion
      userIsCompanyMember
      userAbTest { isSixTab isTargetUser }
      userGetUser {
        brandPayCustomerKey
        inviteCode
        userAgreedBrandPayTermsAt
        appPushId
        id
        name
        userCertificationType
        phoneNumber
        isRequireFirebaseCloudMessagingId
        nickname
        status
        createdAt
        updatedAt
        sendbirdId
        sendbirdAccessToken
        bannedUserIds
        oradelNaverCafeId
        shippingAddresses { ...SavedAddressFields }
        informativeAcceptance { ...AcceptanceFields }
        marketingAcceptance { ...AcceptanceFields }
        isCertified
        sellerLevel
        isPurchaseNotificationEnabled
        isChattingNotificationEnabled
        isKeywordNotificationEnabled
        isCommunityNotificationEnabled
        profileImage { ...UserProfileImageFields }
        profileImageUrl
      }
      userGetSellerCertification {
        isCheaterChecked
        isBrandPayBankRegistered
        isBrandPayCardRegistered
        isAddressRegistered
        status
      }
    }
  `,
  [SAVED_ADDRESS_FIELDS, ACCEPTANCE_FIELDS, USER_PROFILE_IMAGE_FIELDS],
);

/**
 * Has no operation name, so it doesn't count as the UserGetUser operation from which the client
 * reads a renewed token. It also selects isForeigner and lastNicknameUpdatedAt, which the large
 * query leaves out.
 */
export const USER_GET_MY_INFO = graphql(
  `
    query {
      userGetUser {
        id
        nickname
        isCertified
        sellerLevel
        isForeigner
        lastNicknameUpdatedAt
        phoneNumber
        oradelNaverCafeId
        profileImage { ...UserProfileImageFields }
        brandPayCustomerKey
      }
    }
  `,
  [USER_PROFILE_IMAGE_FIELDS],
);

/**
 * Selects just the id, which is enough to learn whether the server still resolves a user for this
 * request. Its operation name is Query, so the client doesn't take a renewed token from it.
 */
export const USER_DOUBLE_CHECK_USER = graphql(`
  query Query {
    userGetUser { id }
  }
`);

/** @notUsedYet */
export const USER_AB_TEST = graphql(`
  query {
    userAbTest { isSixTab isTargetUser }
  }
`);

/** @notUsedYet */
export const USER_CHECK_VALID_EMAIL = graphql(`
  query UserCheckValidEmail($email: String!) {
    userCheckValidEmail(email: $email)
  }
`);

/** @notUsedYet */
export const USER_CHECK_VALID_PASSWORD = graphql(`
  query UserCheckValidPassword($password: String!) {
    userCheckValidPassword(password: $password)
  }
`);

/** @notUsedYet */
export const USER_CHECK_CHEATER_URL = graphql(`
  query Query($checkCheaterUrl: UserCheckCheaterUrlArgs!) {
    userCheckCheaterUrl(checkCheaterUrl: $checkCheaterUrl)
  }
`);

/**
 * A mutation without variables, so the caller can't choose whom it checks. It returns the details
 * behind the flags, such as rejectReason and the list entries with checkedBy and lastCheckedAt,
 * which the certification part of the large user query doesn't select.
 */
export const USER_CHECK_CHEATER = graphql(`
  mutation UserCheckCheater {
    userCheckCheater {
      brandPayBankRegisteredAt
      brandPayCardRegisteredAt
      cheaterCheck { checkedBy isCheater lastCheckedAt url }
      createdAt
      id
      isBrandPayBankRegistered
      isBrandPayCardRegistered
      isCheaterChecked
      isAddressRegistered
      rejectReason
      status
      updatedAt
    }
  }
`);

/**
 * The argument name starts with a capital U while the variable starts with a small one. Argument
 * names are case-sensitive in GraphQL, so making the two alike would break the request.
 */
export const USER_UPDATE_NICKNAME = graphql(`
  mutation UserUpdateNickname($userUpdateNicknameInput: UserUpdateNicknameInput!) {
    userUpdateNickname(UserUpdateNicknameInput: $userUpdateNicknameInput) { id }
  }
`);

/**
 * Returns a plain value and not the user, so a cached user keeps its former cafe id until it is
 * updated or fetched again.
 */
export const USER_INSERT_ORADEL_NAVER_CAFE_ID = graphql(`
  mutation UserInsertOradelNaverCafeId($oradelNaverCafeId: String!) {
    userInsertOradelNaverCafeId(oradelNaverCafeId: $oradelNaverCafeId)
  }
`);

/**
 * Sends the same root field and variable as the document above under another operation name.
 */
export const USER_UPDATE_ORADEL_CAFE_ID = graphql(`
  mutation UserUpdateNicknameAndOradelCafeId($oradelNaverCafeId: String!) {
    userInsertOradelNaverCafeId(oradelNaverCafeId: $oradelNaverCafeId)
  }
`);

/**
 * GraphQL runs the top-level fields of a mutation one after the other, so the nickname is handled
 * before the cafe id. Nothing in the document ties them into one transaction, so check the result
 * of both.
 */
export const USER_UPDATE_NICKNAME_AND_ORADEL_CAFE_ID = graphql(`
  mutation UserUpdateNicknameAndOradelCafeId(
    $userUpdateNicknameInput: UserUpdateNicknameInput!
    $oradelNaverCafeId: String!
  ) {
    userUpdateNickname(UserUpdateNicknameInput: $userUpdateNicknameInput) { id }
    userInsertOradelNaverCafeId(oradelNaverCafeId: $oradelNaverCafeId)
  }
`);

/** @notUsedYet */
export const USER_LIST_IAP_AUTO_RENEW_ITEMS = graphql(`
  query UserListIapAutoRenewItems($listIapAutoRenewItems: UserListIapAutoRenewItemsArgs!) {
    userListIapAutoRenewItems(listIapAutoRenewItems: $listIapAutoRenewItems) {
      code
      createdAt
      description
      durationType
      durationValue
      name
      updatedAt
    }
  }
`);

/** @notUsedYet */
export const USER_TX_LIST_IAP_AUTO_RENEW_ITEMS = graphql(`
  query IapAutoRenewItem {
    userListIapAutoRenews {
      id
      isActive
      startAt
      txs { updatedAt startAt id endAt createdAt }
      updatedAt
      endAt
      createdAt
      iapAutoRenewItem { code createdAt description durationType durationValue name updatedAt }
    }
  }
`);

/** @notUsedYet */
export const PS_TEST = graphql(`
  query Query {
    getTestString
  }
`);
