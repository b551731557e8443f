/*
 * Turns the brand table into designers, lineups and models, and adds their pictures to the
 * gallery. Three nested loops go through brands, lines and sizes, appending to lists whose lengths
 * also supply the next serial ids. Colours and follower counts come from the caller's random
 * generator, so an added draw changes the later ones.
 */
import type { Designer, Lineup, Product } from "../catalogue";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import { categoryPath, type Kind } from "../kinds";
import { brandDescription } from "./brandDescriptions";
import { brands } from "./brands";
import type { Random } from "./random";

/**
 * Ranks start at 0, so the main brands are ranks 0 to 11.
 */
const MAIN_BRAND_COUNT = 12;
const BRANDS_WITH_BANNER_COUNT = 30;
/**
 * Used in turn by rank: rank 6 gets the first colour again.
 */
const BANNER_COLORS = ["BLACK", "ORANGE", "BROWN", "NAVY", "RED", "GREEN"] as const;

/** A product with the data needed to create items of it. */
export interface Model {
  product: Product;
  designer: Designer;
  kind: Kind;
  /** The usual price of an item in good condition, in won. */
  price: number;
}

export function seedCatalogue(gallery: Gallery, random: Random) {
  const designers: Designer[] = [];
  const lineups: Lineup[] = [];
  const models: Model[] = [];

  for (const [rank, brand] of brands.entries()) {
    const { id, name, localizedName, lines } = brand;
    // The follower count falls with the rank: 9000 for rank 0 and 750 for rank 11, each plus a
    // random 20 to 180.
    const designer: Designer = {
      id,
      name,
      localizedName,
      nameTag: name.replace(/[^A-Za-z0-9]+/g, "_").toUpperCase(),
      icon: gallery.add("DESIGNER", `${id}_ICON`, { type: "monogram", brand: name }),
      longBanner: gallery.add("DESIGNER", `${id}_BANNER`, {
        type: "poster",
        title: name,
        kind: lines[0]?.[1] ?? "TOTE",
        color: random.pick(["BLACK", "BEIGE", "BROWN", "NAVY"]),
        height: 40,
      }),
      squareBanner:
        rank < BRANDS_WITH_BANNER_COUNT
          ? gallery.add("DESIGNER", `${id}_SQUARE`, {
              type: "poster",
              title: "",
              kind: lines[0]?.[1] ?? "TOTE",
              color: BANNER_COLORS[rank % BANNER_COLORS.length] ?? "BLACK",
            })
          : undefined,
      description: brandDescription(brand),
      followCount: Math.round(9000 / (rank + 1)) + random.between(20, 180),
      isMain: rank < MAIN_BRAND_COUNT,
    };
    designers.push(designer);

    // A line without sizes gets one empty size, so it still yields a product; `trim` then removes
    // the trailing space from its name.
    for (const [lineName, kind, price, sizes = [""]] of lines) {
      const lineupId = serialId("LU", lineups.length + 1);
      const thumbnail = gallery.add("ITEM", `${lineupId}_1`, {
        type: "piece",
        kind,
        color: random.pick(["BLACK", "BEIGE", "BROWN"]),
        brand: name,
        model: lineupId,
        shot: 0,
      });
      const categoryIds = categoryPath(kind);
      const products = sizes.map((size, step): Product => {
        const productName = `${lineName} ${size}`.trim();
        // The id counts the models of all brands, so the model must be pushed before the next size
        // is handled, or two products would share an id.
        const product: Product = {
          id: serialId("PD", models.length + 1),
          name: productName,
          nameTag: productName.replaceAll(" ", "_"),
          designerId: id,
          lineupId,
          categoryIds,
          thumbnail,
        };
        // Each step adds 12 % of the base price, not compounded: 1180 gives 11,800,000, 13,216,000
        // and 14,632,000 won.
        models.push({ product, designer, kind, price: price * 10_000 * (1 + step * 0.12) });
        return product;
      });
      lineups.push({
        id: lineupId,
        name: lineName,
        designerId: id,
        categoryIds,
        productIds: products.map((product) => product.id),
        thumbnail,
      });
    }
  }
  return { designers, lineups, models };
}
