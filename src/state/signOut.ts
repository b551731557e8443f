import { makeVar } from "@apollo/client/cache";

const personalResets: (() => void)[] = [];
const listeners = new Set<() => void>();

/** A reactive variable whose value belongs to the signed-in person: it starts anew when that person leaves. */
export function makePersonalVar<T>(initial: T) {
  const holder = makeVar(initial);
  personalResets.push(() => holder(initial));
  return holder;
}

/**
 * Runs after a signed-in person has left, so that whatever was fetched for them can be dropped.
 * The server also refuses visitors who never signed in; their lists stay, and no listener runs.
 */
export function onSignOut(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function resetPersonalVars() {
  for (const reset of personalResets) reset();
}

export function announceSignOut() {
  for (const listener of listeners) listener();
}
