import { graphql } from "../pc";

/** Answered by the community service: send it with `serviceName` "pc". */
export const GET_BUYER_REVIEW_POST = graphql(`
  query GetBuyerReviewPost($userListPostArgs: PcCheckUserPostBuyerReviewArgs!) {
    getBuyerReviewPost(userListPostArgs: $userListPostArgs) { id status }
  }
`);
