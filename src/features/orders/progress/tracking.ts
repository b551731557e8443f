import type { DeliveryTypeEnum } from "@/api/graphql/enums";
import { type Courier, courierName } from "@/features/couriers/couriers";
import { getParcelSearchUrl } from "@/features/couriers/trackParcel";

interface Parcel {
  type: DeliveryTypeEnum;
  company?: string | null;
  invoiceNumber?: string | null;
}

interface ShippedOrder {
  needInspection: boolean;
  deliveries?: readonly Parcel[] | null;
}

function trackedParcel({ needInspection, deliveries }: ShippedOrder, bar: "normal" | "inspection") {
  if (!needInspection) return deliveries?.findLast(({ type }) => type === "S2B");
  if (bar === "normal") return deliveries?.findLast(({ type }) => type === "I2B");
  return deliveries?.find(({ type }) => type !== "S2B");
}

/** Returns the address of the web search that tracks the parcel of a progress bar. */
export function trackingAddress(
  order: ShippedOrder,
  bar: "normal" | "inspection",
  couriers?: readonly Courier[],
): string {
  const parcel = trackedParcel(order, bar);
  return getParcelSearchUrl(courierName(couriers, parcel?.company), parcel?.invoiceNumber ?? "");
}
