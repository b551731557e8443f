import { graphql } from "../pd";
import { USER_PROFILE_IMAGE_FIELDS } from "./fragments";

/** The client renews the stored token from the answer to an operation of exactly this name. */
export const USER_GET_USER = graphql(
  `
    query UserGetUser {
      userGetSupportMinVersion
      userIsCompanyMember
      userAbTest {
        isSixTab
        isTargetUser
      }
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
        shippingAddresses {
          address {
            coordinates {
              lat
              lng
            }
            detail
            englishAddress
            jibunAddress
            phoneNumber
            postalCode
            roadAddress
          }
          createdAt
          id
          isDefault
          name
          status
          updatedAt
        }
        informativeAcceptance {
          isNotificationEnabled
          isSmsEnabled
          isEmailEnabled
        }
        marketingAcceptance {
          isNotificationEnabled
          isSmsEnabled
          isEmailEnabled
        }
        isCertified
        sellerLevel
        isPurchaseNotificationEnabled
        isChattingNotificationEnabled
        isKeywordNotificationEnabled
        isCommunityNotificationEnabled
        profileImage {
          ...UserProfileImageFields
        }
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
  [USER_PROFILE_IMAGE_FIELDS],
);
