import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemGroup } from "@/features/home/itemGroups/useItemPages";

/** The props of every layout for a block of items. */
export interface GridItemsProps {
  itemGroup?: ItemGroup;
  /** Whether pull-to-refresh is running. */
  refreshing: boolean;
  amplitudeReferral: EnumAmplitudeReferral;
  blockId?: string;
  campaign?: string;
  deckId?: string;
}
