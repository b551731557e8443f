import { DetailedCard, type DetailedCardProps } from "@/features/items/card/DetailedCard";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

const layout = { nameLines: 1, belowName: 6, aboveCounters: 6 };

/** The item card for horizontally scrolling rows. */
export const CardOneRowItemDto = withErrorBoundary(function CardOneRowItemDto(props: DetailedCardProps) {
  return <DetailedCard {...props} layout={layout} cardItemPadding={props.cardItemPadding ?? "10px 10px 40px 0px;"} />;
});
