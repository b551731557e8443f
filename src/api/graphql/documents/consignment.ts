import { graphql } from "../pb";

/** The fields that the server also returns after a change. */
const CHANGED_REQUEST_FIELDS = graphql(`
  fragment ChangedRequestFields on PbRequestedItemEntity {
    id status canceledReason productName condition
    designer { logo name }
    confirmCost { amount }
    firstProposalCost { amount currencyType }
    firstSettlementCost { amount }
    restSettlementCost { amount }
    item {
      id name description condition price status createdAt
      designers { logo name }
      images { url }
      product { id name designers { logo name nameForEnglish } }
      thumbnailImage { id imageType url urlW1XH1 createdAt updatedAt }
    }
    pickUpAddress { id name status createdAt address { jibunAddress postalCode detail phoneNumber roadAddress } }
    deliveries {
      requestedItemId type status company invoiceNumber willArrivedAt didiRerudCanceledReason veskMileCanceledReason
    }
    createdAt firstProposalGuideAt firstProposalAcceptedAt invoiceNumberRegistedAt confirmCostGuideAt
    firstSettlementConcludedAt uploadedAt salesPeriodExpiredAt reAcceptedAt
    restSettlementRequestedAt restSettlementConcludedAt
  }
`);

export const REQUESTED_ITEM_FIELDS = graphql(
  `
    fragment RequestedItemFields on PbRequestedItemEntity {
      ...ChangedRequestFields
      canceledExpiredReason inspectionId
      inspection { inspectionReport { type condition reportEtc { content } } }
      proposalTypes buyoutStatus commissionPercentage
      buyoutCost { amount }
    }
  `,
  [CHANGED_REQUEST_FIELDS],
);

export const GET_DIDIRERUD_LIST = graphql(
  `
    query UserGetRequestedItems230228($userGetRequestedItemsInput230228: UserGetRequestedItemsInput230228!) {
      userGetRequestedItems230228(userGetRequestedItemsInput230228: $userGetRequestedItemsInput230228) {
        isLimit
        lastAt
        requestedItems { ...RequestedItemFields }
      }
    }
  `,
  [REQUESTED_ITEM_FIELDS],
);

export const UPDATE_REQUESTED_ITEM_SHIPPING = graphql(
  `
    mutation UserUpdateRequestedItemShipping($userUpdateRequestedItemShippingInput: UserUpdateRequestedItemShippingInput!) {
      userUpdateRequestedItemShipping(userUpdateRequestedItemShippingInput: $userUpdateRequestedItemShippingInput) {
        ...ChangedRequestFields
      }
    }
  `,
  [CHANGED_REQUEST_FIELDS],
);

/** Accepts the offer to sell the item on consignment. */
export const REQUEST_FIRST_SETTLEMENT = graphql(
  `
    mutation UserRequestFirstSettlement($requestedItemId: String!) {
      userRequestFirstSettlement(requestedItemId: $requestedItemId) { ...ChangedRequestFields }
    }
  `,
  [CHANGED_REQUEST_FIELDS],
);

export const ACCEPT_FIRST_PROPOSAL_AT = graphql(
  `
    mutation UserAcceptFirstProposal($requestedItemId: String!) {
      userAcceptFirstProposal(requestedItemId: $requestedItemId) { ...ChangedRequestFields }
    }
  `,
  [CHANGED_REQUEST_FIELDS],
);

export const REQUEST_SALES_EXTENSION = graphql(`
  mutation UserExtendRequestedItem($requestedItemId: String!) {
    userExtendRequestedItem(requestedItemId: $requestedItemId) { id status }
  }
`);

export const CONFIRM_BUYOUT = graphql(`
  mutation Mutation($userConfirmBuyoutInput: UserConfirmBuyoutInput!) {
    userConfirmBuyout(userConfirmBuyoutInput: $userConfirmBuyoutInput) { id status }
  }
`);

export const GET_VESK_LAB_ADDRESS = graphql(`
  query Query {
    userGetVeskLabAddress { address { detail jibunAddress phoneNumber postalCode roadAddress } }
  }
`);
