import type { BackKeyHandler } from "./types";

const handlers = new Map<symbol, BackKeyHandler>();
let fallback: BackKeyHandler | undefined;

export function addHandler(handler: BackKeyHandler): () => void {
  const place = Symbol();
  handlers.set(place, handler);
  return () => handlers.delete(place);
}

export function setFallback(handler: BackKeyHandler): () => void {
  fallback = handler;
  return () => {
    if (fallback === handler) fallback = undefined;
  };
}

/** False when the press is to leave the app. */
export function pressBackKey(): boolean {
  return [...handlers.values()].reverse().some((handler) => handler()) || (fallback?.() ?? false);
}
