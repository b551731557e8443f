import type { PartOf } from "@/api/gateway/codec";
import {
  SellingGetItemDetailResult_FloatingButtonType as Buttons,
  type SellingGetItemDetailResult_Item,
} from "@/api/protocol/selling";
import { type Item, isOnSale, isSold } from "../world/items";
import type { GatewayContext } from "./context";
import { lineupRecord } from "./records/catalogue";
import { itemRecord } from "./records/items";
import { userRecord } from "./records/users";
import { optional } from "./records/values";

const INSPECTION_PRICE = "<div>정품 검수 <b>무료</b> (100만원 이상 상품)</div>";

/** What the bar at the foot of the product page offers this viewer. */
function buttonsFor(item: Item, { visitor }: GatewayContext) {
  if (item.external) return Buttons.EXTERNAL_ITEM;
  if (item.sellerId === visitor?.id) return Buttons.SHARED_ORADEL;
  if (isOnSale(item)) return Buttons.BUY;
  return isSold(item) ? Buttons.CONFIRMED : Buttons.CANCELED;
}

const UNPURCHASABLE: Partial<Record<Item["status"], string>> = {
  CANCELED: "삭제된 판매글입니다.",
  FAKE: "정품이 아닌 것으로 확인된 상품입니다.",
  HIDE: "숨김 처리된 판매글입니다.",
  REJECTED: "게시가 거절된 판매글입니다.",
};

/** Everything that the product page shows around one item. */
export function itemDetail(item: Item, context: GatewayContext): PartOf<SellingGetItemDetailResult_Item> {
  const { world, visitor } = context;
  const seller = world.users.need(item.sellerId);
  const sellersItems = world.items.all.filter(({ sellerId }) => sellerId === seller.id);
  const lineup = world.lineups.get(item.lineupId);
  return {
    item: itemRecord(item, context),
    seller: userRecord(world, seller),
    sellerDisplayedItemCount: sellersItems.filter(isOnSale).length,
    sellerSoldItemCount: sellersItems.filter(isSold).length,
    unpurchasableReason: optional(UNPURCHASABLE[item.status]),
    itemLabel: isSold(item) ? { value: "거래완료" } : undefined,
    floatingButtonType: buttonsFor(item, context),
    isDeleted: item.status === "CANCELED",
    itemInformationDescription: {
      whenToGetIt: optional(item.whenToGetIt || undefined),
      whereToGetIt: { value: item.whereToGetIt },
      whenPurchasePriceAmount: item.whenPurchasePrice,
      locationDescription: { value: item.locationDescription },
      description: { value: item.description },
    },
    freeInstallmentCardList: { maximumInstallmentMonth: 12, maximumFreeInstallmentMonth: 6 },
    inspectionPriceHtml: INSPECTION_PRICE,
    lineup: lineup && lineupRecord(world, lineup),
    signUpBenefit: visitor ? undefined : { priceKrwAmount: { value: 10_000 } },
  };
}
