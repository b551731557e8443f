import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useState } from "react";
import { filterModalVar, hideFilterModal } from "@/state/search/filterModals";
import { closeFilter } from "@/state/slices/filter";
import { selectFilter, store, useAppSelector } from "@/state/store";
import { type FilterSheetName, getContents } from "@/ui/overlay/contents";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const filterState = selectFilter();

async function loadSheet(name: FilterSheetName): Promise<ComponentType> {
  const { filterSheets } = await getContents();
  return filterSheets[name]();
}

function closeFilterSheet() {
  store.dispatch(closeFilter({ filterType: filterState(store.getState()).type }));
}

export function FilterSheets() {
  const isSheetOpen = useAppSelector((state) => filterState(state).open);
  const { open: isModalOpen } = useReactiveVar(filterModalVar);
  return (
    <>
      <FilterSheet name="FilterBottomSheet" isOpen={isSheetOpen} onLoadError={closeFilterSheet} />
      <FilterSheet name="FilterModal" isOpen={isModalOpen} onLoadError={hideFilterModal} />
    </>
  );
}

interface FilterSheetProps {
  name: FilterSheetName;
  isOpen: boolean;
  onLoadError: () => void;
}

/** Loads a sheet when it first opens, and keeps it mounted after that, because the sheet animates its own closing. */
function FilterSheet({ name, isOpen, onLoadError }: FilterSheetProps) {
  const [isMounted, setIsMounted] = useState(false);
  if (isOpen && !isMounted) setIsMounted(true);
  if (!isMounted) return null;

  const closeAndUnmount = () => {
    onLoadError();
    setIsMounted(false);
  };
  return <LayerOnDemand load={() => loadSheet(name)} onError={closeAndUnmount} contentProps={{}} />;
}
