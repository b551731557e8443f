import type { Mouse } from "./types";

/** No-op: phones treat a mouse like a finger. */
const mouse: Mouse = { enableMouseDrag() {}, onMousePull: () => () => {}, onMouseZoom: () => () => {} };

export const { enableMouseDrag, onMousePull, onMouseZoom } = mouse;
