import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemGroup } from "@/features/home/itemGroups/useItemPages";

/** What a page hands to each block of items. */
export interface GridItemsProps {
  itemGroup?: ItemGroup;
  /** Whether the page is being pulled down. */
  refreshing: boolean;
  amplitudeReferral: EnumAmplitudeReferral;
  blockId?: string;
  campaign?: string;
  deckId?: string;
}
