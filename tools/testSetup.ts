/** What browsers have and jsdom lacks, and the app or its libraries use. */
if (typeof window !== "undefined") {
  window.matchMedia ??= (media) => Object.assign(new EventTarget(), { media, matches: false }) as MediaQueryList;
  class BlindObserver {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  Object.assign(window, { ResizeObserver: BlindObserver, PerformanceObserver: BlindObserver });
}
