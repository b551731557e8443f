/** Gives a framed page the channel that it finds on a phone. */
export const BRIDGE_SCRIPT = `window.ReactNativeWebView ??= { postMessage: (text) => parent.postMessage(String(text), "*") };`;

/** The page's window when the browser lets the app look into it, which it does for the app's own origin. */
export function openWindow(frame: HTMLIFrameElement): (Window & typeof globalThis) | undefined {
  const page = frame.contentDocument?.defaultView;
  return page ?? undefined;
}

export function runIn(page: Window, script: string): void {
  const element = page.document.createElement("script");
  element.textContent = script;
  page.document.documentElement.append(element);
  element.remove();
}

/** Links, forms and scripts that lead to another page ask first. */
export function guardMoves(page: Window & typeof globalThis, shouldLoad: (address: string) => boolean): void {
  if (!("navigation" in page)) return;
  page.navigation.addEventListener("navigate", (event) => {
    if (event.cancelable && !event.hashChange && !shouldLoad(event.destination.url)) event.preventDefault();
  });
}
