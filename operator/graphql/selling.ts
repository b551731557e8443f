import { isFirstSale, SELLER_COMMISSION_RATE, sellerCommission } from "../world/commission";
import { dateInKorea } from "../world/durations";
import { newId } from "../world/ids";
import type { Item } from "../world/items";
import { announceItem } from "../world/keywordAlarms";
import { refusal, titledRefusal } from "../world/refusal";
import { isVisibleTo, needAmount, needEditable, needUnsold, startDraft } from "../world/selling";
import { attachPicture } from "../world/uploads";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { fromTime, isAmong, itemRecords } from "./items";
import { imageRecord } from "./records/images";
import { itemRecord } from "./records/items";

/** The seller chooses between a parcel and a meeting. What the house has decided for an item stays. */
function tradeOf({ transactionType }: Item, isDirect: boolean): Item["transactionType"] {
  if (transactionType !== "DELIVERY" && transactionType !== "DIRECT") return transactionType;
  return isDirect ? "DIRECT" : "DELIVERY";
}

type Changes = Input<"UpsertSellingItemArgs">;
type Sent = { [Member in keyof Changes]: NonNullable<Changes[Member]> };

/** What each member of an edit changes in the item. */
const EDITS: Record<Exclude<keyof Changes, "id">, (sent: Sent, item: Item) => Partial<Item>> = {
  condition({ condition }) {
    if (condition === "C" || condition === "D") throw refusal("더 이상 쓰지 않는 상태 등급입니다.");
    return { condition };
  },
  name: ({ name }) => ({ name }),
  subName: ({ subName }) => ({ subName }),
  priceAmount: ({ priceAmount }) => ({ price: priceAmount }),
  whenPurchasePriceAmount: ({ whenPurchasePriceAmount }) => ({ whenPurchasePrice: whenPurchasePriceAmount }),
  whenToGetIt: ({ whenToGetIt }) => (whenToGetIt ? { whenToGetIt: dateInKorea(new Date(whenToGetIt).getTime()) } : {}),
  whereToGetIt: ({ whereToGetIt }) => ({ whereToGetIt }),
  description: ({ description }) => ({ description }),
  designerIds: ({ designerIds: [designerId] = [] }) => (designerId ? { designerId } : {}),
  productId: ({ productId }) => ({ productId }),
  categoryId: ({ categoryId }) => ({ categoryId }),
  lineupId: ({ lineupId }) => ({ lineupId }),
  isAllowDirectTransaction: ({ isAllowDirectTransaction = false }, item) => ({
    transactionType: tradeOf(item, isAllowDirectTransaction),
  }),
  locationDescription: ({ locationDescription }) => ({ locationDescription }),
  representativeColors: ({ representativeColors }) => ({ colors: representativeColors }),
};

/** What was sent takes the place of what stood there; what was left out stays. */
function edit(item: Item, changes: Changes): Item {
  const sent: Sent = Object.fromEntries(Object.entries(changes).filter(([, value]) => value != null));
  const edits = Object.entries(EDITS).flatMap(([member, editOf]) => (member in sent ? editOf(sent, item) : []));
  return Object.assign(item, ...edits, { updatedAt: Date.now() });
}

function upsert(changes: Changes, context: GraphqlContext) {
  const { world, user } = context;
  needAmount(changes.priceAmount ?? 0, 0);
  needAmount(changes.whenPurchasePriceAmount ?? 0, 0);
  if (changes.isAllowDirectTransaction && !changes.locationDescription) {
    throw refusal("직거래 장소를 입력해주세요.");
  }
  const item = changes.id ? needEditable(world, user, changes.id) : startDraft(world, user);
  return itemRecord(edit(item, changes), context);
}

function commissionResult({ priceAmount }: Input<"SellerWillBeItemCommissionInput">, isWaived: boolean) {
  const { full, discount, settlement } = sellerCommission(priceAmount, isWaived);
  return {
    itemPriceAmount: priceAmount,
    commissionRate: SELLER_COMMISSION_RATE,
    commissionAmount: full,
    discountCommissionTitle: isWaived ? "첫 판매 혜택" : undefined,
    discountCommissionDescription: isWaived ? "첫 판매는 수수료가 없어요" : undefined,
    discountCommissionRate: isWaived ? SELLER_COMMISSION_RATE : 0,
    discountCommissionAmount: discount,
    discountedCommissionRate: isWaived ? 0 : SELLER_COMMISSION_RATE,
    isFirstSellBenefitTarget: isWaived,
    willBeSettlementAmount: settlement,
  };
}

/** Things that come in sizes do not sell without one. */
const SIZE_HELP: Record<string, string> = {
  SHOES: "사이즈를 적어 주세요. (예: 240)",
  CLOTHES: "사이즈를 적어 주세요. (예: 38, M)",
};

export const sellingOperations = {
  sellerCreateSellingItem: ({ createSellingItemArgs }, context) =>
    upsert({ ...createSellingItemArgs, id: undefined }, context),
  sellerUpdateSellingItem: ({ updateSellingItemArgs }, context) => upsert(updateSellingItemArgs, context),

  sellerCancelSellingItem({ itemId }, context) {
    const item = needUnsold(context.world, context.user, itemId);
    return itemRecord(Object.assign(item, { status: "CANCELED", updatedAt: Date.now() }), context);
  },

  sellerSoldExternalSellingItem({ itemId }, context) {
    const item = needEditable(context.world, context.user, itemId);
    if (item.status !== "PUBLISHED") throw refusal(`Cannot transition item from ${item.status}`);
    return itemRecord(Object.assign(item, { status: "SOLD_EXTERNAL", updatedAt: Date.now() }), context);
  },

  /** Every listing passes the review at once. */
  sellerRequestItemReview({ itemId }, context) {
    const item = needEditable(context.world, context.user, itemId);
    if (!item.name || item.price <= 0 || !item.designerId || item.extraImages.length === 0) {
      throw titledRefusal("판매를 시작할 수 없습니다.", "사진, 브랜드, 상품명, 가격을 모두 입력해 주세요.");
    }
    const now = Date.now();
    const isNew = item.publishedAt === undefined;
    item.publishedAt ??= now;
    Object.assign(item, { status: "PUBLISHED", rejectReason: undefined, updatedAt: now });
    if (isNew) announceItem(context.world, item);
    return itemRecord(item, context);
  },

  sellerUpdateItemPrice({ updateItemPriceInput: { itemId, priceAmount } }, context) {
    const item = needEditable(context.world, context.user, itemId);
    const price = needAmount(priceAmount, 1);
    const originPrice = price < item.price ? item.price : undefined;
    return itemRecord(Object.assign(item, { originPrice, price, updatedAt: Date.now() }), context);
  },

  sellerUpsertItemCommission: ({ selleUpsertItemCommissionInput }, { world, user }) =>
    commissionResult(selleUpsertItemCommissionInput, isFirstSale(world, user.id)),

  itemCategoryInputHelp({ itemCategoryInputHelpArgs: { categoryId } }, { world }) {
    const category = world.categories.get(categoryId);
    const top = world.categories.get(category?.parentId) ?? category;
    const description = SIZE_HELP[top?.nameTag ?? ""];
    return { description: description ?? "색상이나 소재를 적어 주세요.", isRequired: description !== undefined };
  },

  sellerListSellingItems({ listSellingItemsArgs }, context) {
    const { world, visitor } = context;
    const sellerId = listSellingItemsArgs.userId ?? context.user.id;
    const items = world.items.all
      .filter((item) => item.sellerId === sellerId && isVisibleTo(item, visitor))
      .filter(isAmong(listSellingItemsArgs.statusIn));
    return { count: items.length, items: itemRecords(fromTime(items, listSellingItemsArgs.fromAt), context) };
  },

  sellerSearchSellingItems({ searchItemsArgs }, context) {
    const { world, user } = context;
    const items = world.items.all.filter(
      ({ sellerId, name }) => sellerId === user.id && name.includes(searchItemsArgs.query ?? ""),
    );
    return { count: items.length, items: itemRecords(items, context) };
  },

  userGetItemCommissionResult: ({ sellerWillBeItemCommissionInput }, { world, user }) =>
    commissionResult(sellerWillBeItemCommissionInput, isFirstSale(world, user.id)),
  userGetItemCommissionResultWithOutFirstSeller: ({ sellerWillBeItemCommissionInput }) =>
    commissionResult(sellerWillBeItemCommissionInput, false),
  isFirstSellBenefitTarget: (_args, { world, user }) => isFirstSale(world, user.id),

  userCreateImageSignedUrl(
    { createImageSignedUrlInput: { imageType, mediaTargetId, mediaTargetType } },
    { world, user },
  ) {
    const { id } = world.uploads.add({
      id: newId("IM"),
      ownerId: user.id,
      imageType,
      targetType: mediaTargetType,
      targetId: mediaTargetId,
    });
    return {
      id,
      url: `${world.origin}/uploads`,
      key: id,
      contentType: "image/jpeg",
      policy: "local",
      xAmzAlgorithm: "AWS4-HMAC-SHA256",
      xAmzCredential: "local",
      xAmzDate: new Date().toISOString().replace(/[-:]|\.\d+/g, ""),
      xAmzSignature: newId(""),
    };
  },

  userCompleteImageUpload: ({ imageId }, { world, user }) =>
    imageRecord(world, attachPicture(world, user, imageId), world.uploads.need(imageId).imageType),

  /** The list comes with the last picture first. Pictures still on their way are named by the phone's own ids. */
  userReorderImages({ reorderImages }, { world, user }) {
    const item = needEditable(world, user, reorderImages.targetId);
    const wanted = reorderImages.imageIds.toReversed();
    const placeOf = ({ id, clientId = id }: Item["extraImages"][number]) => {
      const place = wanted.findIndex((name) => name === id || name === clientId);
      return place < 0 ? wanted.length : place;
    };
    item.extraImages.sort((one, other) => placeOf(one) - placeOf(other));
    return item.extraImages.map((image) => imageRecord(world, image));
  },

  userHideImage({ hideImageInput }, { world, user }) {
    const isMeant = ({ id, clientId }: Item["extraImages"][number]) =>
      id === hideImageInput.imageId || (clientId !== undefined && clientId === hideImageInput.clientId);
    const item = world.items.all.find(({ sellerId, extraImages }) => sellerId === user.id && extraImages.some(isMeant));
    const image = item?.extraImages.find(isMeant);
    if (!item || !image) throw refusal("이미 삭제된 사진입니다.");
    needEditable(world, user, item.id);
    item.extraImages.splice(item.extraImages.indexOf(image), 1);
    return imageRecord(world, image);
  },
} satisfies Operations<"pd">;
