import type { graphql } from "../pb";
type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
export interface Fields {
  userGetRequestedItems230228: { userGetRequestedItemsInput230228: Input<"UserGetRequestedItemsInput230228"> };
  userGetVeskLabAddress: {  };
  userCheckAvailableRequestedItemList: {  };
  userUpdateRequestedItemShipping: { userUpdateRequestedItemShippingInput: Input<"UserUpdateRequestedItemShippingInput"> };
  userRequestFirstSettlement: { requestedItemId: string };
  userAcceptFirstProposal: { requestedItemId: string };
  userGetReturnedRequestedItem: { userReturnedRequestedItemInput: Input<"UserReturnedRequestedItemInput"> };
  userExtendRequestedItem: { requestedItemId: string };
  userConfirmBuyout: { userConfirmBuyoutInput: Input<"UserConfirmBuyoutInput"> };
}
