import {
  DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType,
  type DiscoveryGetDeckResult_Deck_Block,
} from "@/api/protocol/discovery";
import type { ItemDto } from "@/api/protocol/records/item";

export type Block = DiscoveryGetDeckResult_Deck_Block;

/** What a page of blocks lists: the items of its endless grid are rows among the blocks. */
export type DeckRow =
  | { itemType: "deck"; block: Block; blockIndex: number }
  | { itemType: "filter" }
  | { itemType: "item"; item: ItemDto; itemIndex: number }
  /** Stands for the items while there are none. */
  | { itemType: "empty" };

/** Whether a block is a grid without an end, which the page draws itself. */
export function getIsInfiniteScrollBlock({ type, itemGroup }: Block): boolean {
  return (
    type === BlockType.GRID_ITEMS && itemGroup?.rowSize === 0 && (itemGroup.colSize === 2 || itemGroup.colSize === 3)
  );
}

/** A block's index is its place among all rows, the items included. */
function blockRows(blocks: readonly Block[], first: number): DeckRow[] {
  return blocks.map((block, place) => ({ itemType: "deck", block, blockIndex: first + place }));
}

export function deckRows(blocks: readonly Block[], items: readonly ItemDto[]): DeckRow[] {
  const endless = blocks.findIndex(getIsInfiniteScrollBlock);
  const rows = blockRows(blocks, 0);
  const grid = blocks[endless];
  if (!grid) return rows;

  const itemRows: DeckRow[] = items.map((item, itemIndex) => ({ itemType: "item", item, itemIndex }));
  const toGridsEnd: DeckRow[] = [
    ...rows.slice(0, endless),
    ...(grid.itemGroup?.enableFilter && grid.id ? [{ itemType: "filter" } as const] : []),
    ...(itemRows.length > 0 ? itemRows : [{ itemType: "empty" } as const]),
  ];
  return [...toGridsEnd, ...blockRows(blocks.slice(endless + 1), toGridsEnd.length)];
}

export function rowKey(row: DeckRow): string {
  if (row.itemType === "deck") return `deck_${row.block.deckId}_${row.block.id}`;
  // The shop moves on while one scrolls: a later page may bring an item once more.
  if (row.itemType === "item") return `item_${row.itemIndex}_${row.item.id}`;
  return row.itemType;
}

/** Each block keeps a view of its own; the views of items are used again. */
export function rowType(row: DeckRow): string {
  return row.itemType === "deck" ? rowKey(row) : row.itemType;
}
