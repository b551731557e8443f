import { atom } from "jotai/vanilla";

/** The order page was opened from a payment just completed: its way back leads to Home, not through the payment. */
export const ToHomeAtom = atom(false);
