/*
 * Converts designers, categories, products and lineups into gateway records. Products reuse the
 * designer and category converters, and pictures go through imageRecord, which needs the world.
 */
import type { PartOf } from "@/api/gateway/codec";
import type { CategoryDto, DesignerDto, LineupDto, ProductDto } from "@/api/protocol/records/catalogue";
import type { Category, Designer, Lineup, Product } from "../../world/catalogue";
import type { World } from "../../world/world";
import { imageRecord } from "./images";

export function designerRecord(
  world: World,
  { id, name, localizedName, nameTag, icon }: Designer,
): PartOf<DesignerDto> {
  return { id, name, nameForKorean: localizedName, nameTag, icon: imageRecord(world, icon) };
}

/**
 * Categories have one name, which fills both name fields.
 */
export function categoryRecord({ id, name, nameTag }: Category): PartOf<CategoryDto> {
  return { id, name, nameForKorean: name, nameTag };
}

export function productRecord(world: World, product: Product): PartOf<ProductDto> {
  // The single designer is looked up as a list because the record wants both a list and a
  // representative. The first entry represents it, or undefined if the list is empty; categories
  // follow the same rule.
  const designers = world.designers.getMany([product.designerId]).map((designer) => designerRecord(world, designer));
  const categories = world.categories.getMany(product.categoryIds).map(categoryRecord);
  return {
    id: product.id,
    name: product.name,
    nameTag: product.nameTag,
    thumbnail: imageRecord(world, product.thumbnail),
    representativeDesigner: designers[0],
    designers,
    representativeCategory: categories[0],
    categories,
  };
}

/**
 * The designer's id is wrapped in a value object, while the product ids stay plain.
 */
export function lineupRecord(world: World, { id, name, designerId, productIds, thumbnail }: Lineup): PartOf<LineupDto> {
  return { id, name, designerId: { value: designerId }, productIds, thumbnail: imageRecord(world, thumbnail) };
}
