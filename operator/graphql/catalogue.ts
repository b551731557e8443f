/*
 * Answers queries about brands, lineups, categories, products and colors, and lets a user follow a
 * brand. Most resolvers filter a list held by the world and turn the matches into records, without
 * changing anything. Following and unfollowing are the exceptions, as they pass on the user's list
 * of followed brands to be changed. Text searches share one loose comparison, and the rankings are
 * computed anew for each request.
 */
import { hourInKorea } from "../world/durations";
import { follow, unfollow } from "../world/follows";
import type { Operations } from "./context";
import { categoryRecord, designerRecord, lineupRecord, productRecord } from "./records/catalogue";
import { COLORS, colorRecord } from "./records/colors";
import { imageRecord } from "./records/images";

/**
 * Ignores case and spaces on both sides, so "tote b" is found in "ToteBag". An empty query, or one
 * of spaces only, matches every text.
 */
const contains = (text: string, query: string) =>
  text.toLowerCase().replaceAll(" ", "").includes(query.toLowerCase().replaceAll(" ", ""));

/** Sample changes of a product's rank within the hour. */
const RANK_CHANGES = [
  { productPositionType: "MAINTENANCE", productPositionChangeValue: "0" },
  { productPositionType: "UP", productPositionChangeValue: "2" },
  { productPositionType: "DOWN", productPositionChangeValue: "1" },
  { productPositionType: "NEW", productPositionChangeValue: "0" },
];

/**
 * Korean 12-hour format, where the remainder 0 has to be shown as 12: hour 0 gives "오전 12시", 12
 * gives "오후 12시" and 13 gives "오후 1시".
 */
const formatHour = (hour: number) => `${hour < 12 ? "오전" : "오후"} ${hour % 12 || 12}시`;

export const catalogueOperations = {
  userListDesigners: (_args, context) =>
    context.world.designers.all.map((designer) => designerRecord(designer, context)),
  userListMainDesigners: (_args, context) =>
    context.world.designers.all.filter(({ isMain }) => isMain).map((designer) => designerRecord(designer, context)),

  /** Returns undefined for an unknown id, because the brand page first sends an empty one. */
  userGetDesigner({ UserGetDesignerInput }, context) {
    const designer = context.world.designers.get(UserGetDesignerInput.designerId);
    return designer && designerRecord(designer, context);
  },

  userFollowDesigner({ followDesigner }, context) {
    // Unlike userGetDesigner, an unknown id is an error here.
    const designer = context.world.designers.getOrThrow(followDesigner.designerId);
    return designerRecord(follow(context.user.followedDesignerIds, designer), context);
  },

  userUnfollowDesigner({ unfollowDesigner }, context) {
    const designer = context.world.designers.getOrThrow(unfollowDesigner.designerId);
    return designerRecord(unfollow(context.user.followedDesignerIds, designer), context);
  },

  // The two filters treat an empty list differently: no categoryIds means every category, but no
  // designerIds means no result at all.
  userListLineupsByDesigners({ UserListLineupsInput: wanted }, { world }) {
    return world.lineups.all
      .filter(({ designerId }) => wanted.designerIds.includes(designerId))
      .filter(
        ({ categoryIds }) => !wanted.categoryIds.length || categoryIds.some((id) => wanted.categoryIds.includes(id)),
      )
      .map((lineup) => lineupRecord(lineup, world));
  },

  userListCategories: (_args, { world }) => world.categories.all.map((category) => categoryRecord(category, world)),

  /** Returns the matching categories, and each of them combined with each main brand. */
  userSearchCategories({ searchCategories }, { world }) {
    const categories = world.categories.all.filter(({ name }) => contains(name, searchCategories.query));
    const brands = world.designers.all.filter(({ isMain }) => isMain);
    // Two matching categories and three main brands give 2 × (1 + 3) = 8 entries, each category
    // directly followed by its brand combinations.
    return categories.flatMap((category) => [
      { ...category, localizedName: category.name },
      ...brands.map((designer) => ({
        ...category,
        localizedName: category.name,
        imageUrl: imageRecord(world, designer.icon).url,
        designerId: designer.id,
        designerName: designer.name,
        designerNameForKorean: designer.localizedName,
      })),
    ]);
  },

  /** The names contain the brand, because people search for both. */
  userSearchProducts: ({ searchProducts }, context) =>
    context.world.products.all
      .map((product) => {
        const brand = context.world.designers.getOrThrow(product.designerId).localizedName;
        // The name stands after the spread to replace the product's plain name. The filter has to
        // follow this step, because it searches the combined name.
        return { ...productRecord(product, context), name: `${brand} ${product.name}` };
      })
      .filter(({ name }) => contains(name, searchProducts.query)),

  // Without a designerId the products of all brands are listed.
  userGetProductListAll: ({ listProductsArgs }, context) =>
    context.world.products.all
      .filter(({ designerId }) => !listProductsArgs.designerId || designerId === listProductsArgs.designerId)
      .map((product) => productRecord(product, context)),

  // Sorts a copy, because sort reorders the array it is called on and would otherwise disturb the
  // order that other queries show.
  userListTop10Designers: (_args, context) =>
    [...context.world.designers.all]
      .sort((one, other) => other.followCount - one.followCount)
      .slice(0, 10)
      .map((designer) => designerRecord(designer, context)),

  userListTop10ProductsForHourByDesigners({ UserListTop10ProductIntput: { designerId } }, context) {
    const { products, items } = context.world;
    // A product has no view count of its own here, so the views of its items are added up.
    const viewsOf = (productId: string) =>
      items.all.reduce((sum, item) => sum + (item.productId === productId ? item.viewCount : 0), 0);
    // Products without views are dropped, so the ranking may hold fewer than ten entries or none.
    const ranked = products.all
      .filter((product) => product.designerId === designerId)
      .map((product) => ({ product, views: viewsOf(product.id) }))
      .filter(({ views }) => views > 0)
      .sort((one, other) => other.views - one.views);
    // The rank change follows from views and position, so it stays the same while these do: 7
    // views at index 2 give (7 + 2) % 4 = 1, which is UP by 2. The thumbnail is blanked at indexes
    // 2 and 6, the third and seventh product.
    return {
      fromAt: formatHour(hourInKorea(Date.now())),
      products: ranked.slice(0, 10).map(({ product, views }, index) => ({
        ...productRecord(product, context),
        ...RANK_CHANGES[(views + index) % RANK_CHANGES.length],
        mostViewedItemThumbnailImage: imageRecord(context.world, product.thumbnail),
        // Some products have no picture.
        ...(index % 4 === 2 && { thumbnailImage: undefined }),
      })),
    };
  },

  userListColors: () => COLORS.map(colorRecord),
  // Keeps only categories that have a parent, so the top level is left out.
  userCategoriesWithoutCustomCategories: (_args, { world }) =>
    world.categories.all.filter(({ parentId }) => parentId).map((category) => categoryRecord(category, world)),

  userListLineupsByDesignerAndCategory: (
    { userListLineupsByDesignerAndCategoryInput: { designerId, categoryId } },
    { world },
  ) =>
    world.lineups.all
      .filter((lineup) => lineup.designerId === designerId && lineup.categoryIds.includes(categoryId))
      .map((lineup) => lineupRecord(lineup, world)),

  userListProductsByLineupId: ({ userListProductsByLineupArgs: { lineupId } }, context) =>
    context.world.products.all
      .filter((product) => product.lineupId === lineupId)
      .map((product) => productRecord(product, context)),
} satisfies Operations<"pd">;
