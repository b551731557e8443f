import { graphql } from "../pd";
import { SELLER_DRAFT_ITEM_FIELDS } from "./fragments";

export const SELLER_GET_SELLING_ITEM_UPLOAD = graphql(
  `
    query UserGetItem($itemId: String!) {
      userGetItem(itemId: $itemId) { ...SellerDraftItemFields }
    }
  `,
  [SELLER_DRAFT_ITEM_FIELDS],
);

export const ITEM_CATEGORY_INPUT_HELP = graphql(`
  query Query($itemCategoryInputHelpArgs: ItemCategoryInputHelpArgs!) {
    itemCategoryInputHelp(itemCategoryInputHelpArgs: $itemCategoryInputHelpArgs) { description isRequired }
  }
`);

export const USER_CATEGORIES_WITHOUT_CUSTOM_CATEGORIES_UPLOAD = graphql(`
  query Query {
    userCategoriesWithoutCustomCategories { id localizedName name nameTag type }
  }
`);

export const USER_LIST_LINEUPS_BY_DESIGNER_AND_CATEGORY = graphql(`
  query Query($userListLineupsByDesignerAndCategoryInput: UserListLineupsByDesignerAndCategoryInput!) {
    userListLineupsByDesignerAndCategory(
      userListLineupsByDesignerAndCategoryInput: $userListLineupsByDesignerAndCategoryInput
    ) {
      id
      name
      productCount
    }
  }
`);

export const USER_LIST_PRODUCTS_BY_LINEUP_ID_UPLOAD = graphql(`
  query Query($userListProductsByLineupArgs: UserListProductsByLineupArgs!) {
    userListProductsByLineupId(userListProductsByLineupArgs: $userListProductsByLineupArgs) {
      id
      name
      designers { id name nameTag }
      categories { id name nameTag }
    }
  }
`);

export const SELLER_UPDATE_SELLING_ITEM_UPLOAD = graphql(`
  mutation Mutation($updateSellingItemArgs: UpsertSellingItemArgs!) {
    sellerUpdateSellingItem(updateSellingItemArgs: $updateSellingItemArgs) { id }
  }
`);

/** The misspelt name of the input is the server's. */
export const SELLER_UPSERT_ITEM_COMMISSION_UPLOAD = graphql(`
  mutation Mutation($selleUpsertItemCommissionInput: SellerUpsertItemCommissionInput!) {
    sellerUpsertItemCommission(selleUpsertItemCommissionInput: $selleUpsertItemCommissionInput) {
      willBeSettlementAmount
    }
  }
`);

export const SELLER_REQUEST_ITEM_REVIEW_UPLOAD = graphql(`
  mutation Mutation($itemId: String!) {
    sellerRequestItemReview(itemId: $itemId) { id }
  }
`);

export const USER_DELETE_UPLOAD_IMAGE = graphql(`
  mutation Mutation($hideImageInput: UserHideImageInput!) {
    userHideImage(hideImageInput: $hideImageInput) { id clientId url }
  }
`);
