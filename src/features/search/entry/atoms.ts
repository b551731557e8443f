import { atom } from "jotai";

/** What was typed last; it is still there when the screen opens again. */
export const SearchRelatedAtom = atom("");

/** Whether the field takes the focus as it is first drawn. */
export const InputAutoFocusAtom = atom(true);
