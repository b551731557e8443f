import type { Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { grouped } from "../world/amounts";
import type { Lineup } from "../world/catalogue";
import { imageAddress } from "../world/images";
import type { World } from "../world/world";
import { storePage, tellButton } from "./storePage";

function lineupTile({ id, name, productIds, designerId, thumbnail }: Lineup, world: World) {
  return markup`<button data-tell="${JSON.stringify({ lineUpData: { id, name, productIds } })}">
    <img src="${imageAddress(world.origin, thumbnail)}?w=200" alt="" loading="lazy">
    ${world.designers.need(designerId).localizedName} <strong>${name}</strong></button>`;
}

export const catalogueRoutes: Routes = {
  /** Every category with its lines of models; the chosen one goes to the app. */
  "GET /web/Dev_lineup"({ world }) {
    const tops = world.categories.all.filter(({ parentId }) => parentId === undefined);
    const jumps = tops.map(
      ({ id, name }) => markup`<span><button onclick="${id}.scrollIntoView()">${name}</button></span>`,
    );
    const sections = tops.map(({ id, name }) => {
      const lineups = world.lineups.all.filter(({ categoryIds }) => categoryIds.includes(id));
      return markup`<section id="${id}"><h2>${name}</h2>
        <div class="tiles small">${lineups.map((lineup) => lineupTile(lineup, world))}</div></section>`;
    });
    return storePage("카테고리", markup`<div class="chips">${jumps}</div>${sections}`);
  },

  /** What somebody sees who was sent a link to an item. */
  "GET /web/products/:id"({ params, world }) {
    const { id, name, subName, price, description, thumbnail } = world.items.need(params.id ?? "");
    return storePage(
      name,
      markup`${thumbnail && markup`<img src="${imageAddress(world.origin, thumbnail)}" alt="" width="100%">`}
        <h1>${name} ${subName}</h1><p class="sum">${grouped(price)}원</p><p>${description}</p>
        ${tellButton("앱에서 보기", { key: "DEEPLINK", deeplink: `vesk://items/${id}` }, "main")}`,
    );
  },
};
