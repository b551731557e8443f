import { graphql } from "../pd";

export const USER_LIST_MYPAGE_BANNER_202211 = graphql(`
  query Query {
    userListMyPageBanners202211 {
      backOffUntilAt
      banners { deepLink fromAt id imageUrl toAt }
    }
  }
`);

export const USER_GET_PAYABLE_POINT_AMOUNT_FOR_PAY = graphql(`
  query Query {
    userGetPayablePointAmount { payableAmount }
  }
`);

export const USER_LIST_PENALTIES_IN_PENDING_STATUS = graphql(`
  query Query {
    userListPenaltiesInPendingStatus { id amount penaltyReason executedAt }
  }
`);
