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
