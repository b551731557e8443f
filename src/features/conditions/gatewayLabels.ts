import type { ItemConditionEnum } from "@/api/graphql/enums";
import { ItemDto_Condition, itemDto_ConditionToJSON } from "@/api/protocol/records/item";
import { ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";

function byNumber<Entry>(table: Record<ItemConditionEnum, Entry>): Partial<Record<ItemDto_Condition, Entry>> {
  const numbers = Object.values(ItemDto_Condition).filter((value) => typeof value === "number");
  return Object.fromEntries(
    numbers.map((condition) => {
      const name = itemDto_ConditionToJSON(condition);
      return [condition, table[name === "UNRECOGNIZED" ? "UNKNOWN" : name]];
    }),
  );
}

/** The labels of the grades, by the numbers that the gateway uses for them. */
export const ItemConditionLabelsJVM = byNumber(ItemConditionLabels);
/** @notUsedYet */
export const ItemConditionSubtitlesJVM = byNumber(ItemConditionSubtitles);
