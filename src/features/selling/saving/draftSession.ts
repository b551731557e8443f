import { createDraftPhotos } from "@/features/selling/photos/draftPhotos";
import { createAutosave } from "@/features/selling/saving/autosave";
import { onSessionContinued, onSignOut } from "@/session/signOut";
import { handleClearSellingItem, uploadSellingItemLocalImagesVar, uploadSellingItemVar } from "@/state/selling/draft";
import { watchVar } from "@/state/watchVar";

/** All that goes between the phone and the server for one item. It outlives the item's page until that is done. */
function createSession(itemId: string) {
  const isShown = () => uploadSellingItemVar()?.id === itemId;
  const photos = createDraftPhotos(itemId, isShown);
  const autosave = createAutosave(itemId, (stored, edited) => {
    if (isShown()) uploadSellingItemVar(edited);
    photos.takeOver(stored);
  });

  return {
    photos,
    autosave,
    isShown,
    isBehind: () => autosave.isBehind() || photos.isBehind(),
    /** Whether the server now holds what the page shows. */
    flush: async () => (await Promise.all([autosave.flush(), photos.flush()])).every(Boolean),
  };
}

export type DraftSession = ReturnType<typeof createSession>;

const sessions = new Map<string, DraftSession>();

onSignOut(() => {
  for (const { autosave, photos } of sessions.values()) {
    autosave.stop();
    photos.stop();
  }
  sessions.clear();
});

onSessionContinued(() => {
  for (const session of sessions.values()) void session.flush();
});

/** That of the item whose page is open. */
export const currentSession = () => sessions.get(uploadSellingItemVar()?.id ?? "");

/** Shows the item and saves every change, until `close`. What an earlier visit could not send yet is still there. */
export function openDraft(itemId: string) {
  for (const [id, earlier] of sessions) if (!earlier.isBehind()) sessions.delete(id);
  const session = sessions.get(itemId) ?? createSession(itemId);

  function show() {
    sessions.set(itemId, session);
    uploadSellingItemLocalImagesVar([]);
    uploadSellingItemVar(session.autosave.load({ ...(session.isShown() && uploadSellingItemVar()), id: itemId }));
  }

  show();
  const stopWatching = watchVar(uploadSellingItemVar, () => {
    if (session.isShown()) session.autosave.notice(uploadSellingItemVar() ?? {});
  });

  function close() {
    stopWatching();
    if (session.isShown()) handleClearSellingItem();
  }

  /** Another item's page, opened over this one, takes the draft's place. */
  function resume() {
    if (!session.isShown()) show();
  }

  return { session, resume, close };
}
