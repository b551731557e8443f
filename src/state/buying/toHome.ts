import { atom } from "jotai/vanilla";

/** True when the order page was opened after a payment. Going back then leads to Home, not to the payment screens. */
export const ToHomeAtom = atom(false);
