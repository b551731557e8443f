import { onOutsideServiceEvent, requestOutsideService } from "../operatorLink";
import type { Realtime } from "./types";

async function readRealtimeValue(path: string): Promise<unknown> {
  const { value } = await (await requestOutsideService("realtime", undefined, { path })).json();
  return value;
}

/** Calls `onChange` with each new value of the path and the previous one, which is undefined for the first value. */
function watch(path: string, onChange: (value: unknown, previous: { value: unknown } | undefined) => void): () => void {
  let last: { value: unknown } | undefined;
  let latestReadId = 0;

  const read = async () => {
    latestReadId += 1;
    const readId = latestReadId;
    const value = await readRealtimeValue(path);
    if (readId !== latestReadId || (last && isSame(last.value, value))) return;
    const previous = last;
    last = { value };
    onChange(value, previous);
  };
  const readAndIgnoreErrors = () => void read().catch(() => undefined);

  const stopListening = onOutsideServiceEvent<{ path: string }>("realtime", (changed) => {
    if (isAboveOrBelow(changed.path, path)) readAndIgnoreErrors();
  });
  readAndIgnoreErrors();
  return () => {
    latestReadId = Number.POSITIVE_INFINITY;
    stopListening();
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** True if one path contains the other, or if they are equal. */
function isAboveOrBelow(one: string, other: string): boolean {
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
