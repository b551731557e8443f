/*
 * Gives the staff pages their common frame and the cards for orders and consignments. `staffPage`
 * wraps content in navigation, title and an English note, and passes it on to `page`. `caseCard`
 * renders a form whose posted `id` and `step` name the case and the action to take.
 */
import { imageAddress, type StoredImage } from "../../world/images";
import { type Markup, markup } from "./markup";
import { page } from "./page";

/**
 * The order here is the order of the links. The keys also limit which paths `staffPage` accepts,
 * so a new page needs an entry first.
 */
const PAGES = {
  "/operator": "로컬 운영자",
  "/operator/orders": "진행 중인 거래",
  "/operator/consignments": "위탁 / 매입 신청",
  "/operator/fraud-records": "사기 이력",
};

const staffStyle = markup`<style>
nav { display: flex; flex-wrap: wrap; gap: 6px; margin-bottom: 24px; }
nav a { padding: 7px 14px; border-radius: 18px; background: #e9e9ec; font-size: 14px; font-weight: 600; text-decoration: none; }
nav a[aria-current] { background: #111; color: #fff; }
nav a:last-child { margin-left: auto; background: #fff; }
.note { margin: -8px 0 14px; color: #767676; font-size: 13px; }
h1 + .note { margin: 0 0 20px; font-size: 14px; }
.cards img { float: right; width: 56px; height: 56px; margin-left: 10px; border-radius: 8px; }
</style>`;

/** An English explanation for developers. The buttons are in Korean, like the app. */
export const englishNote = (text: string) => markup`<p class="note" lang="en">${text}</p>`;

/** A page on which a developer acts as the shop's staff. */
export function staffPage(path: keyof typeof PAGES, about: string, content: Markup): Response {
  // For the other pages the comparison gives false, which `markup` inserts as nothing, so just the
  // current page's link is marked.
  const links = Object.entries(PAGES).map(
    ([href, name]) => markup`<a href="${href}" ${href === path && markup`aria-current="page"`}>${name}</a>`,
  );
  return page({
    title: PAGES[path],
    content: markup`${staffStyle}<main class="wide"><nav>${links}<a href="/" target="_blank">앱 열기</a></nav>
<h1>${PAGES[path]}</h1>${englishNote(about)}${content}</main>`,
  });
}

interface CardContents {
  id: string;
  title: string;
  picture?: StoredImage;
  state: string;
  people: string;
  /**
   * The name is posted back when the button is pressed; the label is what staff read.
   */
  steps: [name: string, step: { label: string }][];
}

/** An order or a consignment, with a button for each available step. */
export function caseCard(origin: string, { id, title, picture, state, people, steps }: CardContents): Markup {
  // The form has no action, so it posts to the page it is shown on, whose POST route has to read
  // `id` and `step`. Without steps the form has no button and a hint says so. A missing picture is
  // left out.
  return markup`<section aria-label="${id}">
${picture && markup`<img alt="" loading="lazy" src="${imageAddress(origin, picture)}">`}<h2>${title}</h2>
<p>${state}<br><span class="hint">${people}<br>${id}</span></p>
<form method="post"><input type="hidden" name="id" value="${id}">
${steps.map(([name, { label }]) => markup`<button name="step" value="${name}">${label}</button>`)}
</form>${steps.length === 0 && markup`<p class="hint">지금은 운영자가 할 일이 없습니다.</p>`}</section>`;
}
