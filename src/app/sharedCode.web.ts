declare global {
  /** The bundler's runtime loads dynamic imports with this function. It fetches each address only once. */
  var __loadBundleAsync: (address: string) => Promise<void>;
}

/** Loads the shared bundle with the first dynamic import. `tools/lib/quickStart.mjs` takes it out of the built page. */
export function loadSharedCodeOnDemand() {
  const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!shared) return;
  const load = globalThis.__loadBundleAsync;
  // The shared bundle must come first, because the runtime runs imported code as soon as it has loaded.
  globalThis.__loadBundleAsync = (address) => load(shared).then(() => load(address));
}
