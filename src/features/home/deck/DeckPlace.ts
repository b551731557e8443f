import { EnumAmplitudeReferral } from "@/analytics/values";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import type { Block } from "@/features/home/deck/deckRows";

/** Which page shows a deck, and so what its blocks say of themselves in their events. */
export interface DeckPlace {
  amplitudeReferral: EnumAmplitudeReferral;
  deckId?: string;
  /** Of banners, shortcuts and titles. */
  bannerEvents: (block: Block, blockIndex: number) => { blockId?: string; deckName?: string; blockIndex?: number };
  /** Of items. The filter of an endless grid goes by the block's own id all the same. */
  itemEvents: (block: Block) => { blockId?: string; campaign?: string };
  /** A grid that shows a single brand does not let choose others. */
  keepsToOneBrand?: boolean;
  /** While the page is pulled, grey cards stand for its rows of small banners, unless the page begins with the row. */
  greysBannersOnPull?: boolean;
}

export function homePlace(deckId: string): DeckPlace {
  return {
    amplitudeReferral: EnumAmplitudeReferral.HomeMain,
    deckId,
    bannerEvents: ({ nameTag, deckName }, blockIndex) => ({ blockId: nameTag, deckName, blockIndex }),
    itemEvents: ({ nameTag }) => ({ blockId: nameTag, campaign: nameTag }),
  };
}

/** A page of its own, such as a campaign. */
export function campaignPlace(deck?: Pick<DiscoveryGetDeckResult_Deck, "id" | "name">): DeckPlace {
  return {
    amplitudeReferral: EnumAmplitudeReferral.CampaignPage,
    deckId: deck?.id,
    bannerEvents: () => ({}),
    itemEvents: ({ id }) => ({ blockId: id, campaign: deck?.name }),
    keepsToOneBrand: true,
    greysBannersOnPull: true,
  };
}

export const attendancePlace: DeckPlace = { ...campaignPlace(), keepsToOneBrand: false };
