import { html } from "../../http/router";
import { Markup, markup, scriptValue } from "./markup";
import { pageStyle } from "./pageStyle";

interface PageParts {
  title: string;
  /** Colours of the simulated service. */
  accent?: string;
  onAccent?: string;
  content: Markup;
}

/**
 * Replaces the page's content instead of navigating, because a navigation inside a frame adds an entry to the browser's
 * history, and the app's back button would then have no visible effect.
 */
const submitInPlaceScript = new Markup(`<script>
addEventListener("submit", async (event) => {
  if (event.target.getAttribute("method") !== "post") return;
  event.preventDefault();
  const body = new URLSearchParams(new FormData(event.target, event.submitter));
  const answer = await fetch(event.target.getAttribute("action") ?? location.href, { method: "POST", body });
  document.open();
  document.write(await answer.text());
  document.close();
});
</script>`);

/** Inside the app's frame, hides the scrollbar and lets a mouse scroll by dragging, like the app itself. */
const appScrollScript = new Markup(`<script>
if (window.parent !== window) {
  document.documentElement.style.cssText = "scrollbar-width: none; user-select: none";
  let dragged = 0;
  addEventListener("dragstart", (event) => event.preventDefault());
  addEventListener("pointerdown", () => (dragged = 0));
  addEventListener("pointermove", ({ pointerType, buttons, movementY, target }) => {
    if (pointerType !== "mouse" || buttons !== 1 || target.closest("input, textarea")) return;
    dragged += Math.abs(movementY);
    scrollBy(0, -movementY);
  });
  addEventListener("click", (event) => {
    if (dragged <= 8 || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  }, true);
}
</script>`);

export function page({ title, accent = "#111111", onAccent = "#ffffff", content }: PageParts): Response {
  const { text } = markup`<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${pageStyle}</style>
</head>
<body style="--accent: ${accent}; --on-accent: ${onAccent}">
${content}
${submitInPlaceScript}
${appScrollScript}
</body>
</html>`;
  return html(text);
}

/**
 * Gives the page an origin of its own, because an external site must not share the storage of the app, which may be
 * served from the same address.
 */
export function withSeparateOrigin(response: Response): Response {
  response.headers.set("content-security-policy", "sandbox allow-scripts allow-forms allow-popups");
  return response;
}

/** A script that sends the page's result to the app, which then closes the page. */
export function sendResultScript(result: unknown): Markup {
  return markup`<script>
const text = ${scriptValue(JSON.stringify(result ?? null))};
if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
else window.parent.postMessage(text, "*");
</script>`;
}

export function closingPage(result: unknown, message = markup`<p class="hint">앱으로 돌아갑니다.</p>`): Response {
  return page({ title: "완료", content: markup`<main>${message}</main>${sendResultScript(result)}` });
}

/** Reads a form that one of these pages has sent. */
export async function readForm(request: Request): Promise<URLSearchParams> {
  return new URLSearchParams(await request.text());
}
