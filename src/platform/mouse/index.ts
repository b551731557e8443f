import type { Mouse } from "./types";

/** Where a phone has a mouse, its system treats it as a finger. */
const mouse: Mouse = { letMouseDrag() {}, onMousePull: () => () => {} };

export const { letMouseDrag, onMousePull } = mouse;
