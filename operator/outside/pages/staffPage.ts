import { type Markup, markup } from "./markup";
import { page } from "./page";

/** A page on which one does what happens behind the app, with a card for each case. */
export function staffPage(title: string, hint: string, cards: Markup[]): Response {
  return page({
    title,
    content: markup`<main class="wide"><h1>${title}</h1>
<p class="hint">${hint} <a href="/operator">로컬 운영자</a></p>
<div class="row cards">${cards}</div></main>`,
  });
}

/** A button for each step that is open. They post to the page that they are on. */
export function stepButtons(id: string, steps: (readonly [name: string, step: { label: string }])[]): Markup {
  return markup`<form method="post"><input type="hidden" name="id" value="${id}">
${steps.map(([name, { label }]) => markup`<button name="step" value="${name}">${label}</button>`)}
</form>`;
}
