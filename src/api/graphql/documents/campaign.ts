import { graphql } from "../pd";
import { COMMON_ITEM_FIELDS, SELLER_FIELDS } from "./fragments";

export const GET_CAMPAIGN_ITEMS = graphql(
  `
    query UserListItemsInCampaign($listItemsInCampaign: UserListItemsInCampaignArgs!) {
      userListItemsInCampaign(listItemsInCampaign: $listItemsInCampaign) {
        ...CommonItemFields
        ...SellerFields
      }
    }
  `,
  [COMMON_ITEM_FIELDS, SELLER_FIELDS],
);

/** @notUsedYet */
export const USER_GET_SHOCKDROP_ITEMS = graphql(`
  query ShockDropItems($getShockDropCampaign: UserGetShockDropCampaignArgs!) {
    userGetShockDropCampaign(getShockDropCampaign: $getShockDropCampaign) {
      shockDropItems {
        createdAt
        id
        updatedAt
        startAt
        endAt
        item {
          id
          name
          price
          originPrice
          isShockDropItem
          viewCount
          images { url urlW1XH1 }
          condition
          createdAt
          status
          product {
            id
            designers { name nameTag }
          }
          thumbnailImage { url urlW1XH1 }
          seller { id nickname sellerLevel profileImageUrl }
        }
        isParticipatable
        foretellAt
      }
      updatedAt
      startAt
      nameTag
      id
      createdAt
      isActive
    }
  }
`);

/** @notUsedYet */
export const USER_LIST_MAIN_BANNERS = graphql(`
  query Query {
    userListMainBanners {
      createdAt
      deepLink
      fromAt
      id
      imageUrl
      toAt
      priority
      nameTag
      updatedAt
    }
  }
`);

/** @notUsedYet */
export const GET_MAIN_SHORTCUT = graphql(`
  query UserListShortCuts($listShortCutsArgs: UserListShortCutsArgs!) {
    userListShortCuts(listShortCutsArgs: $listShortCutsArgs) {
      createdAt
      deepLink
      id
      imageUrl
      name
      updatedAt
      nameTag
    }
  }
`);
