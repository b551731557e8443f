import { graphql } from "../pc";

/** Belongs to the community service. Send it with `serviceName` "pc". */
export const GET_BUYER_REVIEW_POST = graphql(`
  query GetBuyerReviewPost($userListPostArgs: PcCheckUserPostBuyerReviewArgs!) {
    getBuyerReviewPost(userListPostArgs: $userListPostArgs) { id status }
  }
`);
