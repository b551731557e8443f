import { DetailedCard, type DetailedCardProps } from "@/features/items/card/DetailedCard";
import { selfContained } from "@/ui/failure/selfContained";

const layout = { nameLines: 1, belowName: 6, aboveCounters: 6 };

/** The item card of strips that scroll sideways. */
export const CardOneRowItemDto = selfContained(function CardOneRowItemDto(props: DetailedCardProps) {
  return <DetailedCard {...props} layout={layout} cardItemPadding={props.cardItemPadding ?? "10px 10px 40px 0px;"} />;
});
