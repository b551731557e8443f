import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { withBrandToggled } from "@/features/filters/modal/changes";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { BrandImage, BrandImageRow } from "@/features/filters/panels/designers/BrandImageRow";
import { filterMainDesignerListVar } from "@/state/search/filterModals";
import { EnumLastClickedFilterList, type FilterDesigner } from "@/state/search/filterState";

const DIAMETER = 60;
const GAP = 14;
const { MainDesignerList, DesignerList } = EnumLastClickedFilterList;

/** The main brands as pictures. The row scrolls to a brand that is selected in the list below. */
export function FilterModalBrandCardList() {
  const brands = useReactiveVar(filterMainDesignerListVar);
  const { state } = useShownFilter();
  const row = useRef<ScrollView>(null);
  const selectedIndex =
    state.lastClickedFilterList === DesignerList ? brands.findIndex(({ id }) => id === state.mainDesigner) : -1;

  useEffect(() => {
    if (selectedIndex >= 0) row.current?.scrollTo({ x: selectedIndex * (DIAMETER + GAP) });
  }, [selectedIndex]);

  if (brands.length === 0) return null;
  return (
    <BrandImageRow ref={row} gap={GAP}>
      {brands.map((brand) => (
        <FilterModalBrandCard key={brand.id} brand={brand} />
      ))}
    </BrandImageRow>
  );
}

function FilterModalBrandCard({ brand }: { brand: FilterDesigner }) {
  const { state, change } = useShownFilter();

  return (
    <BrandImage
      name={brand.localizedName || brand.name}
      imageUrl={brand.iconImages[0]?.url}
      diameter={DIAMETER}
      isChosen={brand.id in state.selectedMainDesignerIds}
      onPress={() => change((current) => withBrandToggled(current, brand, MainDesignerList))}
    />
  );
}
