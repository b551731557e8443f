import type { Address } from "./addresses";
import type { Item } from "./items";
import type { Delivery } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** A seller's request that the shop sells or buys an item. */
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
  /** Set after the inspection. Added to the shop's items when it goes on sale. */
  item?: Item;
  estimate: number;
  /** The options of the final estimate. */
  offers: readonly ("CONSIGNMENT" | "BUYOUT")[];
  isBoughtOut: boolean;
  /** The result of a failed inspection. */
  remark?: string;
  /** Newest first. */
  parcels: (Pick<Delivery, "company" | "invoiceNumber" | "status"> & { type: "R2I" | "I2R" })[];
  createdAt: number;
  /** When the shop sent its first and its final estimate. */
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

const FINISHED: ReadonlySet<Consignment["status"]> = new Set(["REST_SETTLE", "CANCELED", "DELETED"]);
export const isInProgress = ({ status }: Consignment) => !FINISHED.has(status);

export const DAYS_TO_SHIP = 2;

/** The price if the shop buys the item itself. Undefined if it does not offer that. */
export const buyoutPrice = ({ offers, estimate }: Consignment) =>
  offers.includes("BUYOUT") ? Math.round((estimate * 0.7) / 1000) * 1000 : undefined;

/** The fields that every consigned item has in common. */
export const CONSIGNED = {
  transactionType: "CONSIGNMENT",
  isConsignment: true,
  isInspected: true,
  isDeliveryFromVesk: true,
  locationDescription: "",
} as const;

/** Creates the listing of an inspected item as a copy of another item of its model. */
export function draftOf(model: Item, own: Pick<Item, "id" | "sellerId" | "price">): Item {
  return {
    ...model,
    ...own,
    status: "DRAFT",
    ...CONSIGNED,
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

/** Changes the seller's own request. Throws a refusal if its status does not allow that. */
export function transitionConsignment(
  world: World,
  seller: User,
  id: string,
  from: readonly Consignment["status"][],
  changes: Partial<Consignment>,
): Consignment {
  const consignment = world.consignments.getOrThrow(id);
  if (consignment.sellerId !== seller.id) throw refusal("Forbidden resource");
  if (!from.includes(consignment.status)) throw refusal(`Cannot transition request from ${consignment.status}`);
  return Object.assign(consignment, changes);
}
