/*
 * Defines the requests for viewing a seller, following or unfollowing one, and reading or changing
 * ban state. Nothing is sent from here: each constant is a typed document that a caller hands to
 * its client along with the variables. The ban queries spread one shared fragment, so they return
 * the same three flags.
 */
import { graphql } from "../pd";

export const GET_SELLER = graphql(`
  query UserGetUserByUserId($getUserIdByUserId: UserGetUserByIdArgs!) {
    userGetUserByUserId(getUserIdByUserId: $getUserIdByUserId) {
      profileImageUrl
      id
      nickname
      sellerLevel
      status
    }
  }
`);

/**
 * Asks the same root field as GET_SELLER with the same variable, but selects the follow flag
 * alone.
 */
export const USER_CHECK_FOLLOWED_SELLER = graphql(`
  query Query($getUserIdByUserId: UserGetUserByIdArgs!) {
    userGetUserByUserId(getUserIdByUserId: $getUserIdByUserId) { isFollowedSeller }
  }
`);

export const USER_FOLLOW_SELLER = graphql(`
  mutation Mutation($followSeller: UserFollowSellerInput!) {
    userFollowSeller(followSeller: $followSeller) { isFollowedSeller }
  }
`);

/**
 * Takes the same variable name and input type as the follow mutation, so one variables object fits
 * both.
 */
export const USER_UNFOLLOW_SELLER = graphql(`
  mutation Mutation($followSeller: UserFollowSellerInput!) {
    userUnfollowSeller(followSeller: $followSeller) { isFollowedSeller }
  }
`);

/**
 * Both ban queries must list this in their fragment array, because the spread in their text
 * doesn't carry the definition with it.
 */
const BAN_FIELDS = graphql(`
  fragment BanFields on UserBanState {
    isAvailableUserBan
    isTargetBannedUser
    isUserBannedTarget
  }
`);

export const CHECK_BANNED_USER = graphql(
  `
    query CheckBannedUser($checkBannedUserInput: CheckBannedUserInput!) {
      checkBannedUser(checkBannedUserInput: $checkBannedUserInput) { ...BanFields }
    }
  `,
  [BAN_FIELDS],
);

/** @notUsedYet */
export const CHECK_SELLER_BAN_STATE = graphql(
  `
    query UserGetUserByUserId($getUserIdByUserId: UserGetUserByIdArgs!) {
      userGetUserByUserId(getUserIdByUserId: $getUserIdByUserId) {
        checkBannedUser { ...BanFields }
      }
    }
  `,
  [BAN_FIELDS],
);

/** @notUsedYet */
export const BAN_USER = graphql(`
  mutation Mutation($banUserInput: UserBanUserInput!) {
    userBanUser(banUserInput: $banUserInput) { id }
  }
`);

/** @notUsedYet */
export const BAN_USER_SELLER_PAGE = graphql(`
  mutation Mutation($userBlameInput: UserBlameInput!) {
    banUser(userBlameInput: $userBlameInput)
  }
`);

/** @notUsedYet */
export const UNBAN_USER = graphql(`
  mutation UserUnbanUser($unbanUserInput: UserUnbanUserInput!) {
    userUnbanUser(unbanUserInput: $unbanUserInput) { id }
  }
`);
