import { type Markup, markup } from "../outside/pages/markup";
import { page } from "../outside/pages/page";

/** Hands what a button stands for to the app, and shows what the app hands to the page. */
const bridge = markup`<script>
function tellApp(text) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, "*");
}
document.addEventListener("click", ({ target }) => {
  const button = target.closest("[data-tell]");
  if (button) tellApp(button.dataset.tell);
});
window.addEventListener("message", ({ data }) => {
  const log = document.getElementById("received");
  if (log && typeof data === "string") log.textContent += data + "\\n";
});
</script>`;

export function storePage(title: string, content: Markup): Response {
  return page({ title, content: markup`${bridge}<main>${content}</main>` });
}

/** A button that sends the app a message. */
export function tellButton(label: string, message: object, kind: "main" | "choice" = "choice"): Markup {
  return markup`<button class="${kind}" data-tell="${JSON.stringify(message)}">${label}</button>`;
}
