import { isFirstSale, SELLER_COMMISSION_RATE, sellerCommission } from "../world/commission";
import { dateInKorea } from "../world/durations";
import { newId } from "../world/ids";
import type { Item } from "../world/items";
import { refusal, titledRefusal } from "../world/refusal";
import {
  announceNewItem,
  isVisibleTo,
  requireAmount,
  requireEditable,
  requireUnsold,
  startDraft,
} from "../world/selling";
import { attachPicture } from "../world/uploads";
import type { GraphqlContext, Operations } from "./context";
import type { Input } from "./input";
import { createdUntil, hasStatusIn, itemRecords } from "./items";
import { imageRecord } from "./records/images";
import { itemRecord } from "./records/items";

/** The seller can only switch between delivery and direct trade. Types set by the shop stay. */
function chooseTransactionType({ transactionType }: Item, isDirect: boolean): Item["transactionType"] {
  if (transactionType !== "DELIVERY" && transactionType !== "DIRECT") return transactionType;
  return isDirect ? "DIRECT" : "DELIVERY";
}

type Changes = Input<"UpsertSellingItemArgs">;
type SentValues = { [Member in keyof Changes]: NonNullable<Changes[Member]> };

/** The changes of the item for each field of the input. */
const EDITS: Record<Exclude<keyof Changes, "id">, (sent: SentValues, item: Item) => Partial<Item>> = {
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
    transactionType: chooseTransactionType(item, isAllowDirectTransaction),
  }),
  locationDescription: ({ locationDescription }) => ({ locationDescription }),
  representativeColors: ({ representativeColors }) => ({ colors: representativeColors }),
};

/** Fields that were not sent keep their value. */
function applyChanges(item: Item, changes: Changes): Item {
  const sent: SentValues = Object.fromEntries(Object.entries(changes).filter(([, value]) => value != null));
  const edits = Object.entries(EDITS).flatMap(([member, editOf]) => (member in sent ? editOf(sent, item) : []));
  return Object.assign(item, ...edits, { updatedAt: Date.now() });
}

function upsert(changes: Changes, context: GraphqlContext) {
  const { world, user } = context;
  requireAmount(changes.priceAmount ?? 0, 0);
  requireAmount(changes.whenPurchasePriceAmount ?? 0, 0);
  if (changes.isAllowDirectTransaction && !changes.locationDescription) {
    throw refusal("직거래 장소를 입력해주세요.");
  }
  const item = changes.id ? requireEditable(world, user, changes.id) : startDraft(world, user);
  return itemRecord(applyChanges(item, changes), context);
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

/** Categories whose items need a size. */
const SIZE_HELP: Record<string, string> = {
  SHOES: "사이즈를 적어 주세요. (예: 240)",
  CLOTHES: "사이즈를 적어 주세요. (예: 38, M)",
};

export const sellingOperations = {
  sellerCreateSellingItem: ({ createSellingItemArgs }, context) =>
    upsert({ ...createSellingItemArgs, id: undefined }, context),
  sellerUpdateSellingItem: ({ updateSellingItemArgs }, context) => upsert(updateSellingItemArgs, context),

  sellerCancelSellingItem({ itemId }, context) {
    const item = requireUnsold(context.world, context.user, itemId);
    return itemRecord(Object.assign(item, { status: "CANCELED", updatedAt: Date.now() }), context);
  },

  sellerSoldExternalSellingItem({ itemId }, context) {
    const item = requireEditable(context.world, context.user, itemId);
    if (item.status !== "PUBLISHED") throw refusal(`Cannot transition item from ${item.status}`);
    return itemRecord(Object.assign(item, { status: "SOLD_EXTERNAL", updatedAt: Date.now() }), context);
  },

  /** Every item passes the review at once. */
  sellerRequestItemReview({ itemId }, context) {
    const item = requireEditable(context.world, context.user, itemId);
    if (!item.name || item.price <= 0 || !item.designerId || item.extraImages.length === 0) {
      throw titledRefusal("판매를 시작할 수 없습니다.", "사진, 브랜드, 상품명, 가격을 모두 입력해 주세요.");
    }
    const now = Date.now();
    const isNew = item.publishedAt === undefined;
    item.publishedAt ??= now;
    Object.assign(item, { status: "PUBLISHED", rejectReason: undefined, updatedAt: now });
    if (isNew) announceNewItem(context.world, item);
    return itemRecord(item, context);
  },

  sellerUpdateItemPrice({ updateItemPriceInput: { itemId, priceAmount } }, context) {
    const item = requireEditable(context.world, context.user, itemId);
    const price = requireAmount(priceAmount, 1);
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
      .filter(hasStatusIn(listSellingItemsArgs.statusIn));
    return { count: items.length, items: itemRecords(createdUntil(items, listSellingItemsArgs.fromAt), context) };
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
    imageRecord(world, attachPicture(world, user, imageId), world.uploads.getOrThrow(imageId).imageType),

  /** `imageIds` starts with the last picture. It contains the app's own ids for pictures that are still uploading. */
  userReorderImages({ reorderImages }, { world, user }) {
    const item = requireEditable(world, user, reorderImages.targetId);
    const wanted = reorderImages.imageIds.toReversed();
    const positionOf = ({ id, clientId = id }: Item["extraImages"][number]) => {
      const place = wanted.findIndex((name) => name === id || name === clientId);
      return place < 0 ? wanted.length : place;
    };
    item.extraImages.sort((one, other) => positionOf(one) - positionOf(other));
    return item.extraImages.map((image) => imageRecord(world, image));
  },

  userHideImage({ hideImageInput }, { world, user }) {
    const isRequestedImage = ({ id, clientId }: Item["extraImages"][number]) =>
      id === hideImageInput.imageId || (clientId !== undefined && clientId === hideImageInput.clientId);
    const item = world.items.all.find(
      ({ sellerId, extraImages }) => sellerId === user.id && extraImages.some(isRequestedImage),
    );
    const image = item?.extraImages.find(isRequestedImage);
    if (!item || !image) throw refusal("이미 삭제된 사진입니다.");
    requireEditable(world, user, item.id);
    item.extraImages.splice(item.extraImages.indexOf(image), 1);
    return imageRecord(world, image);
  },
} satisfies Operations<"pd">;
