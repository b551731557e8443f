/*
 * Lists the orders a campaign section can have and applies the tapped one directly, without a
 * draft or footer. The options depend on the section and on the user. The labels are the very
 * strings kept in the snapshot, so changing one changes the stored value too.
 */
import { useReactiveVar } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { CheckOptionBlack } from "@/assets/icons/checks";
import { shownSort } from "@/features/items/campaign/filter/chipTitles";
import { EnumFilterBrandEndSort as Sort } from "@/features/items/campaign/filter/filterCuration";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { userVar } from "@/state/person/session";
import { BottomSheetCheckedCTAButton, BottomSheetCheckedCTAText, BottomSheetCTAList } from "@/ui/popup/sheet/actions";

const forAll = [Sort.CreatedAtDesc, Sort.PriceAmountAsc, Sort.PriceAmountDesc, Sort.ViewCountDesc, Sort.LikeCountDesc];

/** A choice counts at once. */
export function SortPanel({ applied, newIn, onApply }: PanelProps) {
  const logEvent = useLogEvent();
  // Without a user this is undefined, and the recommendation order is left out.
  const isCompanyMember = useReactiveVar(userVar)?.userIsCompanyMember;
  // The basic order is not offered for new arrivals, where it means the same as the latest first.
  const options = [...(newIn ? [] : [Sort.Basic]), ...(isCompanyMember ? [Sort.RecommendationScore] : []), ...forAll];

  function choose(sort: Sort) {
    logEvent({
      event_id: EnumBrazeEventIds.TapOrderFilterApply,
      screen: EnumAmplitudeReferral.CurationPage,
      order: sort,
    });
    // Applying comes after logging, and the sheet closes as part of it.
    onApply({ sort });
  }

  const rows = options.map((sort) => {
    // Compares with the order as shown, not as stored. For new arrivals a stored Basic becomes
    // CreatedAtDesc, so that row is checked although Basic has none.
    const isChosen = sort === shownSort(applied, newIn);
    return (
      <BottomSheetCheckedCTAButton key={sort} role="radio" aria-checked={isChosen} onPress={() => choose(sort)}>
        <BottomSheetCheckedCTAText>{sort}</BottomSheetCheckedCTAText>
        {isChosen && <CheckOptionBlack />}
      </BottomSheetCheckedCTAButton>
    );
  });
  return <BottomSheetCTAList>{rows}</BottomSheetCTAList>;
}
