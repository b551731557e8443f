import type { Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { imageAddress } from "../world/images";
import { storePage, tellButton } from "./storePage";

export const catalogueRoutes: Routes = {
  /** Every category with its lines of models; the chosen one goes to the app. */
  "GET /web/Dev_lineup": ({ world }) =>
    storePage(
      "카테고리",
      markup`${world.categories.all
        .filter(({ parentId }) => parentId === undefined)
        .map(
          ({ id, name }) =>
            markup`<section><h2>${name}</h2>${world.lineups.all
              .filter(({ categoryIds }) => categoryIds.includes(id))
              .map((lineup) =>
                tellButton(`${world.designers.need(lineup.designerId).localizedName} ${lineup.name}`, {
                  lineUpData: { id: lineup.id, name: lineup.name, productIds: lineup.productIds },
                }),
              )}</section>`,
        )}`,
    ),

  /** What somebody sees who was sent a link to an item. */
  "GET /web/products/:id"({ params, world }) {
    const { id, name, subName, price, description, thumbnail } = world.items.need(params.id ?? "");
    return storePage(
      name,
      markup`${thumbnail && markup`<img src="${imageAddress(world.origin, thumbnail)}" alt="" width="100%">`}
        <h1>${name} ${subName}</h1><p class="sum">${price.toLocaleString()}원</p><p>${description}</p>
        ${tellButton("앱에서 보기", { key: "DEEPLINK", deeplink: `vesk://items/${id}` }, "main")}`,
    );
  },
};
