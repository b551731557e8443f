import type { Consignment } from "../consignments";
import type { Item } from "../items";
import { SELLER_ID } from "./people";

const DAY = 86_400_000;

type Sample = Partial<Consignment> & Pick<Consignment, "status"> & { itemStatus?: Item["status"]; days: number };

/** One request in each state, the newest first. */
const SAMPLES: Sample[] = [
  { status: "PRE_CONFIRM", days: 1 },
  { status: "IN_REGIST", days: 3 },
  { status: "LAB_ARRIVAL", days: 5 },
  { status: "CONFIRM", days: 8, itemStatus: "DRAFT" },
  { status: "HALF_SETTLE", days: 20, itemStatus: "PUBLISHED" },
  { status: "EXPIRED", days: 100, itemStatus: "PUBLISHED" },
  { status: "SOLD", days: 40, itemStatus: "SOLD" },
  { status: "REST_SETTLE", days: 60, itemStatus: "SOLD" },
  { status: "CANCELED", days: 70, canceledReason: "NON_PASS", remark: "가죽 손상이 심해 판매할 수 없습니다." },
];

export function seedConsignments(items: Item[], now: number): Consignment[] {
  const own = items.filter(({ sellerId }) => sellerId === SELLER_ID);
  return SAMPLES.flatMap(({ days, itemStatus, ...sample }, index) => {
    const item = own.filter(({ status }) => status === itemStatus)[index % 2] ?? own[index];
    if (!item?.productId) return [];
    const createdAt = now - days * DAY;
    const hasEstimate = itemStatus !== undefined;
    return {
      id: `RI${String(index + 1).padStart(10, "0")}`,
      sellerId: SELLER_ID,
      productId: item.productId,
      itemId: hasEstimate ? item.id : undefined,
      estimate: item.price,
      buyoutPrice: sample.status === "CONFIRM" ? Math.round(item.price * 0.07) * 10 : undefined,
      isBoughtOut: false,
      parcels:
        sample.status === "PRE_CONFIRM"
          ? []
          : [{ type: "R2I", company: "CJGLS", invoiceNumber: `61000000000${index}`, status: "ARRIVED" }],
      createdAt,
      invitedAt: createdAt + DAY / 4,
      estimatedAt: hasEstimate ? createdAt + 5 * DAY : undefined,
      agreedAt: hasEstimate && sample.status !== "CONFIRM" ? createdAt + 6 * DAY : undefined,
      ...sample,
    };
  });
}
