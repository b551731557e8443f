import { atom } from "jotai/vanilla";

/** Which section the sell tab shows. */
export const sellMainTabAtom = atom<"sell" | "draft">("sell");
