import { graphql } from "../pb";

export const RETURN_REQUEST_ITEM = graphql(`
  mutation UserGetReturnedRequestedItem($userReturnedRequestedItemInput: UserReturnedRequestedItemInput!) {
    userGetReturnedRequestedItem(userReturnedRequestedItemInput: $userReturnedRequestedItemInput) {
      id
    }
  }
`);
