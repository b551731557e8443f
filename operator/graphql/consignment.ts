/*
 * Answers GraphQL operations on a seller's consignments, from listing and shipping them to
 * accepting an offer, extending the sale or asking for the item back, plus two lookups for
 * couriers and the pickup area. A mutation runs its own checks first, then hands
 * transitionConsignment the statuses it may start from and the changes to make, and turns the
 * returned consignment into a record. A refusal from one of those checks therefore leaves the
 * consignment as it was. State lives in the World that comes with each call, and the record
 * builders only read from it.
 */
import { requireSavedEntry } from "../world/accounts";
import { consignmentRate } from "../world/commission";
import {
  buyoutPrice,
  type Consignment,
  DAYS_TO_SHIP,
  isInProgress,
  takeOffSale,
  transitionConsignment,
  VESK_LAB,
} from "../world/consignments";
import { COURIERS, isInvoiceNumber } from "../world/couriers";
import { DAY } from "../world/durations";
import { imageAddress } from "../world/images";
import { type Item, imagesOf, isSold } from "../world/items";
import { refusal } from "../world/refusal";
import type { World } from "../world/world";
import type { Operations } from "./context";
import { imageRecord } from "./records/images";

const PAGE_SIZE = 10;

/** The shop's staff pick up parcels in Seoul, Gyeonggi and Incheon: postal codes from 01 to 23. */
const isInPickupArea = (postalCode: string) => /^(0[1-9]|1\d|2[0-3])/.test(postalCode);

/**
 * An unset amount stays undefined, so the field has no price at all, while 0 still gives a price
 * of 0 KRW.
 */
const price = (amount: number | undefined) => (amount === undefined ? undefined : { amount, currencyType: "KRW" });

function designerRecord(world: World, designerId: string | undefined) {
  const designer = world.designers.get(designerId);
  return (
    designer && { name: designer.name, nameForEnglish: designer.name, logo: imageAddress(world.origin, designer.icon) }
  );
}

function itemRecord(world: World, item: Item | undefined) {
  if (!item) return undefined;
  // The list holds one designer or none, so an item without a known designer gets an empty list
  // rather than one containing undefined.
  const designers = [designerRecord(world, item.designerId)].filter((designer) => designer !== undefined);
  const product = world.products.get(item.productId);
  // A draft answers with an empty image list and no thumbnail, even if pictures are already
  // attached to it.
  const isPhotographed = item.status !== "DRAFT";
  return {
    ...item,
    designers,
    product: product && { id: product.id, name: product.name, designers },
    images: (isPhotographed ? imagesOf(item) : []).map((image) => imageRecord(world, image)),
    thumbnailImage: isPhotographed && item.thumbnail ? imageRecord(world, item.thumbnail, "ITEM_THUMBNAIL") : undefined,
  };
}

/**
 * The estimate goes out twice: as firstProposalCost as it stands, and as confirmCost only when
 * estimatedAt is set as well.
 */
function consignmentRecord(consignment: Consignment, world: World) {
  const { id, status, item, estimate, offers, isBoughtOut, estimatedAt, remark } = consignment;
  const product = world.products.getOrThrow(consignment.productId);
  const buyoutCost = price(buyoutPrice(consignment));
  // Either an item or a remark counts as an inspection result. With a remark alone the report has
  // condition UNKNOWN; with neither, both inspection fields stay undefined.
  const isInspected = item !== undefined || remark !== undefined;
  return {
    id,
    status,
    canceledReason: consignment.canceledReason,
    canceledExpiredReason: consignment.canceledExpiredReason,
    productName: product.name,
    condition: item?.condition,
    designer: designerRecord(world, product.designerId),
    item: itemRecord(world, item),
    inspectionId: isInspected ? id.replace("RI", "IP") : undefined,
    inspection: isInspected
      ? {
          inspectionReport: {
            type: "SECOND_INSPECTION",
            condition: item?.condition ?? "UNKNOWN",
            reportEtc: remark && { content: remark },
          },
        }
      : undefined,
    proposalTypes: offers,
    buyoutStatus: buyoutCost && (isBoughtOut ? "CONFIRMED" : "REQUESTED"),
    buyoutCost,
    commissionPercentage: consignmentRate(world, consignment.productId),
    confirmCost: price(estimatedAt && estimate),
    firstProposalCost: price(estimate),
    deliveries: consignment.parcels.map((parcel) => ({ ...parcel, requestedItemId: id })),
    createdAt: consignment.createdAt,
    firstProposalGuideAt: consignment.invitedAt,
    confirmCostGuideAt: estimatedAt,
    firstSettlementConcludedAt: consignment.agreedAt,
  };
}

export const consignmentOperations = {
  userGetRequestedItems230228({ userGetRequestedItemsInput230228: { lastAt } }, { world, user }) {
    // The comparison is strict, so the consignment whose createdAt the client sends back as lastAt
    // is not repeated. Without lastAt the limit is infinity, which gives the first page.
    const older = world.consignments.all
      .filter(({ sellerId, createdAt }) => sellerId === user.id && createdAt < (lastAt ?? Number.POSITIVE_INFINITY))
      .sort((one, other) => other.createdAt - one.createdAt);
    // isLimit tells the client that nothing follows this page. With 23 consignments the calls see
    // 23, 13 and 3 older ones and return 10, 10 and 3, and only the third sets isLimit. Exactly 10
    // also counts as the end.
    const page = older.slice(0, PAGE_SIZE);
    return {
      isLimit: older.length <= PAGE_SIZE,
      lastAt: page.at(-1)?.createdAt,
      requestedItems: page.map((consignment) => consignmentRecord(consignment, world)),
    };
  },

  userGetVeskLabAddress: () => ({ address: VESK_LAB }),
  userCheckAvailableRequestedItemList: (_args, { world, user }) =>
    world.consignments.all.some((consignment) => consignment.sellerId === user.id && isInProgress(consignment)),

  userUpdateRequestedItemShipping({ userUpdateRequestedItemShippingInput: input }, { world, user, account }) {
    const { requestedItemId, deliveryCompany: company, invoiceNumber } = input;
    // A VESK pickup skips the invoice number check, but further down its pickup address must lie
    // in the pickup area.
    if (company !== "VESK" && !isInvoiceNumber(company, invoiceNumber)) {
      throw refusal("올바른 송장번호를 입력해주세요");
    }
    if (!input.settlementMethodIdByPd) throw refusal("정산 계좌를 먼저 등록해 주세요.");
    requireSavedEntry(account.payouts, input.settlementMethodIdByPd);
    requireSavedEntry(account.addresses, input.returningAddressIdByPd ?? "");
    if (
      company === "VESK" &&
      !isInPickupArea(requireSavedEntry(account.addresses, input.pickUpAddressIdByPd ?? "").address.postalCode)
    ) {
      throw refusal("방문 수거가 불가능한 지역입니다.");
    }
    // The deadline counts from invitedAt, which userAcceptFirstProposal sets to the current time.
    // A request at the exact end of the period still passes.
    if (world.consignments.getOrThrow(requestedItemId).invitedAt + DAYS_TO_SHIP * DAY < Date.now()) {
      throw refusal("운송장 등록 기한이 지났습니다.");
    }
    const parcels: Consignment["parcels"] = [{ type: "R2I", company, invoiceNumber, status: "ON_GOING" }];
    return consignmentRecord(
      transitionConsignment(world, user, requestedItemId, ["PRE_CONFIRM"], { status: "IN_REGIST", parcels }),
      world,
    );
  },

  // The status stays PRE_CONFIRM. Only invitedAt moves, which restarts the shipping period that
  // userUpdateRequestedItemShipping checks.
  userAcceptFirstProposal: ({ requestedItemId }, { world, user }) =>
    consignmentRecord(
      transitionConsignment(world, user, requestedItemId, ["PRE_CONFIRM"], { invitedAt: Date.now() }),
      world,
    ),

  userRequestFirstSettlement({ requestedItemId }, { world, user }) {
    requireOffer(world, requestedItemId, "CONSIGNMENT");
    const changes = { status: "HALF_SETTLE", agreedAt: Date.now() } as const;
    return consignmentRecord(transitionConsignment(world, user, requestedItemId, ["CONFIRM"], changes), world);
  },

  // HALF_SETTLE is allowed too, so a seller who has already agreed to consignment can still switch
  // to a buyout while the item is unsold.
  userConfirmBuyout({ userConfirmBuyoutInput: { requestedItemId } }, { world, user }) {
    requireOffer(world, requestedItemId, "BUYOUT");
    const changes = { status: "SOLD", isBoughtOut: true, agreedAt: Date.now() } as const;
    const consignment = transitionConsignment(world, user, requestedItemId, ["CONFIRM", "HALF_SETTLE"], changes);
    takeOffSale(consignment);
    return consignmentRecord(consignment, world);
  },

  userExtendRequestedItem({ requestedItemId }, { world, user }) {
    requireUndecided(world, requestedItemId);
    const consignment = transitionConsignment(world, user, requestedItemId, ["EXPIRED"], { status: "EXTEND" });
    // A consignment without an item only changes its status; otherwise the item goes back on sale.
    if (consignment.item) world.items.add(consignment.item).status = "PUBLISHED";
    return consignmentRecord(consignment, world);
  },

  userGetReturnedRequestedItem({ userReturnedRequestedItemInput: { requestedItemId } }, { world, user }) {
    // Must run before the transition. A repeated request finds the canceledReason set by the first
    // one and gets the refusal that names the decided return.
    requireUndecided(world, requestedItemId);
    const changes = { status: "CANCELED", canceledReason: "CHANGED_MIND" } as const;
    return consignmentRecord(
      transitionConsignment(world, user, requestedItemId, ["CONFIRM", "EXPIRED"], changes),
      world,
    );
  },
} satisfies Operations<"pb">;

/**
 * Throws for an unknown id, for an offer that was not made and for an item already sold. A
 * consignment without an item passes the last check.
 */
function requireOffer(world: World, id: string, offer: Consignment["offers"][number]) {
  const { offers, item } = world.consignments.getOrThrow(id);
  if (!offers.includes(offer)) throw refusal("제안받지 않은 판매 방식입니다.");
  if (item && isSold(item)) throw refusal("이미 판매된 상품입니다.");
}

function requireUndecided(world: World, id: string) {
  if (world.consignments.getOrThrow(id).canceledReason) throw refusal("이미 반송이 결정된 상품입니다.");
}

export const logisticsOperations = {
  userGetDeliveryCompanies: () => COURIERS,
  // Shares its test with userUpdateRequestedItemShipping, so both agree on the area: 04778 passes
  // by its 04, while 24000 fails. The warehouse in the input plays no part.
  userCheckIsValidVeskMile: ({ userCheckIsValidVeskMileInput }) =>
    isInPickupArea(userCheckIsValidVeskMileInput.postalCode),
} satisfies Operations<"pl">;
