import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { withBrandToggled } from "@/features/filters/modal/changes";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { BrandDisc, BrandDiscs } from "@/features/filters/panels/designers/BrandDiscs";
import { filterMainDesignerListVar } from "@/state/search/filterModals";
import { EnumLastClickedFilterList, type FilterDesigner } from "@/state/search/filterState";

const DIAMETER = 60;
const GAP = 14;
const { MainDesignerList, DesignerList } = EnumLastClickedFilterList;

/** The main brands by their pictures. The row moves to the one that is ticked in the list below. */
export function FilterModalBrandCardList() {
  const brands = useReactiveVar(filterMainDesignerListVar);
  const { state } = useShownFilter();
  const row = useRef<ScrollView>(null);
  const wanted =
    state.lastClickedFilterList === DesignerList ? brands.findIndex(({ id }) => id === state.mainDesigner) : -1;

  useEffect(() => {
    if (wanted >= 0) row.current?.scrollTo({ x: wanted * (DIAMETER + GAP) });
  }, [wanted]);

  if (brands.length === 0) return null;
  return (
    <BrandDiscs ref={row} gap={GAP}>
      {brands.map((brand) => (
        <FilterModalBrandCard key={brand.id} brand={brand} />
      ))}
    </BrandDiscs>
  );
}

function FilterModalBrandCard({ brand }: { brand: FilterDesigner }) {
  const { state, change } = useShownFilter();

  return (
    <BrandDisc
      name={brand.localizedName || brand.name}
      imageUrl={brand.iconImages[0]?.url}
      diameter={DIAMETER}
      isChosen={brand.id in state.selectedMainDesignerIds}
      onPress={() => change((held) => withBrandToggled(held, brand, MainDesignerList))}
    />
  );
}
