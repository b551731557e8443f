import type { Mouse } from "./types";

/** Where a phone has a mouse, its system treats it as a finger. */
const mouse: Mouse = { letMouseDrag() {}, onMousePull: () => () => {}, onMouseZoom: () => () => {} };

export const { letMouseDrag, onMousePull, onMouseZoom } = mouse;
