import type { BackKeyHandler, BackKeyPolicy } from "./types";

const handlers = new Map<symbol, BackKeyHandler>();
let policy: BackKeyPolicy | undefined;

export function addHandler(handler: BackKeyHandler): () => void {
  const id = Symbol();
  handlers.set(id, handler);
  return () => handlers.delete(id);
}

export function setPolicy(newPolicy: BackKeyPolicy): () => void {
  policy = newPolicy;
  return () => {
    if (policy === newPolicy) policy = undefined;
  };
}

/** Returns false if no handler has handled the press. The press then closes the app. */
export function pressBackKey(): boolean {
  const all = [policy?.before, ...[...handlers.values()].reverse(), policy?.after];
  return all.some((handler) => handler?.());
}
