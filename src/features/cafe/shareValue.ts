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

export const writeOnlyClearOradelCafeShareValueAtom = atom(null, (_get, set) => set(oradelCafeShareValueAtom, empty));
