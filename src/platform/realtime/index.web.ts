import { askOutside, onOutsideEvent } from "../operatorLink";
import type { Realtime } from "./types";

async function readRealtimeValue(path: string): Promise<unknown> {
  const { value } = await (await askOutside("realtime", undefined, { path })).json();
  return value;
}

/** Calls back with each new value of the path and the one before it; the first has none before it. */
function watch(path: string, onChange: (value: unknown, previous: { value: unknown } | undefined) => void): () => void {
  let last: { value: unknown } | undefined;
  let newestReading = 0;

  const read = async () => {
    newestReading += 1;
    const reading = newestReading;
    const value = await readRealtimeValue(path);
    if (reading !== newestReading || (last && isSame(last.value, value))) return;
    const previous = last;
    last = { value };
    onChange(value, previous);
  };
  const readQuietly = () => void read().catch(() => undefined);

  const stopListening = onOutsideEvent<{ path: string }>("realtime", (changed) => {
    if (overlap(changed.path, path)) readQuietly();
  });
  readQuietly();
  return () => {
    newestReading = Number.POSITIVE_INFINITY;
    stopListening();
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** One path holds the other. */
function overlap(one: string, other: string): boolean {
  const [a, b] = [partsOf(one), partsOf(other)];
  return a.every((part, level) => level >= b.length || part === b[level]);
}

const partsOf = (path: string) => path.split("/").filter(Boolean);

const childrenOf = (value: unknown): Record<string, unknown> =>
  typeof value === "object" && value !== null ? { ...value } : {};

const realtime: Realtime = {
  readRealtimeValue,
  onRealtimeValue: (path, handler) => watch(path, (value) => handler(value)),
  onRealtimeChildChanged: (path, handler) =>
    watch(path, (value, previous) => {
      const before = childrenOf(previous?.value);
      for (const [key, child] of Object.entries(childrenOf(value))) {
        if (key in before && !isSame(before[key], child)) handler(child, key);
      }
    }),
};

export const { onRealtimeValue, onRealtimeChildChanged } = realtime;
export { readRealtimeValue };
