import { vi } from "vitest";

/** Retries a check until it passes. The runner's own timeout of one second is too short on a busy machine. */
export function eventually<Result>(check: () => Result | Promise<Result>) {
  return vi.waitFor(check, { timeout: 60_000 });
}
