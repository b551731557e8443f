import type { ResultOf } from "gql.tada";
import { DELIVERY_LIST } from "@/api/graphql/documents/delivery";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";

export type Courier = ResultOf<typeof DELIVERY_LIST>["userListDeliveryCompanies"][number];

/** The list of carriers. `couriers` is undefined until it is loaded. */
export function useCouriers() {
  const { data, error, refetch } = useNetworkAwareQuery(DELIVERY_LIST);
  return {
    couriers: data && (data.userListDeliveryCompanies ?? []),
    hasFailed: Boolean(error),
    reload: () => refetch().catch(() => undefined),
  };
}

/** Returns "" if the list does not contain the carrier. */
export function courierName(couriers: readonly Courier[] | undefined, type: string | null | undefined): string {
  return couriers?.find((courier) => courier.type === type)?.name ?? "";
}
