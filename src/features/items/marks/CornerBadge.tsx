import { CardEventBadge } from "@/features/items/marks/CardEventBadge";
import { VeskInspectionCompletedBadge } from "@/features/items/marks/VeskInspectionCompletedBadge";

const SIZE = 28;

/** The decks whose cards all show the event badge. There is no such event at present. */
const eventBadgeDeckId: readonly string[] = [];

interface CornerBadgeProps {
  /** The deck that contains the card. */
  deckId?: string;
  badgeImageUri?: string;
  isConsignment?: boolean;
}

/** The badge in the corner of a card. Priority: the deck's event, the item's badge, the consignment label. */
export function CornerBadge({ deckId, badgeImageUri, isConsignment }: CornerBadgeProps) {
  if (deckId && eventBadgeDeckId.includes(deckId)) return <CardEventBadge eventBadge size={SIZE} />;
  if (badgeImageUri) return <CardEventBadge badgeImageUri={badgeImageUri} size={SIZE} />;
  return <VeskInspectionCompletedBadge isInspected={isConsignment} />;
}
