/** Creates an event without data. `subscribe` returns a function that unsubscribes. */
export function createSignal() {
  const listeners = new Set<() => void>();
  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }
  function notify() {
    for (const listener of listeners) listener();
  }
  return { subscribe, notify };
}
