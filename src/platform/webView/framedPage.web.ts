/** Defines `window.ReactNativeWebView`, with which pages on phones send messages to the app. */
export const BRIDGE_SCRIPT = `window.ReactNativeWebView ??= { postMessage: (text) => parent.postMessage(String(text), "*") };`;

/** Returns undefined for pages of other origins, because the browser denies access to their window. */
export function getPageWindow(frame: HTMLIFrameElement): (Window & typeof globalThis) | undefined {
  const page = frame.contentDocument?.defaultView;
  return page ?? undefined;
}

/**
 * Whether the load of an inaccessible page has failed. The browser does not tell: it also reports its own error page as
 * loaded.
 */
export async function hasLoadFailed(address: string): Promise<boolean> {
  return fetch(address, { method: "HEAD", mode: "no-cors" }).then(
    () => false,
    () => true,
  );
}

export function runScriptIn(page: Window, script: string): void {
  const element = page.document.createElement("script");
  element.textContent = script;
  page.document.documentElement.append(element);
  element.remove();
}

/** Calls `shouldLoad` before a link, a form or a script opens another page. */
export function guardNavigation(page: Window & typeof globalThis, shouldLoad: (address: string) => boolean): void {
  if (!("navigation" in page)) return;
  page.navigation.addEventListener("navigate", (event) => {
    if (event.cancelable && !event.hashChange && !shouldLoad(event.destination.url)) event.preventDefault();
  });
}
