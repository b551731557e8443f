import { atom } from "jotai/vanilla";

/** The visible section of the sell tab. */
export const sellMainTabAtom = atom<"sell" | "draft">("sell");
