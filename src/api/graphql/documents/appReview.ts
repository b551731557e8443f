import { graphql } from "../pd";

const APP_REVIEW_REQUEST_FIELDS = graphql(`
  fragment AppReviewRequestFields on AppReviewRequestEntity {
    createdAt
    id
    remindedAt
    responseContent
    responseType
    updatedAt
    userId
  }
`);

export const BUYER_CHECK_APP_REVIEW = graphql(
  `
    query Query($buyerGetAppReviewRequestInput: BuyerGetAppREviewRequestInput!) {
      buyerGetAppReviewRequest(buyerGetAppReviewRequestInput: $buyerGetAppReviewRequestInput) {
        ...AppReviewRequestFields
      }
    }
  `,
  [APP_REVIEW_REQUEST_FIELDS],
);

export const SELLER_CHECK_APP_REVIEW = graphql(
  `
    query Query {
      sellerGetAppReviewRequest { ...AppReviewRequestFields }
    }
  `,
  [APP_REVIEW_REQUEST_FIELDS],
);

export const SELLER_UPDATE_APP_REVIEW = graphql(
  `
    mutation Mutation($updateAppReviewRequest: UserUpdateAppReviewRequestInput!) {
      userUpdateAppReviewRequest(updateAppReviewRequest: $updateAppReviewRequest) { ...AppReviewRequestFields }
    }
  `,
  [APP_REVIEW_REQUEST_FIELDS],
);
