import { afterAll } from "vitest";

// A component can still log a warning after the last test. If Vitest is closing the file then, the whole run fails.
afterAll(() => {
  for (const method of ["error", "warn", "log"] as const) console[method] = () => {};
});

/** Browser features that the app or its libraries use, but jsdom does not have. */
if (typeof window !== "undefined") {
  window.matchMedia ??= (media) => Object.assign(new EventTarget(), { media, matches: false }) as MediaQueryList;
  class InactiveObserver {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  Object.assign(window, { ResizeObserver: InactiveObserver, PerformanceObserver: InactiveObserver });
}
