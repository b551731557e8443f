import type { ItemDto } from "@/api/protocol/records/item";

/** The number of items at the end of a list that keep all their data. */
const FULL_ITEM_COUNT = 200;

/**
 * Adds a page to an endless list. To save memory, earlier items keep only the data that cards and analytics need, and
 * share one object for each product and brand. The item page loads its own data.
 */
export function appendItems(items: readonly ItemDto[], page: readonly ItemDto[]): ItemDto[] {
  const earlierItems = items.slice(0, Math.max(items.length + page.length - FULL_ITEM_COUNT, 0));
  const products = getFirstById(earlierItems.map(({ product }) => product));
  const designers = getFirstById(earlierItems.map(({ designer }) => designer));

  const reducedItems = earlierItems.map((item) => {
    const { description, images, image, product, designer } = item;
    const isReduced = description === "" && images.length <= 1;
    if (isReduced) return item;
    return {
      ...item,
      description: "",
      images: image ? [image] : [],
      product: products.get(product?.id) ?? product,
      designer: designers.get(designer?.id) ?? designer,
    };
  });
  return [...reducedItems, ...items.slice(earlierItems.length), ...page];
}

/** Returns the first record with each id. Ignores records without an id. */
function getFirstById<Named extends { id: string }>(records: (Named | undefined)[]): Map<string | undefined, Named> {
  const first = new Map<string | undefined, Named>();
  for (const record of records) if (record?.id && !first.has(record.id)) first.set(record.id, record);
  return first;
}
