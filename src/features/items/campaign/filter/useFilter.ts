import { useReactiveVar } from "@apollo/client/react";
import { useMemo } from "react";
import type { ItemOrderTypeEnum } from "@/api/graphql/enums";
import {
  type CurationSnapshot,
  filterCuration,
  EnumFilterBrandEndSort as Sort,
} from "@/features/items/campaign/filter/filterCuration";

const WON = 10_000;

type Order = { sort: ItemOrderTypeEnum; isDesc: boolean };

const orders: Partial<Record<Sort, Order>> = {
  [Sort.CreatedAtDesc]: { sort: "CREATED_AT", isDesc: true },
  [Sort.LikeCountDesc]: { sort: "FOLLOW_COUNT", isDesc: true },
  [Sort.ViewCountDesc]: { sort: "VIEW_COUNT", isDesc: true },
  [Sort.PriceAmountDesc]: { sort: "PRICE_AMOUNT", isDesc: true },
  [Sort.PriceAmountAsc]: { sort: "PRICE_AMOUNT", isDesc: false },
  [Sort.RecommendationScore]: { sort: "RECOMMENDATION_SCORE", isDesc: true },
};

/** The shop's own order: the latest first where new arrivals are shown. */
function basicOrder(isNewIn: boolean): Order {
  return { sort: isNewIn ? "CREATED_AT" : "ACCURACY", isDesc: true };
}

/** Bounds in won. A bound of 0 is none, and bounds that exclude each other count as none. */
function priceAmount({ priceLow, priceHigh }: Pick<CurationSnapshot, "priceLow" | "priceHigh">) {
  if (priceLow && priceHigh && priceHigh < priceLow) return { minimumPriceAmount: null, maximumPriceAmount: null };
  return {
    minimumPriceAmount: priceLow ? priceLow * WON : null,
    maximumPriceAmount: priceHigh ? priceHigh * WON : null,
  };
}

export function campaignFilter(snapshot: CurationSnapshot, isNewIn: boolean) {
  return {
    designerIds: snapshot.selectedDesigners.map(({ id }) => id),
    conditionArray: [...snapshot.selectedConditions].sort(),
    ...(orders[snapshot.sort] ?? basicOrder(isNewIn)),
    priceAmount: priceAmount(snapshot),
  };
}

/** What the chips above a campaign section ask of its items. */
export function useFilter(isNewIn: boolean) {
  const { snapshot } = useReactiveVar(filterCuration);
  return useMemo(() => campaignFilter(snapshot, isNewIn), [snapshot, isNewIn]);
}
