import type { ResultOf } from "gql.tada";
import { graphql } from "../pd";

export const USER_LIST_LUCKYDRAW_CAMPAIGNS = graphql(`
  query Query($listLuckyDrawCampaigns: UserListLuckyDrawCampaignsArgs!) {
    userListLuckyDrawCampaigns(listLuckyDrawCampaigns: $listLuckyDrawCampaigns) {
      id
      mainBannerImageUrl
      calendarImageUrl
      isActive
      startAt
      endAt
      announcementAt
      type
      numberOfWinner
      isParticipatable
      participatedAt
      title
      targetDescription
    }
  }
`);

export type ListedLuckyDraw = NonNullable<
  ResultOf<typeof USER_LIST_LUCKYDRAW_CAMPAIGNS>["userListLuckyDrawCampaigns"]
>[number];

export const CHECK_ACTIVATED_LUCKYDRAW_CAMPAIGN_LIST = graphql(`
  query Query($listLuckyDrawCampaigns: UserListLuckyDrawCampaignsArgs!) {
    userListLuckyDrawCampaigns(listLuckyDrawCampaigns: $listLuckyDrawCampaigns) { isActive id }
  }
`);

export const USER_LIST_LUCKYDRAW_WINNER_LIST = graphql(`
  query UserListLuckyDrawCampaigns($listLuckyDrawCampaigns: UserListLuckyDrawCampaignsArgs!) {
    userListLuckyDrawCampaigns(listLuckyDrawCampaigns: $listLuckyDrawCampaigns) {
      id
      winners { groupName rewardName userName userNickname }
    }
  }
`);

export const USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD = graphql(`
  query UserGetLuckyDrawCampaign($getLuckyDrawCampaign: UserGetLuckyDrawCampaignArgs!) {
    userGetLuckyDrawCampaign(getLuckyDrawCampaign: $getLuckyDrawCampaign) {
      announcementAt
      calendarImageUrl
      createdAt
      endAt
      id
      isActive
      isParticipatable
      isParticipated
      keywordNotificationKeywords { imageUrl keyword productIds }
      mainBannerImageUrl
      numberOfWinner
      participatedAt
      shareUrl
      snsShareImageUrl
      startAt
      targetDescription
      howToParticipate
      title
      type
      updatedAt
    }
  }
`);

export type LuckyDrawCampaign = NonNullable<
  ResultOf<typeof USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD>["userGetLuckyDrawCampaign"]
>;

/** @notUsedYet */
export const USER_GET_LUCKYGRAW_CAMPAIGN = graphql(`
  query UserGetLuckyDrawCampaign($getLuckyDrawCampaign: UserGetLuckyDrawCampaignArgs!) {
    userGetLuckyDrawCampaign(getLuckyDrawCampaign: $getLuckyDrawCampaign) {
      announcementAt
      createdAt
      endAt
      id
      isParticipated
      numberOfWinner
      shareUrl
      startAt
      targetDescription
      title
      updatedAt
    }
  }
`);

export const USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN = graphql(`
  mutation UserParticipateLuckyDrawCampaign($participateLuckyDrawCampaign: UserParticipateLuckyDrawCampaignInput!) {
    userParticipateLuckyDrawCampaign(participateLuckyDrawCampaign: $participateLuckyDrawCampaign) {
      createdAt
      id
      updatedAt
      luckyDrawCampaign {
        announcementAt
        createdAt
        endAt
        id
        isParticipated
        numberOfWinner
        shareUrl
        startAt
        targetDescription
        title
        updatedAt
      }
    }
  }
`);

export const USER_PARTICIPATED_INVITATION_CAMPAIGN = graphql(`
  mutation UserParticipateInvitationCampaign($participateInvitationCampaign: UserParticipateInvitationCampaignInput!) {
    userParticipateInvitationCampaign(participateInvitationCampaign: $participateInvitationCampaign) {
      createdAt
      id
      type
      updatedAt
    }
  }
`);

export const IS_PARTICIPATED = graphql(`
  query Query {
    isParticipated
  }
`);

export const USER_PARTICIPATE_BRAND_FOLLOW_CAMPAIGN = graphql(`
  mutation UserParticipateBrandFollowCampaign(
    $userParticipateBrandFollowCampaignInput: UserParticipateBrandFollowCampaignInput!
  ) {
    userParticipateBrandFollowCampaign(
      userParticipateBrandFollowCampaignInput: $userParticipateBrandFollowCampaignInput
    ) {
      id
      createdAt
      updatedAt
    }
  }
`);

export const USER_GET_BRAND_FOLLOW_CAMPAIGN_VESKPOINT_AMOUNT = graphql(`
  query userGetBrandFollowCampaignVeskPointAmount {
    userGetBrandFollowCampaignVeskPointAmount
  }
`);

export const USER_NEED_TO_BRAND_FOLLOW_CAMPAIGN = graphql(`
  query userNeedToBrandFollowCampaign {
    userNeedToBrandFollowCampaign
  }
`);

export const USER_GET_PAYABLE_POINT_AMOUNT = graphql(`
  query Query {
    userGetPayablePointAmount { expectedExpirationAmountIn30Days payableAmount }
  }
`);

export const USER_LIST_VESKPOINT_TXS = graphql(`
  query Query {
    userListVeskPointTxs { amount body createdAt expireAmount expireAt title }
  }
`);
