import { graphql } from "../pd";

/** The categories and brands for the filters. */
export const GET_SEARCH_FILTER = graphql(`
  query {
    userListCategories {
      id
      name
      nameTag
      parentId
      children { id name parentId }
    }
    userListDesigners {
      id
      name
      nameTag
      localizedName
      iconImages { url }
      isFollowed
    }
  }
`);

export const GET_MAIN_DESIGNERS = graphql(`
  query {
    userListMainDesigners {
      id
      name
      localizedName
      bannerImages { id imageType url }
      iconImages { id imageType url }
    }
  }
`);

export const USER_LIST_DESIGNERS = graphql(`
  query UserListDesigners {
    userListDesigners {
      id
      name
      nameTag
      localizedName
      bannerImages { id imageType url }
      iconImages { id imageType url }
    }
  }
`);

export const USER_SEARCH_DESIGNERS = graphql(`
  query Query {
    userListDesigners {
      id
      name
      nameTag
      localizedName
      isFollowed
      iconImages { url }
    }
  }
`);

export const USER_GET_DESIGNER = graphql(`
  query Query($userGetDesignerInput: UserGetDesignerInput!) {
    userGetDesigner(UserGetDesignerInput: $userGetDesignerInput) {
      bannerImage { urlW1XH1 }
      description
      isFollowed
      localizedName
      followCount
      name
      nameTag
      id
    }
  }
`);

export const USER_FOLLOW_DESIGNER = graphql(`
  mutation Mutation($followDesigner: UserFollowDesignerInput!) {
    userFollowDesigner(followDesigner: $followDesigner) { id followCount isFollowed name }
  }
`);

export const USER_UNFOLLOW_DESIGNER = graphql(`
  mutation UserUnfollowDesigner($unfollowDesigner: UserUnfollowDesignerInput!) {
    userUnfollowDesigner(unfollowDesigner: $unfollowDesigner) { id followCount isFollowed name }
  }
`);

export const USER_LIST_LINEUP_BY_DESIGNER_ID = graphql(`
  query Query($userListLineupsInput: UserListLineupsInput!) {
    userListLineupsByDesigners(UserListLineupsInput: $userListLineupsInput) {
      designerId
      id
      imageUrl
      name
      priority
      productIds
    }
  }
`);

/** @notUsedYet */
export const USER_SEARCH_CATEGORIES = graphql(`
  query Query($searchCategories: UserSearchCategoriesArgs!) {
    userSearchCategories(searchCategories: $searchCategories) {
      id
      imageUrl
      localizedName
      name
      nameTag
      designerNameForKorean
      designerName
      designerId
    }
  }
`);

export const USER_SEARCH_PRODUCTS = graphql(`
  query Query($searchProducts: SearchProductsArgs!) {
    userSearchProducts(searchProducts: $searchProducts) { name }
  }
`);

/** @notUsedYet */
export const GET_PRODUCT_LIST_ALL = graphql(`
  query UserGetProductListAll($listProductsArgs: UserListProductsArgs!) {
    userGetProductListAll(listProductsArgs: $listProductsArgs) { id name }
  }
`);

export const USER_LIST_TOP10_DESIGNERS = graphql(`
  query UserListTop10Designers {
    userListTop10Designers {
      iconImages { urlW1XH1 }
      id
      name
      localizedName
    }
  }
`);
