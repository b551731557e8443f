import {
  DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType,
  type DiscoveryGetDeckResult_Deck_Block,
} from "@/api/protocol/discovery";
import type { ItemDto } from "@/api/protocol/records/item";

export type Block = DiscoveryGetDeckResult_Deck_Block;

/** A row of `DeckList`. Each item of an infinite grid is a row of its own. */
export type DeckRow =
  | { itemType: "deck"; block: Block; blockIndex: number }
  | { itemType: "filter" }
  | { itemType: "item"; item: ItemDto; itemIndex: number }
  /** Shown instead of the items while there are none. */
  | { itemType: "empty" };

/** Whether the block is an infinite grid, whose items `DeckList` renders. */
export function getIsInfiniteScrollBlock({ type, itemGroup }: Block): boolean {
  return (
    type === BlockType.GRID_ITEMS && itemGroup?.rowSize === 0 && (itemGroup.colSize === 2 || itemGroup.colSize === 3)
  );
}

/** A block's index counts all rows before it, including items. */
function blockRows(blocks: readonly Block[], firstIndex: number): DeckRow[] {
  return blocks.map((block, index) => ({ itemType: "deck", block, blockIndex: firstIndex + index }));
}

export function deckRows(blocks: readonly Block[], items: readonly ItemDto[]): DeckRow[] {
  const gridIndex = blocks.findIndex(getIsInfiniteScrollBlock);
  const rows = blockRows(blocks, 0);
  const grid = blocks[gridIndex];
  if (!grid) return rows;

  const itemRows: DeckRow[] = items.map((item, itemIndex) => ({ itemType: "item", item, itemIndex }));
  const rowsUpToGrid: DeckRow[] = [
    ...rows.slice(0, gridIndex),
    ...(grid.itemGroup?.enableFilter && grid.id ? [{ itemType: "filter" } as const] : []),
    ...(itemRows.length > 0 ? itemRows : [{ itemType: "empty" } as const]),
  ];
  return [...rowsUpToGrid, ...blockRows(blocks.slice(gridIndex + 1), rowsUpToGrid.length)];
}

export function rowKey(row: DeckRow): string {
  if (row.itemType === "deck") return `deck_${row.block.deckId}_${row.block.id}`;
  // The index makes the key unique, because a later page can contain an item again.
  if (row.itemType === "item") return `item_${row.itemIndex}_${row.item.id}`;
  return row.itemType;
}

/** The list recycles the views of items, but not those of blocks. */
export function rowType(row: DeckRow): string {
  return row.itemType === "deck" ? rowKey(row) : row.itemType;
}
