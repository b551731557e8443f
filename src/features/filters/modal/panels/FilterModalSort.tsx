import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { defaultSortOf, withSort } from "@/features/filters/modal/changes";
import { usedFilterScreen, useShownFilter } from "@/features/filters/modal/filterTargets";
import { OrderRow } from "@/features/filters/panels/OrderRow";
import { hideFilterModal } from "@/state/search/filterModals";
import { EnumFilterBrandEndSort as Sort } from "@/state/search/filterState";
import { userVar } from "@/state/user/session";
import { BottomSheetCTAList } from "@/ui/overlay/sheet/actions";

/** Leaves time to see the new selection before the modal closes. */
const CLOSE_DELAY_MS = 350;

const commonSorts = [
  Sort.CreatedAtDesc,
  Sort.PriceAmountAsc,
  Sort.PriceAmountDesc,
  Sort.ViewCountDesc,
  Sort.LikeCountDesc,
];

/** A choice is applied at once, without a button. */
export function FilterModalSort() {
  const { target, newIn, state, change } = useShownFilter();
  const logEvent = useLogEvent();
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closeTimer.current), []);

  const defaultSort = defaultSortOf(target, newIn);
  const selectedSort = state.sort === Sort.Basic ? defaultSort : state.sort;
  const options = [
    ...(defaultSort === Sort.Basic ? [Sort.Basic] : []),
    ...(userVar()?.userIsCompanyMember ? [Sort.RecommendationScore] : []),
    ...commonSorts,
  ];

  function choose(order: Sort) {
    logEvent({ event_id: EnumBrazeEventIds.TapOrderFilterApply, screen: usedFilterScreen[target], order });
    change((current) => withSort(current, order, defaultSort));
    clearTimeout(closeTimer.current);
    closeTimer.current = setTimeout(hideFilterModal, CLOSE_DELAY_MS);
  }

  return (
    <BottomSheetCTAList>
      {options.map((order) => (
        <OrderRow key={order} title={order} isChosen={order === selectedSort} onPress={() => choose(order)} />
      ))}
    </BottomSheetCTAList>
  );
}
