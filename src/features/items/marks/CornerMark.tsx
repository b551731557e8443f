import { CardEventBadge } from "@/features/items/marks/CardEventBadge";
import { VeskInspectionCompletedBadge } from "@/features/items/marks/VeskInspectionCompletedBadge";

const SIZE = 28;

/** The decks whose cards all carry the event's picture. There is no such event now. */
const eventBadgeDeckId: readonly string[] = [];

interface CornerMarkProps {
  /** The deck that shows the card. */
  deckId?: string;
  badgeImageUri?: string;
  isConsignment?: boolean;
}

/** The one mark in the corner of a card: its deck's event, the item's own badge, or the label of consigned items. */
export function CornerMark({ deckId, badgeImageUri, isConsignment }: CornerMarkProps) {
  if (deckId && eventBadgeDeckId.includes(deckId)) return <CardEventBadge eventBadge size={SIZE} />;
  if (badgeImageUri) return <CardEventBadge badgeImageUri={badgeImageUri} size={SIZE} />;
  return <VeskInspectionCompletedBadge isInspected={isConsignment} />;
}
