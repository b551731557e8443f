import type { ItemDto } from "@/api/protocol/records/item";

/** So many items at the end of a list stay whole. */
const NEAR = 200;

/**
 * Adds a page to an endless list. Of items that then lie far above, only what cards and events need stays in memory, with
 * one record for each product and brand. An item's page loads the rest itself.
 */
export function appendItems(held: readonly ItemDto[], page: readonly ItemDto[]): ItemDto[] {
  const far = held.slice(0, Math.max(held.length + page.length - NEAR, 0));
  const products = firstOfEach(far.map(({ product }) => product));
  const designers = firstOfEach(far.map(({ designer }) => designer));

  const lightened = far.map((item) => {
    const { description, images, image, product, designer } = item;
    const isLight = description === "" && images.length <= 1;
    if (isLight) return item;
    return {
      ...item,
      description: "",
      images: image ? [image] : [],
      product: products.get(product?.id) ?? product,
      designer: designers.get(designer?.id) ?? designer,
    };
  });
  return [...lightened, ...held.slice(far.length), ...page];
}

/** A record without an id stands for itself. */
function firstOfEach<Named extends { id: string }>(records: (Named | undefined)[]): Map<string | undefined, Named> {
  const first = new Map<string | undefined, Named>();
  for (const record of records) if (record?.id && !first.has(record.id)) first.set(record.id, record);
  return first;
}
