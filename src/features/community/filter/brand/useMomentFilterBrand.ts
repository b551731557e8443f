import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import {
  chooseLetter,
  EnumPcFilterTarget,
  handlePcFilterTargetModal,
} from "@/features/community/filter/brand/pickerState";
import { postSearchFilter, resetPostSearchFilter } from "@/features/community/filter/postSearchFilter";
import { initialOf } from "@/features/filters/brandIndex";
import { playHaptic } from "@/platform/haptics";
import { ALL_BRANDS, MORE_BRANDS, type MomentDesignerGroup, PcPdDesignerVar } from "@/state/messages/community";

/** The second-tier brand in the brand row. */
const selectedPcPdTierTwoDesigner = makeVar<MomentDesignerGroup | null>(null);

/** Set to true to scroll the brand row to the selected brand. */
export const NeedMainBrandScroll = makeVar(false);

/** Adds a second-tier brand before the row's last tile, in place of the previous one. */
function addToBrandRow(brand: MomentDesignerGroup) {
  const previous = selectedPcPdTierTwoDesigner();
  const others = PcPdDesignerVar()
    .filter(({ id }) => id !== brand.id)
    .map((other) => (other.id === previous?.id ? previous : other));
  selectedPcPdTierTwoDesigner(brand);
  PcPdDesignerVar([...others.slice(0, -1), { ...brand, tier: "TIER_ONE" }, ...others.slice(-1)]);
}

/** Filters the feed by one brand, and resets the other filters. */
export function chooseBrand(id: string) {
  const brand = PcPdDesignerVar().find((entry) => entry.id === id);
  if (brand?.tier === "TIER_TWO") addToBrandRow(brand);
  resetPostSearchFilter([id]);
  NeedMainBrandScroll(true);
}

/** Marks the filter's current brand in the sheet, because it may have been selected elsewhere. */
function markSelectedBrand() {
  const brand = PcPdDesignerVar().find(({ id }) => id === postSearchFilter().designerIds[0]);
  handlePcFilterTargetModal(EnumPcFilterTarget.Brand, { selectedDesignerIds: brand ? { [brand.id]: brand } : {} });
  chooseLetter(EnumPcFilterTarget.Brand, brand?.name ? initialOf(brand) : undefined);
}

export function onSelectBrand(id: string, setSheetOpen?: (isOpen: boolean) => void) {
  if (id === ALL_BRANDS) resetPostSearchFilter();
  else if (id === MORE_BRANDS) {
    playHaptic("impactLight");
    markSelectedBrand();
    setSheetOpen?.(true);
  } else if (id) chooseBrand(id);
}

export function useMomentFilterBrand() {
  const { designerIds } = useReactiveVar(postSearchFilter);
  const isSelectedBrand = (id: string, isSheetOpen: boolean) =>
    id === ALL_BRANDS ? designerIds.length === 0 && !isSheetOpen : designerIds.includes(id);
  return { isSelectedBrand, onSelectBrand };
}
