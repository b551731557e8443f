import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useState } from "react";
import { closeFilterModal, filterModalVar } from "@/state/search/filterModals";
import { closeFilter } from "@/state/slices/filter";
import { selectFilter, store, useAppSelector } from "@/state/store";
import { type FilterSheetName, getContents } from "@/ui/popup/contents";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const filterState = selectFilter();

async function loadSheet(name: FilterSheetName): Promise<ComponentType> {
  const { filterSheets } = await getContents();
  return filterSheets[name]();
}

function abandonFilterSheet() {
  store.dispatch(closeFilter({ filterType: filterState(store.getState()).type }));
}

/** The sheets in which lists are filtered. */
export function FilterSheets() {
  const isSheetOpen = useAppSelector((state) => filterState(state).open);
  const { open: isModalOpen } = useReactiveVar(filterModalVar);
  return (
    <>
      <FilterSheet name="FilterBottomSheet" isOpen={isSheetOpen} abandon={abandonFilterSheet} />
      <FilterSheet name="FilterModal" isOpen={isModalOpen} abandon={closeFilterModal} />
    </>
  );
}

interface FilterSheetProps {
  name: FilterSheetName;
  isOpen: boolean;
  abandon: () => void;
}

/** Loaded when it first opens, a sheet stays from then on: it slides in and out by itself. */
function FilterSheet({ name, isOpen, abandon }: FilterSheetProps) {
  const [isNeeded, setIsNeeded] = useState(false);
  if (isOpen && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;

  const giveUp = () => {
    abandon();
    setIsNeeded(false);
  };
  return <LayerOnDemand load={() => loadSheet(name)} abandon={giveUp} given={{}} />;
}
