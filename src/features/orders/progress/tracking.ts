import type { DeliveryTypeEnum } from "@/api/graphql/enums";
import { type Courier, courierName } from "@/features/couriers/couriers";
import { parcelSearchAddress } from "@/features/couriers/trackParcel";

interface Parcel {
  type: DeliveryTypeEnum;
  company?: string | null;
  invoiceNumber?: string | null;
}

interface Shipped {
  needInspection: boolean;
  deliveries?: readonly Parcel[] | null;
}

function trackedParcel({ needInspection, deliveries }: Shipped, bar: "normal" | "inspection") {
  if (!needInspection) return deliveries?.findLast(({ type }) => type === "S2B");
  if (bar === "normal") return deliveries?.findLast(({ type }) => type === "I2B");
  return deliveries?.find(({ type }) => type !== "S2B");
}

/** The web search for the parcel that a bar's links mean. */
export function trackingAddress(order: Shipped, bar: "normal" | "inspection", couriers?: readonly Courier[]): string {
  const parcel = trackedParcel(order, bar);
  return parcelSearchAddress(courierName(couriers, parcel?.company), parcel?.invoiceNumber ?? "");
}
