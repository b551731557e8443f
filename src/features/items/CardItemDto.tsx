import type { EventProperties } from "@/analytics/logEvent";
import { DetailedCard, type DetailedCardProps } from "@/features/items/card/DetailedCard";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

interface CardItemDtoProps extends DetailedCardProps {
  /** The deck on Home that contains the card. */
  deckId?: string;
  /** Overrides properties of the tap event. */
  additionalEventParams?: Partial<EventProperties>;
}

const layout = { nameLines: 2, belowName: 8, aboveCounters: 10 };

/** The item card for two-column lists. */
export const CardItemDto = withErrorBoundary(function CardItemDto(props: CardItemDtoProps) {
  return <DetailedCard {...props} layout={layout} cardItemPadding={props.cardItemPadding ?? "10px 4px 32px 4px;"} />;
});
