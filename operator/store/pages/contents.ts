/*
 * Serves one editorial page with tiles for items on sale. The text is the same for all ids; the id
 * from the path only travels on in each tile's message.
 */
import type { Routes } from "../../http/router";
import { markup } from "../../outside/pages/markup";
import { formatAmount } from "../../world/amounts";
import { imageAddress } from "../../world/images";
import { type Item, isOnSale } from "../../world/items";
import { storePageWithHeader } from "./pageWithHeader";

/**
 * An upper limit: with fewer items on sale, the page shows fewer tiles.
 */
const ITEM_COUNT = 6;

function itemTile(origin: string, contentsId: string, item: Item) {
  const { id, name, price, condition, status, sellerId, thumbnail } = item;
  // The seller's id and the item's name are nested under seller and product, while the item has
  // them as flat fields.
  const message = {
    key: "DETAIL",
    id,
    price,
    condition,
    status,
    contentsId,
    seller: { id: sellerId },
    product: { name },
  };
  return markup`<button data-message="${JSON.stringify(message)}">
    ${thumbnail && markup`<img src="${imageAddress(origin, thumbnail)}" alt="">`}${name}<strong>${formatAmount(price)}원</strong></button>`;
}

/**
 * The filter runs before the slice, so items that are not on sale do not use up any of the six
 * places.
 */
export const contentsRoutes: Routes = {
  /** An editorial article with items that open in the app. */
  "GET /web/contents/:id": ({ params: { id = "" }, world }) =>
    storePageWithHeader(
      world.origin,
      "에디터의 선택",
      markup`<h1>오래 들수록 좋은 것들</h1><p class="lead">유행이 지나도 값이 떨어지지 않는 아이템을 골랐습니다.</p>
      <div class="tiles">${world.items.all
        .filter(isOnSale)
        .slice(0, ITEM_COUNT)
        .map((item) => itemTile(world.origin, id, item))}</div>`,
    ),
};
