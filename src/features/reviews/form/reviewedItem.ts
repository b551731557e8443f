import { PcPostTypeEnum } from "@/api/graphql/communityEnums";
import type { PcUpsertPostArgs } from "@/features/postWriting/form/upsertPostArgs";
import type { ReviewedItem } from "@/state/writing/reviewPost";

const LONGEST_NAME = 24;

export function nameLineOf({ name, subName }: ReviewedItem): string {
  const line = `${name} ${subName ?? ""}`;
  return line.length > LONGEST_NAME ? `${line.slice(0, LONGEST_NAME - 1)}...` : line;
}

/** What makes a post the review of this item. The item itself is what is worn in it, under its product's name if it has one. */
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
