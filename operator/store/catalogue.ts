/*
 * Builds two pages from the world's data: a list of lineups grouped by category, and a single
 * item. In both, the user's choice leaves the page as a message attached to a button, not as a
 * link to another page. The handlers read the world on each request, so changes to it show up on
 * the next load.
 */
import type { Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { formatAmount } from "../world/amounts";
import type { Lineup } from "../world/catalogue";
import { imageAddress } from "../world/images";
import type { World } from "../world/world";
import { messageButton, storePage } from "./storePage";

function lineupTile({ id, name, productIds, designerId, thumbnail }: Lineup, world: World) {
  // The images load lazily because the page holds the lineups of all top categories at once.
  return markup`<button data-message="${JSON.stringify({ lineUpData: { id, name, productIds } })}">
    <img src="${imageAddress(world.origin, thumbnail)}?w=200" alt="" loading="lazy">
    ${world.designers.getOrThrow(designerId).localizedName} <strong>${name}</strong></button>`;
}

export const catalogueRoutes: Routes = {
  /** Lists every category with its lineups. The app receives the chosen one. */
  "GET /web/Dev_lineup"({ world }) {
    // Subcategories get no section. A lineup appears under each top category whose id is in its
    // categoryIds, so it can appear more than once.
    const topCategories = world.categories.all.filter(({ parentId }) => parentId === undefined);
    // The handler uses the section's id as a global variable, which browsers provide for elements
    // with an id. This works only while category ids are valid JavaScript identifiers and equal
    // the section ids below.
    const jumpButtons = topCategories.map(
      ({ id, name }) => markup`<span><button onclick="${id}.scrollIntoView()">${name}</button></span>`,
    );
    const sections = topCategories.map(({ id, name }) => {
      const lineups = world.lineups.all.filter(({ categoryIds }) => categoryIds.includes(id));
      return markup`<section id="${id}"><h2>${name}</h2>
        <div class="tiles small">${lineups.map((lineup) => lineupTile(lineup, world))}</div></section>`;
    });
    return storePage("카테고리", markup`<div class="chips">${jumpButtons}</div>${sections}`);
  },

  /** The page behind a shared link to an item. */
  "GET /web/products/:id"({ params, world }) {
    const { id, name, subName, price, description, thumbnail } = world.items.getOrThrow(params.id ?? "");
    return storePage(
      name,
      markup`${thumbnail && markup`<img src="${imageAddress(world.origin, thumbnail)}" alt="" width="100%">`}
        <h1>${name} ${subName}</h1><p class="sum">${formatAmount(price)}원</p><p>${description}</p>
        ${messageButton("앱에서 보기", { key: "DEEPLINK", deeplink: `vesk://items/${id}` }, "main")}`,
    );
  },
};
