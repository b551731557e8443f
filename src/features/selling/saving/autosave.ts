import { readDraft, saveDraft } from "@/features/selling/saving/draftRequests";
import { createResender } from "@/features/selling/saving/resender";
import { SAVED_FIELDS } from "@/features/selling/saving/savedFields";
import { type Draft, isNoLongerDraft, type StoredDraft } from "@/state/selling/draft";

/**
 * Loads one item, then saves its fields. Loading comes first because a save sends every field and would clear those
 * that are not loaded yet. The seller's edits take priority over the loaded values.
 */
export function createAutosave(
  itemId: string,
  onLoaded: (stored: StoredDraft, edited: Draft) => void,
  onLoadFailed: () => void,
) {
  let current: Draft = {};
  let edits: Draft = {};
  let isLoaded = false;

  const resender = createResender(async () => {
    if (!isLoaded) {
      const stored = await readDraft(itemId).catch((error) => {
        onLoadFailed();
        throw error;
      });
      isLoaded = true;
      current = { ...stored, ...edits };
      onLoaded(stored, current);
    }
    if (!isNoLongerDraft(current)) await saveDraft({ ...current, id: itemId });
  });

  return {
    ...resender,
    /** Returns what to show until the item is loaded: the given draft with the unsaved edits of the last visit. */
    load(initial: Draft): Draft {
      isLoaded = false;
      current = { ...initial, ...edits };
      resender.request();
      return current;
    },
    /**
     * Whether leaving the page would lose edits. Edits to an item on sale are saved only on submit, and an item that has
     * not loaded yet could be on sale.
     */
    hasUnconfirmedEdits: () => (!isLoaded || isNoLongerDraft(current)) && Object.keys(edits).length > 0,
    recordEdits(draft: Draft) {
      const changed = SAVED_FIELDS.filter((field) => draft[field] !== current[field]);
      if (changed.length === 0) return;
      edits = { ...edits, ...Object.fromEntries(changed.map((field) => [field, draft[field]])) };
      current = { ...current, ...edits };
      resender.request();
    },
  };
}
