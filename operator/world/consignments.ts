import type { Address } from "./addresses";
import type { Item } from "./items";
import type { Delivery } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** What a seller has asked the operator to sell or to buy, as far as it has come. */
export interface Consignment {
  id: string;
  sellerId: string;
  productId: string;
  status:
    | "PRE_CONFIRM"
    | "IN_REGIST"
    | "LAB_ARRIVAL"
    | "CONFIRM"
    | "HALF_SETTLE"
    | "EXPIRED"
    | "EXTEND"
    | "SOLD"
    | "REST_SETTLE"
    | "CANCELED"
    | "DELETED";
  canceledReason?: "EXPIRED" | "NON_PASS" | "CHANGED_MIND";
  canceledExpiredReason?: "INVOICE_REGISTRATION_DEADLINE" | "EXTENSION_EXPIRED";
  /** Made from it once it has passed its inspection; among the shop's items from the day it goes on sale. */
  item?: Item;
  estimate: number;
  /** Of the final estimate. */
  offers: readonly ("CONSIGNMENT" | "BUYOUT")[];
  isBoughtOut: boolean;
  /** What the inspection found. */
  remark?: string;
  /** The latest first. */
  parcels: (Pick<Delivery, "company" | "invoiceNumber" | "status"> & { type: "R2I" | "I2R" })[];
  createdAt: number;
  /** When the operator asked for the item, and when it gave its estimate. */
  invitedAt: number;
  estimatedAt?: number;
  agreedAt?: number;
}

export const VESK_LAB: Omit<Address, "englishAddress"> = {
  postalCode: "06018",
  roadAddress: "서울 강남구 압구정로 343",
  jibunAddress: "서울 강남구 압구정동 429",
  detail: "베스크랩 입고 담당자",
  phoneNumber: "02-1234-5678",
};

const OVER: ReadonlySet<Consignment["status"]> = new Set(["REST_SETTLE", "CANCELED", "DELETED"]);
export const isUnderWay = ({ status }: Consignment) => !OVER.has(status);

export const DAYS_TO_SHIP = 2;

/** What the operator would pay at once. */
export const buyoutPrice = ({ offers, estimate }: Consignment) =>
  offers.includes("BUYOUT") ? Math.round((estimate * 0.7) / 1000) * 1000 : undefined;

/** The listing that the staff prepare for a piece, after another of its model. */
export function draftOf(model: Item, own: Pick<Item, "id" | "sellerId" | "price">): Item {
  return {
    ...model,
    ...own,
    status: "DRAFT",
    transactionType: "CONSIGNMENT",
    isConsignment: true,
    isInspected: true,
    isDeliveryFromVesk: true,
    originPrice: undefined,
    rejectReason: undefined,
    publishedAt: undefined,
    viewCount: 0,
    followCount: 0,
    chatCount: 0,
  };
}

export function takeOffSale({ item }: Consignment) {
  if (item?.status === "PUBLISHED") item.status = "HIDE";
}

/** Moves the seller's own request on, if it stands where that is possible. */
export function advance(
  world: World,
  seller: User,
  id: string,
  from: readonly Consignment["status"][],
  changes: Partial<Consignment>,
): Consignment {
  const consignment = world.consignments.need(id);
  if (consignment.sellerId !== seller.id) throw refusal("Forbidden resource");
  if (!from.includes(consignment.status)) throw refusal(`Cannot transition request from ${consignment.status}`);
  return Object.assign(consignment, changes);
}
