import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemGroup } from "@/features/home/itemGroups/useItemPages";

/** What a page hands to each block of items. */
export interface GridItemsProps {
  itemGroup?: ItemGroup;
  amplitudeReferral: EnumAmplitudeReferral;
  blockId?: string;
  campaign?: string;
  deckId?: string;
}
