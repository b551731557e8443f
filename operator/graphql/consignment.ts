import { advance, type Consignment, isUnderWay, VESK_LAB } from "../world/consignments";
import { COURIERS, isInvoiceNumber } from "../world/couriers";
import { imageAddress } from "../world/images";
import { imagesOf } from "../world/items";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import type { Operations } from "./context";
import { imageRecord } from "./records/images";

const PAGE = 10;
const COMMISSION = 15;

const price = (amount: number | undefined) => (amount === undefined ? undefined : { amount, currencyType: "KRW" });

function designerRecord(world: World, designerId: string | undefined) {
  const designer = world.designers.get(designerId);
  return (
    designer && { name: designer.name, nameForEnglish: designer.name, logo: imageAddress(world.origin, designer.icon) }
  );
}

function itemRecord(world: World, itemId: string | undefined) {
  const item = world.items.get(itemId);
  if (!item) return undefined;
  const designers = [designerRecord(world, item.designerId)].filter((designer) => designer !== undefined);
  const product = world.products.get(item.productId);
  return {
    ...item,
    designers,
    product: product && { id: product.id, name: product.name, designers },
    images: imagesOf(item).map((image) => imageRecord(world, image)),
    thumbnailImage: item.thumbnail && imageRecord(world, item.thumbnail, "ITEM_THUMBNAIL"),
  };
}

function consignmentRecord(consignment: Consignment, world: World) {
  const { id, status, itemId, estimate, buyoutPrice, isBoughtOut, estimatedAt, remark } = consignment;
  const product = world.products.need(consignment.productId);
  const item = world.items.get(itemId);
  const isInspected = estimatedAt !== undefined || remark !== undefined;
  return {
    id,
    status,
    canceledReason: consignment.canceledReason,
    productName: product.name,
    condition: item?.condition,
    designer: designerRecord(world, product.designerId),
    item: itemRecord(world, itemId),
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
    proposalTypes: isInspected ? ["CONSIGNMENT", ...(buyoutPrice ? ["BUYOUT"] : [])] : [],
    buyoutStatus: buyoutPrice && (isBoughtOut ? "CONFIRMED" : "REQUESTED"),
    buyoutCost: price(buyoutPrice),
    commissionPercentage: COMMISSION,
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
    const older = world.consignments.all
      .filter(({ sellerId, createdAt }) => sellerId === user.id && createdAt < (lastAt ?? Number.POSITIVE_INFINITY))
      .sort((one, other) => other.createdAt - one.createdAt);
    const page = older.slice(0, PAGE);
    return {
      isLimit: older.length <= PAGE,
      lastAt: page.at(-1)?.createdAt,
      requestedItems: page.map((consignment) => consignmentRecord(consignment, world)),
    };
  },

  userGetVeskLabAddress: () => ({ address: VESK_LAB }),
  userCheckAvailableRequestedItemList: (_args, { world, user }) =>
    world.consignments.all.some((consignment) => consignment.sellerId === user.id && isUnderWay(consignment)),

  userUpdateRequestedItemShipping({ userUpdateRequestedItemShippingInput: input }, { world, user }) {
    const { requestedItemId, deliveryCompany: company, invoiceNumber } = input;
    if (company !== "VESK" && !isInvoiceNumber(company, invoiceNumber)) {
      throw new Refusal("BAD_REQUEST", "올바른 송장번호를 입력해주세요");
    }
    const parcels: Consignment["parcels"] = [{ type: "R2I", company, invoiceNumber, status: "ON_GOING" }];
    return consignmentRecord(
      advance(world, user, requestedItemId, ["PRE_CONFIRM"], { status: "IN_REGIST", parcels }),
      world,
    );
  },

  userAcceptFirstProposal: ({ requestedItemId }, { world, user }) =>
    consignmentRecord(advance(world, user, requestedItemId, ["PRE_CONFIRM"], { invitedAt: Date.now() }), world),

  userRequestFirstSettlement: ({ requestedItemId }, { world, user }) =>
    consignmentRecord(
      advance(world, user, requestedItemId, ["CONFIRM"], { status: "HALF_SETTLE", agreedAt: Date.now() }),
      world,
    ),

  userConfirmBuyout({ userConfirmBuyoutInput: { requestedItemId } }, { world, user }) {
    if (!world.consignments.need(requestedItemId).buyoutPrice) {
      throw new Refusal("BAD_REQUEST", "매입 제안이 없는 상품입니다.");
    }
    const changes = { status: "SOLD", isBoughtOut: true, agreedAt: Date.now() } as const;
    return consignmentRecord(advance(world, user, requestedItemId, ["CONFIRM", "HALF_SETTLE"], changes), world);
  },

  userExtendRequestedItem: ({ requestedItemId }, { world, user }) =>
    consignmentRecord(advance(world, user, requestedItemId, ["EXPIRED"], { status: "EXTEND" }), world),

  userGetReturnedRequestedItem: ({ userReturnedRequestedItemInput: { requestedItemId } }, { world, user }) =>
    consignmentRecord(
      advance(world, user, requestedItemId, ["CONFIRM", "EXPIRED"], {
        status: "CANCELED",
        canceledReason: "CHANGED_MIND",
        parcels: [{ type: "I2R", company: "CJGLS", invoiceNumber: "610000000100", status: "PENDING" }],
      }),
      world,
    ),
} satisfies Operations<"pb">;

/** The operator's own staff drive through the capital alone: its postal codes begin with 01 to 08. */
const CAPITAL = /^0[1-8]/;

export const logisticsOperations = {
  userGetDeliveryCompanies: () => COURIERS,
  userCheckIsValidVeskMile: ({ userCheckIsValidVeskMileInput }) =>
    CAPITAL.test(userCheckIsValidVeskMileInput.postalCode),
} satisfies Operations<"pl">;
