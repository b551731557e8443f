import type { BackKeyHandler } from "./types";

const handlers = new Map<symbol, BackKeyHandler>();
let fallback: BackKeyHandler | undefined;

export function addHandler(handler: BackKeyHandler): () => void {
  const id = Symbol();
  handlers.set(id, handler);
  return () => handlers.delete(id);
}

export function setFallback(handler: BackKeyHandler): () => void {
  fallback = handler;
  return () => {
    if (fallback === handler) fallback = undefined;
  };
}

/** Returns false if no handler has handled the press. The press then closes the app. */
export function pressBackKey(): boolean {
  return [...handlers.values()].reverse().some((handler) => handler()) || (fallback?.() ?? false);
}
