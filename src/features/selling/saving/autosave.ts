import { readDraft, saveDraft } from "@/features/selling/saving/draftRequests";
import { createResender } from "@/features/selling/saving/resender";
import { SAVED_FIELDS } from "@/features/selling/saving/savedFields";
import { type Draft, isFrozen, type StoredDraft } from "@/state/selling/draft";

/**
 * Loads one item and saves its fields, in this order: a save names every field, and would clear those that the opener
 * did not know. What the seller changes lies over whatever the server answers.
 */
export function createAutosave(itemId: string, onLoaded: (stored: StoredDraft, edited: Draft) => void) {
  let known: Draft = {};
  let edits: Draft = {};
  let isLoaded = false;

  const resender = createResender(async () => {
    if (!isLoaded) {
      const stored = await readDraft(itemId);
      isLoaded = true;
      known = { ...stored, ...edits };
      onLoaded(stored, known);
    }
    if (!isFrozen(known)) await saveDraft({ ...known, id: itemId });
  });

  return {
    ...resender,
    /** Gives what to show until the server has answered: what the opener knew, and what is left from the last visit. */
    load(opened: Draft): Draft {
      isLoaded = false;
      known = { ...opened, ...edits };
      resender.request();
      return known;
    },
    /**
     * An item on sale is changed only as a whole: until then, leaving its page would lose these changes. Before it has
     * loaded, any item may be on sale.
     */
    hasUnconfirmedEdits: () => (!isLoaded || isFrozen(known)) && Object.keys(edits).length > 0,
    notice(draft: Draft) {
      const changed = SAVED_FIELDS.filter((field) => draft[field] !== known[field]);
      if (changed.length === 0) return;
      edits = { ...edits, ...Object.fromEntries(changed.map((field) => [field, draft[field]])) };
      known = { ...known, ...edits };
      resender.request();
    },
  };
}
