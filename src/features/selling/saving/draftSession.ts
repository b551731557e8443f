import { createDraftPhotos } from "@/features/selling/photos/draftPhotos";
import { createAutosave } from "@/features/selling/saving/autosave";
import { hasOpenWork } from "@/navigation/unfinished/openWork";
import { onSessionContinued, onSignOut } from "@/session/signOut";
import {
  type Draft,
  handleClearSellingItem,
  uploadSellingItemLocalImagesVar,
  uploadSellingItemVar,
} from "@/state/selling/draft";
import { watchVar } from "@/state/watchVar";
import { hasUnsentText } from "@/ui/overlay/layer/layers";

/** Saves the fields and photos of one item. It continues after the item's form closes, until everything is saved. */
function createSession(itemId: string) {
  const isShown = () => uploadSellingItemVar()?.id === itemId;
  const photos = createDraftPhotos(itemId, isShown);
  const autosave = createAutosave(
    itemId,
    photos.read,
    (edited) => {
      if (isShown()) uploadSellingItemVar({ ...edited, ...photos.getUploaded() });
    },
    () => {
      if (isShown()) uploadSellingItemVar({ ...uploadSellingItemVar(), hasLoadFailed: true });
    },
  );

  /** Resolves to true if the server has everything that the form shows. */
  const flush = async () => (await Promise.all([autosave.flush(), photos.flush()])).every(Boolean);

  return {
    photos,
    autosave,
    isShown,
    /** Fills the form. Until the item is loaded, it shows the given fields. */
    show(fields?: Draft) {
      uploadSellingItemVar(autosave.open({ ...fields, id: itemId }));
      uploadSellingItemLocalImagesVar(photos.getStrip());
    },
    hasUnsavedChanges: () => autosave.hasUnsavedChanges() || photos.hasUnsavedChanges(),
    flush,
    /** Reads the item again, and saves all changes if it is still a draft. Resolves to undefined if that fails. */
    async sync(): Promise<(Draft & { id: string }) | undefined> {
      autosave.reload();
      return (await flush()) ? { ...autosave.getDraft(), id: itemId } : undefined;
    },
    stop() {
      autosave.stop();
      photos.stop();
    },
  };
}

export type DraftSession = ReturnType<typeof createSession>;

/** By item. */
const sessions = new Map<string, DraftSession>();

/** The open forms, the last one above the others. They share `uploadSellingItemVar`, which has the item of that one. */
let openForms: { session: DraftSession }[] = [];

/** The session of the item that the last form shows. */
export const currentSession = () => sessions.get(uploadSellingItemVar()?.id ?? "");

watchVar(uploadSellingItemVar, () => currentSession()?.autosave.recordEdits(uploadSellingItemVar() ?? {}));

/** Whether sign-out would lose something that the user has written, also in a draft whose form has closed. */
export const hasUnsavedWork = () =>
  hasOpenWork() ||
  hasUnsentText() ||
  [...sessions.values()].some(({ autosave, photos }) => autosave.hasUnsavedEdits() || photos.hasUnsavedChanges());

onSignOut(() => {
  for (const session of sessions.values()) session.stop();
  sessions.clear();
  openForms = [];
});

onSessionContinued(() => {
  for (const session of sessions.values()) void session.flush();
});

function removeFinishedSessions() {
  for (const [itemId, session] of sessions) {
    if (session.hasUnsavedChanges() || openForms.some((form) => form.session === session)) continue;
    session.stop();
    sessions.delete(itemId);
  }
}

/** Shows the item and saves every change until `close`. Restores changes that an earlier visit could not save. */
export function openDraft(item: Draft & { id: string }) {
  removeFinishedSessions();
  const session = sessions.get(item.id) ?? createSession(item.id);
  sessions.set(item.id, session);
  const form = { session };
  openForms.push(form);
  session.show(item);

  const isCovered = () => openForms.includes(form) && openForms.at(-1) !== form;

  function close() {
    const wasCovered = isCovered();
    openForms = openForms.filter((other) => other !== form);
    if (wasCovered) return;
    const below = openForms.at(-1);
    if (below) below.session.show();
    else handleClearSellingItem();
  }

  return { session, isCovered, close };
}
