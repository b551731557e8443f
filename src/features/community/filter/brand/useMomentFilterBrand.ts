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

/** The brand of the second tier that was last given a place in the strip. */
const selectedPcPdTierTwoDesigner = makeVar<MomentDesignerGroup | null>(null);

/** Asks the strip to bring the chosen brand into view. */
export const NeedMainBrandScroll = makeVar(false);

/** The strip has one place for a brand of the second tier, just before its last tile. */
function promote(brand: MomentDesignerGroup) {
  const former = selectedPcPdTierTwoDesigner();
  const others = PcPdDesignerVar()
    .filter(({ id }) => id !== brand.id)
    .map((other) => (other.id === former?.id ? former : other));
  selectedPcPdTierTwoDesigner(brand);
  PcPdDesignerVar([...others.slice(0, -1), { ...brand, tier: "TIER_ONE" }, ...others.slice(-1)]);
}

/** Narrows the feed to the newest posts of one brand. */
export function chooseBrand(id: string) {
  const brand = PcPdDesignerVar().find((entry) => entry.id === id);
  if (brand?.tier === "TIER_TWO") promote(brand);
  resetPostSearchFilter([id]);
  NeedMainBrandScroll(true);
}

/** The sheet opens at the filter's brand, wherever that was chosen. */
function markChosenBrand() {
  const brand = PcPdDesignerVar().find(({ id }) => id === postSearchFilter().designerIds[0]);
  handlePcFilterTargetModal(EnumPcFilterTarget.Brand, { selectedDesignerIds: brand ? { [brand.id]: brand } : {} });
  chooseLetter(EnumPcFilterTarget.Brand, brand?.name ? initialOf(brand) : undefined);
}

export function onSelectBrand(id: string, setSheetOpen?: (isOpen: boolean) => void) {
  if (id === ALL_BRANDS) resetPostSearchFilter();
  else if (id === MORE_BRANDS) {
    playHaptic("impactLight");
    markChosenBrand();
    setSheetOpen?.(true);
  } else if (id) chooseBrand(id);
}

export function useMomentFilterBrand() {
  const { designerIds } = useReactiveVar(postSearchFilter);
  const isSelectedBrand = (id: string, isSheetOpen: boolean) =>
    id === ALL_BRANDS ? designerIds.length === 0 && !isSheetOpen : designerIds.includes(id);
  return { isSelectedBrand, onSelectBrand };
}
