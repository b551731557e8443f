import { atom } from "jotai";

/** The text of the search field. It is kept when the screen closes. */
export const SearchRelatedAtom = atom("");

/** Whether the search field is focused when it mounts. */
export const InputAutoFocusAtom = atom(true);
