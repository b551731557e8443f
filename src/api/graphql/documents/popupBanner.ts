import { graphql } from "../pd";

const POP_UP_BANNER_FIELDS = graphql(`
  fragment PopUpBannerFields on PopUpBanner {
    createdAt
    deepLink
    fromAt
    id
    imageUrl
    nameTag
    priority
    toAt
    updatedAt
  }
`);

export const USER_LIST_FRONT_POPUP_BANNERS = graphql(
  `
    query UserListFrontPopUpBanners {
      userListFrontPopUpBanners {
        backOffUntilAt
        banners { ...PopUpBannerFields }
        closeBtn
        hideBtn
        hideDurationMinutes
        isSmallBtn
      }
    }
  `,
  [POP_UP_BANNER_FIELDS],
);

/** @notUsedYet */
export const USER_LIST_BOTTOM_POPUP_BANNERS = graphql(
  `
    query UserListBottomPopUpBanners {
      userListBottomPopUpBanners {
        backOffUntilAt
        banners { ...PopUpBannerFields }
        closeBtn
        hideBtn
        hideDurationMinutes
      }
    }
  `,
  [POP_UP_BANNER_FIELDS],
);
