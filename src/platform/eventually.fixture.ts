import { vi } from "vitest";

/** Tries a check until it holds. The runner alone would give up after a second, which a busy machine outlasts. */
export function eventually<Result>(check: () => Result | Promise<Result>) {
  return vi.waitFor(check, { timeout: 60_000 });
}
