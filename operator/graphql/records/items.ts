/*
 * Builds the record of an item as a given visitor may see it. `itemRecord` joins the stored fields
 * with computed ones, related records and the sale fields. The visitor decides `isFollowed`, the
 * seller's private fields and the direct trade notice. Related records are functions, so they are
 * built only when a query selects them.
 */
import { commissionOn } from "../../world/commission";
import { discountPercentage, type Item, imagesOf } from "../../world/items";
import { inspectionFee, type Purchase } from "../../world/purchases";
import type { User } from "../../world/users";
import type { GraphqlContext } from "../context";
import { categoryRecord, designerRecord, lineupRecord, productRecord } from "./catalogue";
import { colorRecord } from "./colors";
import { imageRecord } from "./images";
import { payoutRecord, userRecord } from "./users";

const MODIFIABLE: ReadonlySet<Item["status"]> = new Set(["DRAFT", "REJECTED", "PUBLISHED"]);

export function itemRecord(item: Item, context: GraphqlContext) {
  const { world, visitor } = context;
  // Runs for each item record, so an item whose seller is missing throws even when the query
  // doesn't ask for the seller.
  const seller = world.users.getOrThrow(item.sellerId);
  const designers = world.designers.getMany(item.designerId ? [item.designerId] : []);
  const category = world.categories.get(item.categoryId);
  const product = world.products.get(item.productId);
  const lineup = world.lineups.get(item.lineupId);
  // The stored item is spread first, so the fields below replace those of the same name, and
  // `saleFields` comes last and wins over both. `whenToGetIt` turns from a date string into
  // milliseconds.
  return {
    ...item,
    discountPercentage: discountPercentage(item),
    inspectionPrice: inspectionFee(item),
    country: "KOREA",
    priority: 0,
    firstPublishedAt: item.publishedAt,
    isOnlyInspection: item.transactionType === "INSPECTION",
    isAllowDirectTransaction: item.transactionType === "DIRECT",
    isCopiedItem: false,
    isShockDropItem: false,
    isItemModifiable: MODIFIABLE.has(item.status),
    isNameShouldBeClear: false,
    whenToGetIt: item.whenToGetIt ? Date.parse(item.whenToGetIt) : undefined,
    whenPurchasePrice:
      item.whenPurchasePrice === undefined ? undefined : { currencyType: "KRW", amount: item.whenPurchasePrice },
    isFollowed: visitor?.followedItemIds.has(item.id) ?? false,
    occuredChatCount: item.chatCount,
    // A deleted seller still exists in the world but is shown as undefined.
    seller: () => (seller.status === "DELETED" ? undefined : userRecord(seller, context)),
    designers: () => designers.map((designer) => designerRecord(designer, context)),
    product: () => product && productRecord(product, context),
    category: () => category && categoryRecord(category, world),
    lineup: () => lineup && lineupRecord(lineup, world),
    representativeColors: item.colors.map(colorRecord),
    thumbnailImage: item.thumbnail && imageRecord(world, item.thumbnail, "ITEM_THUMBNAIL"),
    images: imagesOf(item).map((image) => imageRecord(world, image)),
    extraImages: item.extraImages.map((image) => imageRecord(world, image)),
    consignmentDescription: item.isConsignment
      ? { highlight: "위탁 상품", normal: "검수를 마치고 바로 배송해요", group: "CONSIGNMENT" }
      : undefined,
    directTransactionDescription: () => directTradeOfItem(item, context),
    ...saleFields(item, context),
  };
}

/** Fees for everyone. Payout account and return address only for the seller. */
function saleFields(item: Item, { world, visitor }: GraphqlContext) {
  const commission = commissionOn(world, item);
  // With a discount, both rate fields hold the same number, which shows the commission as waived
  // in full. Without one, the discount fields are undefined.
  const fees = {
    sellerCommissionRate: commission.rate,
    sellerCommissionDiscountRate: commission.discount > 0 ? commission.rate : undefined,
    discountCommissionDescriptionLineResult:
      commission.discount > 0 ? { key: "첫 판매 혜택", value: "수수료 무료" } : undefined,
    willBeSettlementAmount: commission.settlement,
  };
  // A visitor who isn't signed in has no id, which can't equal the seller's, so they get the fees
  // alone.
  if (visitor?.id !== item.sellerId) return fees;

  const { addresses, payouts } = world.accounts.getOrThrow(item.sellerId);
  // The latest purchase of the item with a payment time, whatever its status is now.
  const sale = world.purchases.all.findLast(({ itemId, paidAt }) => itemId === item.id && paidAt);
  // The address chosen for that sale comes first, then the default one. Without a sale the id is
  // undefined and matches no entry, so the default is used; without a default the fields stay
  // undefined.
  const returningAddress = addresses.find(({ id }) => id === sale?.returningAddressId) ?? addresses.find(isDefault);
  // Follows the same order: the sale's payout account, then the default.
  const payout = payouts.find(({ id }) => id === sale?.payoutId) ?? payouts.find(isDefault);
  return {
    ...fees,
    returningAddress: returningAddress?.address,
    returningAddressName: returningAddress?.name,
    settlementMethod: payout && payoutRecord(payout),
  };
}

const isDefault = (choice: { isDefault: boolean }) => choice.isDefault;

function directTradeOfItem(item: Item, { world, visitor }: GraphqlContext) {
  const purchase = world.purchases.all.findLast(
    ({ itemId, transactionType, status }) => itemId === item.id && transactionType === "DIRECT" && status === "PAID",
  );
  // Only the two sides of the trade get the notice. A missing visitor matches neither id, so
  // `visitor` is certain to exist on the next line.
  if (!purchase || (visitor?.id !== purchase.buyerId && visitor?.id !== item.sellerId)) return undefined;
  return directTradeRecord(purchase, visitor);
}

/** The next step of a direct trade, for its buyer or seller. */
export function directTradeRecord({ id, itemId, buyerId }: Purchase, side: User) {
  // Anyone who isn't the buyer gets the seller's wording, so callers must pass one of the two
  // sides.
  const isBuyer = buyerId === side.id;
  return {
    title: "직거래가 진행 중이에요",
    description: isBuyer ? "상품을 받은 뒤 구매를 확정해 주세요." : "상품을 전달한 뒤 구매 확정을 요청해 주세요.",
    itemId,
    purchaseId: id,
    isBuyer,
  };
}
