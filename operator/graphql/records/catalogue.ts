/*
 * Turns designers, categories, products and lineups into GraphQL records. Fields that need further
 * lookups are often functions, which GraphQL calls only when a query selects them. Product records
 * build on the designer and category records.
 */
import type { Category, Designer, Lineup, Product } from "../../world/catalogue";
import type { World } from "../../world/world";
import type { GraphqlContext } from "../context";
import { imageRecord } from "./images";

/**
 * Without a visitor, `isFollowed` is false. The long banner is built once and used for two fields,
 * while `bannerImage` is left empty without a square banner.
 */
export function designerRecord(designer: Designer, { world, visitor }: GraphqlContext) {
  const banner = imageRecord(world, designer.longBanner, "DESIGNER_BANNER");
  return {
    id: designer.id,
    name: designer.name,
    localizedName: designer.localizedName,
    nameTag: designer.nameTag,
    description: designer.description,
    followCount: designer.followCount,
    isFollowed: visitor?.followedDesignerIds.has(designer.id) ?? false,
    bannerImage: designer.squareBanner && imageRecord(world, designer.squareBanner, "DESIGNER_BANNER"),
    bannerImages: [banner],
    iconImages: [imageRecord(world, designer.icon)],
    longBannerImage: banner,
  };
}

export function categoryRecord(category: Category, world: World) {
  return {
    ...category,
    localizedName: category.name,
    type: "DEFAULT",
    createdAt: 0,
    // Must stay a function: built at once, each category would carry its whole subtree. Each level
    // searches all categories for its children, and a leaf gives an empty list.
    children: () =>
      world.categories.all
        .filter(({ parentId }) => parentId === category.id)
        .map((child) => categoryRecord(child, world)),
  };
}

export function productRecord(product: Product, context: GraphqlContext) {
  const { world } = context;
  return {
    id: product.id,
    name: product.name,
    // Counts the product's items in every status, not just the published ones.
    itemCount: () => world.items.all.filter(({ productId }) => productId === product.id).length,
    // Wraps the single id in a list because the field returns several designers.
    designers: () => world.designers.getMany([product.designerId]).map((designer) => designerRecord(designer, context)),
    categories: () => world.categories.getMany(product.categoryIds).map((category) => categoryRecord(category, world)),
    thumbnailImage: () => imageRecord(world, product.thumbnail, "PRODUCT_THUMBNAIL"),
  };
}

/**
 * The count comes from the ids, without loading the products. `priority` and `status` are fixed.
 */
export function lineupRecord(lineup: Lineup, world: World) {
  return {
    ...lineup,
    imageUrl: imageRecord(world, lineup.thumbnail).url,
    priority: 0,
    status: "PUBLISHED",
    productCount: lineup.productIds.length,
  };
}
