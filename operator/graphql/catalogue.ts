import { hourInKorea } from "../world/durations";
import { follow, unfollow } from "../world/follows";
import type { Operations } from "./context";
import { categoryRecord, designerRecord, lineupRecord, productRecord } from "./records/catalogue";
import { COLORS, colorRecord } from "./records/colors";
import { imageRecord } from "./records/images";

const contains = (text: string, typed: string) =>
  text.toLowerCase().replaceAll(" ", "").includes(typed.toLowerCase().replaceAll(" ", ""));

/** How a product's place has changed within the hour. */
const MOVES = [
  { productPositionType: "MAINTENANCE", productPositionChangeValue: "0" },
  { productPositionType: "UP", productPositionChangeValue: "2" },
  { productPositionType: "DOWN", productPositionChangeValue: "1" },
  { productPositionType: "NEW", productPositionChangeValue: "0" },
];

const hourInWords = (hour: number) => `${hour < 12 ? "오전" : "오후"} ${hour % 12 || 12}시`;

export const catalogueOperations = {
  userListDesigners: (_args, context) =>
    context.world.designers.all.map((designer) => designerRecord(designer, context)),
  userListMainDesigners: (_args, context) =>
    context.world.designers.all.filter(({ isMain }) => isMain).map((designer) => designerRecord(designer, context)),

  /** The brand page asks once with an empty id before it knows its brand. */
  userGetDesigner({ UserGetDesignerInput }, context) {
    const designer = context.world.designers.get(UserGetDesignerInput.designerId);
    return designer && designerRecord(designer, context);
  },

  userFollowDesigner({ followDesigner }, context) {
    const designer = context.world.designers.need(followDesigner.designerId);
    return designerRecord(follow(context.user.followedDesignerIds, designer), context);
  },

  userUnfollowDesigner({ unfollowDesigner }, context) {
    const designer = context.world.designers.need(unfollowDesigner.designerId);
    return designerRecord(unfollow(context.user.followedDesignerIds, designer), context);
  },

  userListLineupsByDesigners({ UserListLineupsInput: wanted }, { world }) {
    return world.lineups.all
      .filter(({ designerId }) => wanted.designerIds.includes(designerId))
      .filter(
        ({ categoryIds }) => !wanted.categoryIds.length || categoryIds.some((id) => wanted.categoryIds.includes(id)),
      )
      .map((lineup) => lineupRecord(lineup, world));
  },

  userListCategories: (_args, { world }) => world.categories.all.map((category) => categoryRecord(category, world)),

  /** Categories, and the main brands' share of each. */
  userSearchCategories({ searchCategories }, { world }) {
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

  /** Named with their brand, as people type them. */
  userSearchProducts: ({ searchProducts }, context) =>
    context.world.products.all
      .map((product) => {
        const brand = context.world.designers.need(product.designerId).localizedName;
        return { ...productRecord(product, context), name: `${brand} ${product.name}` };
      })
      .filter(({ name }) => contains(name, searchProducts.query)),

  userGetProductListAll: ({ listProductsArgs }, context) =>
    context.world.products.all
      .filter(({ designerId }) => !listProductsArgs.designerId || designerId === listProductsArgs.designerId)
      .map((product) => productRecord(product, context)),

  userListTop10Designers: (_args, context) =>
    [...context.world.designers.all]
      .sort((one, other) => other.followCount - one.followCount)
      .slice(0, 10)
      .map((designer) => designerRecord(designer, context)),

  userListTop10ProductsForHourByDesigners({ UserListTop10ProductIntput: { designerId } }, context) {
    const { products, items } = context.world;
    const viewsOf = (productId: string) =>
      items.all.reduce((sum, item) => sum + (item.productId === productId ? item.viewCount : 0), 0);
    const ranked = products.all
      .filter((product) => product.designerId === designerId)
      .map((product) => ({ product, views: viewsOf(product.id) }))
      .filter(({ views }) => views > 0)
      .sort((one, other) => other.views - one.views);
    return {
      fromAt: hourInWords(hourInKorea(Date.now())),
      products: ranked.slice(0, 10).map(({ product, views }, index) => ({
        ...productRecord(product, context),
        ...MOVES[(views + index) % MOVES.length],
        mostViewedItemThumbnailImage: imageRecord(context.world, product.thumbnail),
        // Not every product has a picture of its own.
        ...(index % 4 === 2 && { thumbnailImage: undefined }),
      })),
    };
  },

  userListColors: () => COLORS.map(colorRecord),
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
