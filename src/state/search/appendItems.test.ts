import { expect, test } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { appendItems } from "@/state/search/appendItems";

/** Every third item has a product without an id. */
function itemAt(index: number): ItemDto {
  const brand = { id: `B${index % 2}`, name: `brand ${index % 2}` };
  const product = index % 3 ? { id: `P${index % 4}`, name: `product ${index % 4}` } : { name: `own ${index}` };
  const images = ["front", "back"].map((id) => ({ id: `${index} ${id}` }));
  const details = { description: "like new", image: images[0], images };
  return ItemDto.create({ id: `${index}`, name: `item ${index}`, product, designer: brand, ...details });
}

const shown = ({ id, name, image, product, designer }: ItemDto) => ({ id, name, image, product, designer });

test("items far above lose details that cards do not show, and share their product and brand objects", () => {
  const items = Array.from({ length: 600 }, (_, index) => itemAt(index));
  let list: ItemDto[] = [];
  for (let start = 0; start < items.length; start += 50) list = appendItems(list, items.slice(start, start + 50));

  expect(list.map(shown)).toEqual(items.map(shown));
  expect(list.slice(-200)).toEqual(items.slice(-200));

  const reduced = list.slice(0, 400);
  expect(reduced.every(({ description, images }) => description === "" && images.length === 1)).toBe(true);
  expect(new Set(reduced.map(({ designer }) => designer)).size).toBe(2);
  expect(new Set(reduced.flatMap(({ product }) => (product?.id ? product : []))).size).toBe(4);
});
