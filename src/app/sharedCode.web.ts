declare global {
  /** How the bundler's runtime fetches code that loads on demand. It fetches each address once. */
  var __loadBundleAsync: (address: string) => Promise<void>;
}

/** A built page names the code that its on-demand parts share, instead of loading it; see tools/lib/quickStart.mjs. */
export function loadSharedCodeOnDemand() {
  const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!shared) return;
  const load = globalThis.__loadBundleAsync;
  // In this order, for a part that has arrived counts as ready to run.
  globalThis.__loadBundleAsync = (address) => load(shared).then(() => load(address));
}
