import { EnumAmplitudeReferral } from "@/analytics/values";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import type { Block } from "@/features/home/deck/deckRows";

/** The differences between the pages that show a deck: event properties and some behaviour. */
export interface DeckOptions {
  amplitudeReferral: EnumAmplitudeReferral;
  deckId?: string;
  /** Event properties for banners, shortcuts and titles. */
  bannerEvents: (block: Block, blockIndex: number) => { blockId?: string; deckName?: string; blockIndex?: number };
  /** Event properties for items. Infinite grids use only `campaign`; their `blockId` is always the block's own id. */
  itemEvents: (block: Block) => { blockId?: string; campaign?: string };
  /** Hides the brand filter of grids that show a single brand. */
  hidesSingleBrandFilter?: boolean;
  /** Shows skeletons for the rows of small banners during a refresh, except for a row that is the first block. */
  showsBannerSkeletons?: boolean;
}

export function homeDeckOptions(deckId: string): DeckOptions {
  return {
    amplitudeReferral: EnumAmplitudeReferral.HomeMain,
    deckId,
    bannerEvents: ({ nameTag, deckName }, blockIndex) => ({ blockId: nameTag, deckName, blockIndex }),
    itemEvents: ({ nameTag }) => ({ blockId: nameTag, campaign: nameTag }),
  };
}

/** For decks on their own screen, such as campaigns. */
export function campaignDeckOptions(deck?: Pick<DiscoveryGetDeckResult_Deck, "id" | "name">): DeckOptions {
  return {
    amplitudeReferral: EnumAmplitudeReferral.CampaignPage,
    deckId: deck?.id,
    bannerEvents: () => ({}),
    itemEvents: ({ id }) => ({ blockId: id, campaign: deck?.name }),
    hidesSingleBrandFilter: true,
    showsBannerSkeletons: true,
  };
}

export const attendanceDeckOptions: DeckOptions = { ...campaignDeckOptions(), hidesSingleBrandFilter: false };
