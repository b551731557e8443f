import { graphql } from "../pb";

export const RETURN_REQUEST_ITEM = graphql(`
  mutation UserGetReturnedRequestedItem($userReturnedRequestedItemInput: UserReturnedRequestedItemInput!) {
    userGetReturnedRequestedItem(userReturnedRequestedItemInput: $userReturnedRequestedItemInput) {
      id
    }
  }
`);

/** Whether the company has items of the user, or there is an open consultation about one. */
export const PB_USER_CHECK_AVAILABLE_REQUESTED_ITEM_LIST = graphql(`
  query Query {
    userCheckAvailableRequestedItemList
  }
`);
