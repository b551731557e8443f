import type { EventProperties } from "@/analytics/logEvent";
import { DetailedCard, type DetailedCardProps } from "@/features/items/card/DetailedCard";
import { selfContained } from "@/ui/failure/selfContained";

interface CardItemDtoProps extends DetailedCardProps {
  /** The home deck that shows the card. */
  deckId?: string;
  /** Laid over what the tap on the card tells. */
  additionalEventParams?: Partial<EventProperties>;
}

const layout = { nameLines: 2, belowName: 8, aboveCounters: 10 };

/** The item card of every two-column list. */
export const CardItemDto = selfContained(function CardItemDto(props: CardItemDtoProps) {
  return <DetailedCard {...props} layout={layout} cardItemPadding={props.cardItemPadding ?? "10px 4px 32px 4px;"} />;
});
