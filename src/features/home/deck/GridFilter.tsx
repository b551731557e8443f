import { FilterList } from "@/features/filters/FilterList";
import type { DeckPlace } from "@/features/home/deck/DeckPlace";
import type { Block } from "@/features/home/deck/deckRows";
import type { FilterOption } from "@/state/slices/filter";

const allOptions: readonly FilterOption[] = ["conditions", "price", "designers", "order"];
const withoutBrand: readonly FilterOption[] = ["conditions", "price", "order"];

/** The filter of an endless grid. */
export function GridFilter({ grid, place }: { grid?: Block; place: DeckPlace }) {
  const isOfOneBrand = place.keepsToOneBrand && grid?.itemGroup?.designerIds.length === 1;
  return (
    <FilterList
      // The row also goes away when it is scrolled out of sight. The choice ends with the page, not with the row.
      doNotClearFilter
      filterType={grid?.id ?? ""}
      filterOptionArr={isOfOneBrand ? withoutBrand : allOptions}
      padding="10px 0px 20px 0px"
      left={5}
      rightMargin={10}
    />
  );
}
