/** Why a layer closes. "signOut" also applies when another user signs in. */
export type CloseReason = "back" | "outside" | "link" | "signOut";

/** Something that covers the screen: a popup, a sheet, a menu or a spinner. */
export interface Layer {
  /** The levels of the nested layer stacks, the outermost first. A higher level covers a lower one. */
  path: readonly number[];
  /** Layers of the same level cover each other in this order. */
  order: number;
  /** A spinner covers the screen, but the user has not gone on. */
  isSpinner?: boolean;
  /** Whether the close animation is running. The back key must then not leave the screen, so the layer is still listed. */
  isClosing?: () => boolean;
  /** False while a screen covers the layer together with the page below it. */
  isInFront: () => boolean;
  /** The parts of the layer with unsent text. */
  unsentParts: ReadonlySet<symbol>;
  /** Decides for each reason whether the layer closes. */
  close: (reason: CloseReason) => void;
}

/** Everything that covers the screen. The back key, taps outside, links and sign-out close layers through this list. */
let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function update(next: readonly Layer[]) {
  layers = next;
  for (const listener of listeners) listener();
}

export function addLayer(layer: Layer) {
  update([...layers, layer]);
  return () => update(layers.filter((other) => other !== layer));
}

/** Call it when a layer starts to close, or opens again while it is closing. */
export const announceLayerChange = () => update(layers);

export function watchLayers(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

let lastOrder = 0;
export const nextLayerOrder = () => ++lastOrder;

/** Positive if `a` is drawn above `b`. */
function compareLayers(a: Layer, b: Layer): number {
  const depth = a.path.findIndex((level, index) => level !== b.path[index]);
  const difference = depth < 0 ? 0 : (a.path[depth] ?? 0) - (b.path[depth] ?? 0);
  return difference || a.order - b.order;
}

/** The visible layers, the top one last. */
export const getVisibleLayers = () => layers.filter((layer) => layer.isInFront()).sort(compareLayers);

/** False from the start of the close animation. */
export const isLayerOpen = (layer: Layer) => layers.includes(layer) && !layer.isClosing?.();

export const hasUnsentText = () => layers.some(({ unsentParts }) => unsentParts.size > 0);

/** Closes all layers, also those with unsent text. */
export function closeLayers(reason: CloseReason) {
  for (const layer of [...layers].sort(compareLayers).reverse()) layer.close(reason);
}
