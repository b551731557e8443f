import { createStore } from "jotai/vanilla";

/** Holds the atoms' values for the whole app; code outside components reads and writes them here. */
export const atomStore = createStore();
