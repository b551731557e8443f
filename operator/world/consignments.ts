import type { Address } from "./addresses";
import type { Delivery } from "./purchases";
import { Refusal } from "./refusal";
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
    | "CANCELED";
  canceledReason?: "EXPIRED" | "NON_PASS" | "CHANGED_MIND";
  /** Made from it once it was inspected. */
  itemId?: string;
  estimate: number;
  /** What the operator would pay at once. */
  buyoutPrice?: number;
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

const OVER: ReadonlySet<Consignment["status"]> = new Set(["REST_SETTLE", "CANCELED"]);
export const isUnderWay = ({ status }: Consignment) => !OVER.has(status);

/** Moves the seller's own request on, if it stands where that is possible. */
export function advance(
  world: World,
  seller: User,
  id: string,
  from: readonly Consignment["status"][],
  changes: Partial<Consignment>,
): Consignment {
  const consignment = world.consignments.need(id);
  if (consignment.sellerId !== seller.id) throw new Refusal("BAD_REQUEST", "본인의 위탁 신청이 아닙니다.");
  if (!from.includes(consignment.status)) throw new Refusal("BAD_REQUEST", "지금은 진행할 수 없는 단계입니다.");
  return Object.assign(consignment, changes);
}
