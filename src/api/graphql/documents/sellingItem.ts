/*
 * Defines the requests a seller's screens use to save, cancel, list and read items for sale, and
 * to ask about commission. Each document fixes the operation and the fields that come back, while
 * the caller supplies the variables when it runs one. Most selections come from shared fragments,
 * so a field added to a fragment reaches the documents that spread it, and their result types
 * change with it.
 */
import { graphql } from "../pd";
import { COMMON_ITEM_FIELDS, SELLER_DRAFT_ITEM_LIST_FIELDS, SELLER_ITEM_FIELDS } from "./fragments";

/** @notUsedYet */
export const SELLER_CREATE_SELLING_ITEM = graphql(
  `
    mutation SellerCreateSellingItem($createSellingItemArgs: UpsertSellingItemArgs!) {
      sellerCreateSellingItem(createSellingItemArgs: $createSellingItemArgs) {
        ...SellerItemFields
      }
    }
  `,
  [SELLER_ITEM_FIELDS],
);

/** Creates a new draft if there is no id. */
export const SELLER_UPDATE_SELLING_ITEM = graphql(
  `
    mutation SellerUpdateSellingItem($updateSellingItemArgs: UpsertSellingItemArgs!) {
      sellerUpdateSellingItem(updateSellingItemArgs: $updateSellingItemArgs) {
        ...SellerItemFields
      }
    }
  `,
  [SELLER_ITEM_FIELDS],
);

/**
 * Only the id comes back, so a screen that shows the item's status has to refetch or update it on
 * its own.
 */
export const SELLER_CANCEL_SELLING_ITEM = graphql(`
  mutation SellerCancelSellingItem($itemId: String!) {
    sellerCancelSellingItem(itemId: $itemId) { id }
  }
`);

/**
 * The same document object under a second name, so an edit to the selection above reaches the
 * users of both.
 */
export const CANCEL_SELLING_ITEM = SELLER_CANCEL_SELLING_ITEM;

/**
 * Unlike the cancel mutation, this returns the full seller fields, so the caller can replace its
 * copy of the item from the response.
 */
export const SOLD_EXTERNAL_SELLING_ITEM = graphql(
  `
    mutation SellerSoldExternalSellingItem($itemId: String!) {
      sellerSoldExternalSellingItem(itemId: $itemId) { ...SellerItemFields }
    }
  `,
  [SELLER_ITEM_FIELDS],
);

/**
 * Doesn't select nextToken, so a caller can't read a token for the next page from this answer.
 */
export const SELLER_LIST_SELLING_ITEMS = graphql(
  `
    query SellerListSellingItems($listSellingItemsArgs: ListSellingItemsArgs!) {
      sellerListSellingItems(listSellingItemsArgs: $listSellingItemsArgs) {
        count
        items { ...SellerItemFields }
      }
    }
  `,
  [SELLER_ITEM_FIELDS],
);

/**
 * Uses the operation name and root field of SELLER_LIST_SELLING_ITEMS with a different fragment.
 * Nothing in the text limits the result to drafts: the caller must ask for them through the
 * arguments.
 */
export const SELLER_LIST_SELLING_DRAFTS_ITEMS = graphql(
  `
    query SellerListSellingItems($listSellingItemsArgs: ListSellingItemsArgs!) {
      sellerListSellingItems(listSellingItemsArgs: $listSellingItemsArgs) {
        count
        items { ...SellerDraftItemListFields }
      }
    }
  `,
  [SELLER_DRAFT_ITEM_LIST_FIELDS],
);

/**
 * Selects nextToken besides the count, so a caller can go on to a further page. The operation has
 * no name, so code that picks operations by name can't match it.
 */
export const MY_SELLER_LIST_SELLING_ITEMS = graphql(
  `
    query ($listSellingItemsArgs: ListSellingItemsArgs!) {
      sellerListSellingItems(listSellingItemsArgs: $listSellingItemsArgs) {
        nextToken
        count
        items {
          ...CommonItemFields
          whenToGetIt
          whereToGetIt
          description
          extraImages { url id }
        }
      }
    }
  `,
  [COMMON_ITEM_FIELDS],
);

/** @notUsedYet */
export const SELLER_SEARCH_SELLING_ITEMS = graphql(
  `
    query Query($searchItemsArgs: SearchItemsArgs!) {
      sellerSearchSellingItems(searchItemsArgs: $searchItemsArgs) {
        count
        items {
          ...CommonItemFields
          description
          whenToGetIt
          whereToGetIt
          extraImages { id url }
        }
      }
    }
  `,
  [COMMON_ITEM_FIELDS],
);

/**
 * Goes through the userGetItem root field, yet selects the seller's set of fields.
 */
export const SELLER_GET_SELLING_ITEM = graphql(
  `
    query UserGetItem($itemId: String!) {
      userGetItem(itemId: $itemId) { ...SellerItemFields }
    }
  `,
  [SELLER_ITEM_FIELDS],
);

/**
 * Shared by the commission queries so that their results have one shape. It holds the plain rate
 * and the discounted rate side by side.
 */
const ITEM_COMMISSION_FIELDS = graphql(`
  fragment ItemCommissionFields on ItemCommissionResult {
    commissionAmount
    commissionRate
    discountCommissionAmount
    discountCommissionDescription
    discountCommissionRate
    discountCommissionTitle
    discountedCommissionRate
    isFirstSellBenefitTarget
    itemPriceAmount
    toAt
    willBeSettlementAmount
  }
`);

export const USER_GET_ITEM_COMMISSION_RESULT_WITHOUT_FIRST_SELLER = graphql(
  `
    query UserGetItemCommissionResultWithOutFirstSeller(
      $sellerWillBeItemCommissionInput: SellerWillBeItemCommissionInput!
    ) {
      userGetItemCommissionResultWithOutFirstSeller(
        sellerWillBeItemCommissionInput: $sellerWillBeItemCommissionInput
      ) {
        ...ItemCommissionFields
      }
    }
  `,
  [ITEM_COMMISSION_FIELDS],
);

/** @notUsedYet */
export const USER_GET_ITEM_COMMISSION_RESULT = graphql(
  `
    query Query($sellerWillBeItemCommissionInput: SellerWillBeItemCommissionInput!) {
      userGetItemCommissionResult(sellerWillBeItemCommissionInput: $sellerWillBeItemCommissionInput) {
        ...ItemCommissionFields
      }
    }
  `,
  [ITEM_COMMISSION_FIELDS],
);

/** @notUsedYet */
export const USER_GET_ITEM_COMMISSION_RATE = graphql(`
  query Query($sellerWillBeItemCommissionInput: SellerWillBeItemCommissionInput!) {
    userGetItemCommissionResult(sellerWillBeItemCommissionInput: $sellerWillBeItemCommissionInput) {
      commissionRate
    }
  }
`);

/**
 * The root field returns a plain value, so it takes no selection in braces.
 */
export const IS_FIRST_SELL_BENEFIT = graphql(`
  query Query($itemId: String!) {
    isFirstSellBenefitTarget(itemId: $itemId)
  }
`);
