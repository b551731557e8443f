/*
 * Builds the HTML pages that the app shows in a web view, and the message channel between page and
 * app. messageButton writes a message as JSON into `data-message`; the click listener in the
 * bridge finds it there and posts it to the React Native web view, or to the parent window when
 * there is none. In the other direction, onAppMessage accepts only strings that start with "{",
 * and gives its handler the parsed message and the raw text. storePage puts styles and bridge into
 * every page it makes.
 */
import { type Markup, markup } from "../outside/pages/markup";
import { page } from "../outside/pages/page";

/** Sends the message of a pressed button to the app, and shows the messages that the app sends. */
const bridge = markup`<script>
function postToApp(text) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, "*");
}
document.addEventListener("click", ({ target }) => {
  const button = target.closest("[data-message]");
  if (button) postToApp(button.dataset.message);
});
function onAppMessage(handler) {
  // Android sends the app's messages to the document, other platforms to the window.
  for (const target of [window, document]) target.addEventListener("message", ({ data }) => {
    if (typeof data === "string" && data.startsWith("{")) handler(JSON.parse(data), data);
  });
}
onAppMessage((_message, text) => document.getElementById("received")?.append(text + "\\n"));
</script>`;

/**
 * The `!important` lets the `hidden` attribute win over rules such as `.chips` and `.tiles`, whose
 * own `display` would otherwise keep a hidden element visible.
 */
const storeStyle = markup`<style>
[hidden] { display: none !important; }
.back-header { position: sticky; top: 0; z-index: 1; display: grid; place-items: center; height: 52px; margin: -24px -20px 24px; background: #fff; font-size: 16px; font-weight: 600; }
.back-header button { position: absolute; left: 0; width: 56px; margin: 0; background: none; line-height: 0; }
.lead { margin: 4px 0 20px; color: #616166; }
section > p:last-child { margin: 0; color: #444447; }
.question { margin: 8px 0; padding: 0 18px; border-radius: 12px; background: #fff; }
.question summary { display: flex; align-items: center; justify-content: space-between; gap: 16px; padding: 16px 0; font-weight: 600; cursor: pointer; }
.question summary::after { content: ""; flex: none; width: 7px; height: 7px; border: solid #8b8b92; border-width: 0 1.5px 1.5px 0; transform: translateY(-2px) rotate(45deg); }
.question[open] summary::after { transform: translateY(2px) rotate(225deg); }
h1 + form { margin-top: 16px; }
.question p { margin: 0; padding-bottom: 16px; color: #616166; }
.chips { display: flex; flex-wrap: wrap; gap: 6px; margin: 12px 0 16px; }
.chips span { display: flex; padding: 0 6px; border-radius: 18px; background: #e9e9ec; }
.chips button { width: auto; min-height: 34px; margin: 0; padding: 0 6px; background: none; font-size: 13px; }
.tiles { display: grid; grid-template-columns: 1fr 1fr; gap: 16px 10px; align-items: start; }
.tiles button { margin: 0; padding: 0; background: none; font-size: 13px; font-weight: 400; text-align: left; }
.tiles img { display: block; width: 100%; aspect-ratio: 1; margin-bottom: 6px; border-radius: 8px; }
.tiles strong { display: block; font-size: 15px; }
.tiles.small { grid-template-columns: repeat(3, 1fr); }
.tiles.small strong { font-size: 13px; }
.tools { margin-top: 40px; color: #8b8b92; font-size: 12px; }
.tools summary { cursor: pointer; }
.tools pre { white-space: pre-wrap; overflow-wrap: anywhere; }
</style>`;

export function storePage(title: string, content: Markup): Response {
  // The bridge stands before the content, so scripts inside the content can call postToApp and
  // onAppMessage while the page is still loading.
  return page({ title, content: markup`${storeStyle}${bridge}<main>${content}</main>` });
}

export function messageButton(label: string, message: object, kind: "main" | "plain" | "choice" = "choice"): Markup {
  // The message travels as text: `{ type: "close" }` reaches the app as `{"type":"close"}`. The
  // listener uses `closest`, so a click on a picture inside the label counts too.
  return markup`<button class="${kind}" data-message="${JSON.stringify(message)}">${label}</button>`;
}
