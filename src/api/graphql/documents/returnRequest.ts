import { graphql } from "../pb";

export const RETURN_REQUEST_ITEM = graphql(`
  mutation UserGetReturnedRequestedItem($userReturnedRequestedItemInput: UserReturnedRequestedItemInput!) {
    userGetReturnedRequestedItem(userReturnedRequestedItemInput: $userReturnedRequestedItemInput) {
      id
    }
  }
`);

/** Whether the person has goods with the shop, or a consultation about some. */
export const PB_USER_CHECK_AVAILABLE_REQUESTED_ITEM_LIST = graphql(`
  query Query {
    userCheckAvailableRequestedItemList
  }
`);
