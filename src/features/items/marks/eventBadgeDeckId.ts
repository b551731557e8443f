/** The decks whose cards all carry the event's picture. There is no such event now. */
export const eventBadgeDeckId: readonly string[] = [];
