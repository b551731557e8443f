import { PcPostTypeEnum } from "@/api/graphql/communityEnums";
import type { PcUpsertPostArgs } from "@/features/postWriting/form/upsertPostArgs";
import type { ReviewedItem } from "@/state/writing/reviewPost";

const MAX_NAME_LENGTH = 24;

export function nameLineOf({ name, subName }: ReviewedItem): string {
  const line = `${name} ${subName ?? ""}`;
  return line.length > MAX_NAME_LENGTH ? `${line.slice(0, MAX_NAME_LENGTH - 1)}...` : line;
}

/** The arguments that make a post a review of the item. Also lists the item as worn, by its product's name if possible. */
export function reviewArgsOf(item: ReviewedItem): Pick<PcUpsertPostArgs, "type" | "itemId" | "itemModels"> {
  const categoryId = item.category?.id;
  const designerId = item.product?.designers?.[0]?.id ?? item.designers?.[0]?.id;
  const lineupName = item.product?.name ?? item.name;
  return {
    type: PcPostTypeEnum.BuyerItemReview,
    itemId: item.id,
    itemModels: categoryId && designerId ? [{ categoryId, designersAndLineups: [{ designerId, lineupName }] }] : [],
  };
}
