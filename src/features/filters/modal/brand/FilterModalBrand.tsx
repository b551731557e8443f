import { FilterModalBrandCardList } from "@/features/filters/modal/brand/FilterModalBrandCardList";
import { FilterModalBrandSelectableDesignerList } from "@/features/filters/modal/brand/FilterModalBrandSelectableDesignerList";
import { withLetter } from "@/features/filters/modal/changes";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { LetterStrip } from "@/features/filters/panels/designers/LetterStrip";

export function FilterModalBrand() {
  return (
    <>
      <FilterModalDraggable />
      <FilterModalBrandCardList />
      <FilterModalBrandLetterList />
      <FilterModalBrandSelectableDesignerList />
      <FilterModalFooter />
    </>
  );
}

function FilterModalBrandLetterList() {
  const { state, change } = useShownFilter();
  return (
    <LetterStrip
      letters={state.letters}
      chosen={state.letter}
      onChoose={(letter) => change((current) => withLetter(current, letter))}
    />
  );
}
