/*
 * Shows the bottom sheet in which one aspect of the campaign filter is changed. The caller picks
 * the panel and owns the open state, while the applied choices come from the shared reactive
 * variable. A panel hands back only the fields it changed. These are merged into the shared
 * snapshot, which re-renders its readers, and then the sheet closes.
 */
import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useEffect } from "react";
import { BrandPanel } from "@/features/items/campaign/filter/BrandPanel";
import { ConditionPanel } from "@/features/items/campaign/filter/ConditionPanel";
import { type FilterPanel, panelTitles } from "@/features/items/campaign/filter/chipTitles";
import {
  applyCurationFilter,
  type CurationSnapshot,
  filterCuration,
} from "@/features/items/campaign/filter/filterCuration";
import { PricePanel } from "@/features/items/campaign/filter/PricePanel";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { SortPanel } from "@/features/items/campaign/filter/SortPanel";
import { onBackKey } from "@/platform/backKey";
import { BottomSheetHeaderGeneral } from "@/ui/popup/sheet/header";
import { BottomSheetLBGeneral } from "@/ui/sheet/BottomSheetLBGeneral";

/**
 * A name added to FilterPanel fails to compile until it has a component here.
 */
const panels: Record<FilterPanel, ComponentType<PanelProps>> = {
  brand: BrandPanel,
  condition: ConditionPanel,
  price: PricePanel,
  sort: SortPanel,
};

interface CampaignFilterSheetProps {
  panel: FilterPanel;
  isOpen: boolean;
  newIn: boolean;
  onClose: () => void;
}

export function CampaignFilterSheet({ panel, isOpen, newIn, onClose }: CampaignFilterSheetProps) {
  const { snapshot } = useReactiveVar(filterCuration);
  const Panel = panels[panel];

  // The back key is taken over only while the sheet is open. The value that onBackKey returns
  // becomes the effect's cleanup, run on closing, on unmounting and whenever onClose changes
  // identity.
  useEffect(() => {
    if (!isOpen) return;
    return onBackKey(() => {
      onClose();
      return true;
    });
  }, [isOpen, onClose]);

  // Fields missing from the choice keep their applied value: { sort } leaves the prices and grades
  // as they were.
  function apply(choice: Partial<CurationSnapshot>) {
    applyCurationFilter(choice);
    onClose();
  }

  // The sort panel gets no header, and panelTitles has no entry for it.
  return (
    <BottomSheetLBGeneral autoHeight isVisible={isOpen} onPress={onClose}>
      {panel !== "sort" && <BottomSheetHeaderGeneral title={panelTitles[panel]} />}
      <Panel applied={snapshot} newIn={newIn} onApply={apply} />
    </BottomSheetLBGeneral>
  );
}
