import { html } from "../../http/router";
import { Markup, markup, scriptValue } from "./markup";
import { pageStyle } from "./pageStyle";

interface PageParts {
  title: string;
  /** Colours of the service whose page it is. */
  accent?: string;
  onAccent?: string;
  content: Markup;
}

/** A frame that went on to another page would leave a step behind, at which the app's back button does nothing. */
const answerInPlace = new Markup(`<script>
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

/** Shown inside the app, a page is scrolled as the app is: without bars, and by a mouse as by a finger. */
const scrollAsInApp = new Markup(`<script>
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
${answerInPlace}
${scrollAsInApp}
</body>
</html>`;
  return html(text);
}

/** Served from the app's own address, a page of somebody else's site would share its storage. This gives it an origin of its own. */
export function ofAnotherSite(response: Response): Response {
  response.headers.set("content-security-policy", "sandbox allow-scripts allow-forms allow-popups");
  return response;
}

/** Tells the app how the page ended; the app then takes the page away. */
export function tellApp(result: unknown): Markup {
  return markup`<script>
const text = ${scriptValue(JSON.stringify(result ?? null))};
if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
else window.parent.postMessage(text, "*");
</script>`;
}

export function closingPage(result: unknown, lastWords = markup`<p class="hint">앱으로 돌아갑니다.</p>`): Response {
  return page({ title: "완료", content: markup`<main>${lastWords}</main>${tellApp(result)}` });
}

/** What a form of these pages sends. */
export async function readForm(request: Request): Promise<URLSearchParams> {
  return new URLSearchParams(await request.text());
}
