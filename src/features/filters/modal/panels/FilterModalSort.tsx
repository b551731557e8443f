import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { ownSort, withSort } from "@/features/filters/modal/changes";
import { hideFilterModal, usedFilterScreen, useShownFilter } from "@/features/filters/modal/filterTargets";
import { OrderRow } from "@/features/filters/panels/OrderRow";
import { userVar } from "@/state/person/session";
import { EnumFilterBrandEndSort as Sort } from "@/state/search/filterState";
import { BottomSheetCTAList } from "@/ui/popup/sheet/actions";

/** Long enough to see the mark move. */
const LINGER_MS = 350;

const forAll = [Sort.CreatedAtDesc, Sort.PriceAmountAsc, Sort.PriceAmountDesc, Sort.ViewCountDesc, Sort.LikeCountDesc];

/** A choice counts at once. */
export function FilterModalSort() {
  const { target, newIn, state, change } = useShownFilter();
  const logEvent = useLogEvent();
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  const own = ownSort(target, newIn);
  const marked = state.sort === Sort.Basic ? own : state.sort;
  const options = [
    ...(own === Sort.Basic ? [Sort.Basic] : []),
    ...(userVar()?.userIsCompanyMember ? [Sort.RecommendationScore] : []),
    ...forAll,
  ];

  function choose(order: Sort) {
    logEvent({ event_id: EnumBrazeEventIds.TapOrderFilterApply, screen: usedFilterScreen[target], order });
    change((held) => withSort(held, order, own));
    clearTimeout(closing.current);
    closing.current = setTimeout(hideFilterModal, LINGER_MS);
  }

  return (
    <BottomSheetCTAList>
      {options.map((order) => (
        <OrderRow key={order} title={order} isChosen={order === marked} onPress={() => choose(order)} />
      ))}
    </BottomSheetCTAList>
  );
}
