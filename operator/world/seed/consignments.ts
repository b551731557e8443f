import { DAYS_UNTIL_EXPIRED } from "../consignmentSteps";
import { CONSIGNED, type Consignment, draftOf } from "../consignments";
import { DAY } from "../durations";
import { serialId } from "../ids";
import type { Item } from "../items";
import { SELLER_ID } from "./people";

const DAYS_TO_ESTIMATE = 5;

type Sample = Partial<Consignment> &
  Pick<Consignment, "status"> & {
    /** Age of the request. */
    days: number;
    /** Absent until the item has passed the inspection. */
    listing?: "DRAFT" | "PUBLISHED" | "SOLD" | "HIDE";
  };

const BOTH_OFFERS = ["CONSIGNMENT", "BUYOUT"] as const;
const returnParcel = { type: "I2R", company: "CJGLS", invoiceNumber: "610000000100", status: "ON_GOING" } as const;

/** One request for each state that the app's card shows differently. */
const SAMPLES: Sample[] = [
  { status: "PRE_CONFIRM", days: 1 },
  { status: "IN_REGIST", days: 3 },
  { status: "LAB_ARRIVAL", days: 5 },
  { status: "CONFIRM", days: 8, listing: "DRAFT", offers: BOTH_OFFERS },
  { status: "HALF_SETTLE", days: 20, listing: "PUBLISHED" },
  { status: "EXPIRED", days: DAYS_UNTIL_EXPIRED + DAYS_TO_ESTIMATE, listing: "HIDE" },
  { status: "SOLD", days: 40, listing: "SOLD" },
  { status: "REST_SETTLE", days: 60, listing: "SOLD" },
  {
    status: "CANCELED",
    days: 70,
    canceledReason: "NON_PASS",
    remark: "가죽 손상이 심해 판매할 수 없습니다.",
    parcels: [returnParcel],
  },
  { status: "PRE_CONFIRM", days: 2.5 },
  { status: "CONFIRM", days: 7, listing: "DRAFT" },
  { status: "CONFIRM", days: 9, listing: "DRAFT", offers: ["BUYOUT"] },
  { status: "HALF_SETTLE", days: 11, listing: "DRAFT" },
  { status: "HALF_SETTLE", days: 16, listing: "PUBLISHED", offers: BOTH_OFFERS },
  { status: "HALF_SETTLE", days: 25, listing: "SOLD" },
  { status: "SOLD", days: 12, listing: "DRAFT", offers: BOTH_OFFERS, isBoughtOut: true },
  { status: "REST_SETTLE", days: 50, listing: "DRAFT", offers: BOTH_OFFERS, isBoughtOut: true },
  { status: "CANCELED", days: 30, listing: "DRAFT", canceledReason: "CHANGED_MIND", agreedAt: undefined },
  {
    status: "CANCELED",
    days: 80,
    canceledReason: "EXPIRED",
    canceledExpiredReason: "INVOICE_REGISTRATION_DEADLINE",
    parcels: [],
  },
  { status: "EXTEND", days: 120, listing: "PUBLISHED" },
  {
    status: "EXPIRED",
    days: 195,
    listing: "HIDE",
    canceledReason: "EXPIRED",
    canceledExpiredReason: "EXTENSION_EXPIRED",
    parcels: [returnParcel],
  },
  { status: "DELETED", days: 240 },
];

/**
 * Requests whose item is on sale or sold use existing items of the seller. The others get an item that is not in the
 * shop.
 */
export function seedConsignments(items: Item[], now: number): Consignment[] {
  const own = items.filter(({ sellerId }) => sellerId === SELLER_ID);
  const listed = {
    PUBLISHED: own.filter(({ status, isConsignment }) => status === "PUBLISHED" && isConsignment),
    SOLD: own.filter(({ status }) => status === "SOLD").slice(0, 5),
  };

  function itemFor(listing: Sample["listing"], id: string, model: Item): Item | undefined {
    if (listing === "PUBLISHED" || listing === "SOLD") {
      const item = listed[listing].pop();
      return item && Object.assign(item, CONSIGNED);
    }
    if (!listing) return undefined;
    const draft = draftOf(model, { id: id.replace("RI", "ITRI"), sellerId: SELLER_ID, price: model.price });
    return { ...draft, status: listing };
  }

  return SAMPLES.flatMap(({ days, listing, ...sample }, index) => {
    const id = serialId("RI", index + 1);
    const model = own[index];
    const item = model && itemFor(listing, id, model);
    const { productId, price = 0 } = item ?? model ?? {};
    if (!productId) return [];

    const createdAt = now - days * DAY;
    const estimatedAt = item && createdAt + DAYS_TO_ESTIMATE * DAY;
    const status = sample.status === "IN_REGIST" ? "ON_GOING" : "ARRIVED";
    const inboundParcel = {
      type: "R2I",
      company: "CJGLS",
      invoiceNumber: String(610_000_000_000 + index),
      status,
    } as const;
    return {
      id,
      sellerId: SELLER_ID,
      productId,
      item,
      estimate: price,
      offers: item ? ["CONSIGNMENT"] : [],
      isBoughtOut: false,
      parcels: sample.status === "PRE_CONFIRM" ? [] : [inboundParcel],
      createdAt,
      invitedAt: createdAt + DAY / 4,
      estimatedAt,
      agreedAt: estimatedAt && sample.status !== "CONFIRM" ? estimatedAt + DAY : undefined,
      ...sample,
    };
  });
}
