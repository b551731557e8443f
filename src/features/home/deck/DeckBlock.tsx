import { memo, type ReactElement } from "react";
import { DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType } from "@/api/protocol/discovery";
import { HomeBannerSlider } from "@/features/home/blocks/HomeBannerSlider";
import { HomeDividedBanner } from "@/features/home/blocks/HomeDividedBanner";
import { HomeFixedShorCut } from "@/features/home/blocks/HomeFixedShorCut";
import { HomeImage } from "@/features/home/blocks/HomeImage";
import { HomeLink } from "@/features/home/blocks/HomeLink";
import { HomeTextLine } from "@/features/home/blocks/HomeTextLine";
import type { DeckPlace } from "@/features/home/deck/DeckPlace";
import type { Block } from "@/features/home/deck/deckRows";
import { HomeGridItems } from "@/features/home/itemGroups/HomeGridItems";
import { Sections } from "@/ui/failure/Sections";

interface DeckBlockProps {
  block: Block;
  blockIndex: number;
  place: DeckPlace;
  /** Whether the page is being pulled down. */
  refreshing: boolean;
}

/** How each type of block is drawn. Types that the app does not know take no space. */
const drawings: Partial<Record<BlockType, (props: DeckBlockProps) => ReactElement>> = {
  [BlockType.BANNER_SLIDER]: ({ block, blockIndex, place }) => {
    const { blockId, deckName } = place.bannerEvents(block, blockIndex);
    return (
      <HomeBannerSlider
        banners={block.banners}
        bannerHeightWidthRatio={block.bannerHeightWidthRatio}
        amplitudeReferral={place.amplitudeReferral}
        blockId={blockId}
        deckName={deckName}
      />
    );
  },
  [BlockType.FIXED_SHORT_CUT]: ({ block, blockIndex, place }) => (
    <HomeFixedShorCut shortCuts={block.banners} {...place.bannerEvents(block, blockIndex)} />
  ),
  [BlockType.TEXT_LINE]: ({ block, blockIndex, place }) => (
    <HomeTextLine
      textLine={block.textLine}
      deepLink={block.link?.deepLink?.value}
      blockId={place.bannerEvents(block, blockIndex).blockId}
    />
  ),
  [BlockType.DIVIDED_BANNER]: ({ block, blockIndex, place, refreshing }) => (
    <HomeDividedBanner
      dividedBanners={block.banners}
      refreshing={refreshing && place.greysBannersOnPull && blockIndex > 0}
      backgroundHexColor={block.backgroundHexColor}
      blockId={place.bannerEvents(block, blockIndex).blockId}
    />
  ),
  [BlockType.IMAGE]: ({ block }) => <HomeImage image={block.image} deepLink={block.link?.deepLink?.value} />,
  [BlockType.GRID_ITEMS]: ({ block, place, refreshing }) => (
    <HomeGridItems
      itemGroup={block.itemGroup}
      refreshing={refreshing}
      amplitudeReferral={place.amplitudeReferral}
      deckId={place.deckId}
      {...place.itemEvents(block)}
    />
  ),
  [BlockType.LINK]: () => <HomeLink />,
};

export const DeckBlock = memo(function DeckBlock(props: DeckBlockProps) {
  return (
    <Sections subject={props.block}>
      <Drawing {...props} />
    </Sections>
  );
});

function Drawing(props: DeckBlockProps) {
  return drawings[props.block.type]?.(props) ?? null;
}
