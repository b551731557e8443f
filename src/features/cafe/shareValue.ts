import { atom } from "jotai";

interface CafePost {
  title: string;
  /** As HTML. */
  contents: string;
}

const empty: CafePost = { title: "", contents: "" };

/** The post for the cafe sheet to send. */
export const oradelCafeShareValueAtom = atom(empty);

export const writeOnlyUpdateOradelCafeShareValueAtom = atom(null, (get, set, change: Partial<CafePost>) =>
  set(oradelCafeShareValueAtom, { ...get(oradelCafeShareValueAtom), ...change }),
);

/** Clears the post that was sent. Keeps another one, which the user may have prepared in the meantime. */
export const writeOnlyClearOradelCafeShareValueAtom = atom(null, (get, set, sent: CafePost) => {
  if (get(oradelCafeShareValueAtom) === sent) set(oradelCafeShareValueAtom, empty);
});
