import { follow, unfollow } from "../world/follows";
import type { Operations } from "./context";
import type { Input } from "./input";
import { categoryRecord, designerRecord, lineupRecord, productRecord } from "./records/catalogue";
import { imageRecord } from "./records/images";

const contains = (text: string, typed: string) =>
  text.toLowerCase().replaceAll(" ", "").includes(typed.toLowerCase().replaceAll(" ", ""));

export const catalogueOperations: Operations = {
  userListDesigners: (_args, context) =>
    context.world.designers.all.map((designer) => designerRecord(designer, context)),
  userListMainDesigners: (_args, context) =>
    context.world.designers.all.filter(({ isMain }) => isMain).map((designer) => designerRecord(designer, context)),

  /** The brand page asks once with an empty id before it knows its brand. */
  userGetDesigner({ UserGetDesignerInput }: { UserGetDesignerInput: Input<"UserGetDesignerInput"> }, context) {
    const designer = context.world.designers.get(UserGetDesignerInput.designerId);
    return designer && designerRecord(designer, context);
  },

  userFollowDesigner({ followDesigner }: { followDesigner: Input<"UserFollowDesignerInput"> }, context) {
    const designer = context.world.designers.need(followDesigner.designerId);
    return designerRecord(follow(context.user.followedDesignerIds, designer), context);
  },

  userUnfollowDesigner({ unfollowDesigner }: { unfollowDesigner: Input<"UserUnfollowDesignerInput"> }, context) {
    const designer = context.world.designers.need(unfollowDesigner.designerId);
    return designerRecord(unfollow(context.user.followedDesignerIds, designer), context);
  },

  userListLineupsByDesigners(
    { UserListLineupsInput: wanted }: { UserListLineupsInput: Input<"UserListLineupsInput"> },
    { world },
  ) {
    return world.lineups.all
      .filter(({ designerId }) => wanted.designerIds.includes(designerId))
      .filter(
        ({ categoryIds }) => !wanted.categoryIds.length || categoryIds.some((id) => wanted.categoryIds.includes(id)),
      )
      .map((lineup) => lineupRecord(lineup, world));
  },

  userListCategories: (_args, { world }) => world.categories.all.map((category) => categoryRecord(category, world)),

  /** Categories, and the main brands' share of each. */
  userSearchCategories({ searchCategories }: { searchCategories: Input<"UserSearchCategoriesArgs"> }, { world }) {
    const categories = world.categories.all.filter(({ name }) => contains(name, searchCategories.query));
    const houses = world.designers.all.filter(({ isMain }) => isMain);
    return categories.flatMap((category) => [
      { ...category, localizedName: category.name },
      ...houses.map((designer) => ({
        ...category,
        localizedName: category.name,
        imageUrl: imageRecord(world, designer.icon).url,
        designerId: designer.id,
        designerName: designer.name,
        designerNameForKorean: designer.localizedName,
      })),
    ]);
  },

  userSearchProducts: ({ searchProducts }: { searchProducts: Input<"SearchProductsArgs"> }, context) =>
    context.world.products.all
      .filter(({ name }) => contains(name, searchProducts.query))
      .map((product) => productRecord(product, context)),

  userGetProductListAll: ({ listProductsArgs }: { listProductsArgs: Input<"UserListProductsArgs"> }, context) =>
    context.world.products.all
      .filter(({ designerId }) => !listProductsArgs.designerId || designerId === listProductsArgs.designerId)
      .map((product) => productRecord(product, context)),
};
