import { expect, test } from "vitest";
import {
  DiscoveryGetDeckResult_Deck_Block as Block,
  DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType,
} from "@/api/protocol/discovery";
import { ItemDto } from "@/api/protocol/records/item";
import { deckRows } from "./deckRows";

test("the index of a block after the infinite grid includes the grid's filter and items", () => {
  const shortcuts = Block.create({ type: BlockType.FIXED_SHORT_CUT });
  const itemGroup = { rowSize: 0, colSize: 2, enableFilter: true };
  const grid = Block.create({ id: "grid", type: BlockType.GRID_ITEMS, itemGroup });
  const rows = deckRows([shortcuts, grid, shortcuts], [ItemDto.create({ id: "a" }), ItemDto.create({ id: "b" })]);

  const places = rows.map((row) => (row.itemType === "deck" ? row.blockIndex : row.itemType));
  expect(places).toEqual([0, "filter", "item", "item", 4]);
});
