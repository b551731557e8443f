import { memo, type ReactElement } from "react";
import { DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType } from "@/api/protocol/discovery";
import { HomeBannerSlider } from "@/features/home/blocks/HomeBannerSlider";
import { HomeDividedBanner } from "@/features/home/blocks/HomeDividedBanner";
import { HomeFixedShorCut } from "@/features/home/blocks/HomeFixedShorCut";
import { HomeImage } from "@/features/home/blocks/HomeImage";
import { HomeLink } from "@/features/home/blocks/HomeLink";
import { HomeTextLine } from "@/features/home/blocks/HomeTextLine";
import type { DeckOptions } from "@/features/home/deck/DeckOptions";
import type { Block } from "@/features/home/deck/deckRows";
import { HomeGridItems } from "@/features/home/itemGroups/HomeGridItems";
import { Sections } from "@/ui/failure/Sections";

interface DeckBlockProps {
  block: Block;
  blockIndex: number;
  options: DeckOptions;
  /** Whether pull-to-refresh is running. */
  refreshing: boolean;
}

/** Unknown block types render nothing. */
const blockRenderers: Partial<Record<BlockType, (props: DeckBlockProps) => ReactElement>> = {
  [BlockType.BANNER_SLIDER]: ({ block, blockIndex, options }) => {
    const { blockId, deckName } = options.bannerEvents(block, blockIndex);
    return (
      <HomeBannerSlider
        banners={block.banners}
        bannerHeightWidthRatio={block.bannerHeightWidthRatio}
        amplitudeReferral={options.amplitudeReferral}
        blockId={blockId}
        deckName={deckName}
      />
    );
  },
  [BlockType.FIXED_SHORT_CUT]: ({ block, blockIndex, options }) => (
    <HomeFixedShorCut shortCuts={block.banners} {...options.bannerEvents(block, blockIndex)} />
  ),
  [BlockType.TEXT_LINE]: ({ block, blockIndex, options }) => (
    <HomeTextLine
      textLine={block.textLine}
      deepLink={block.link?.deepLink?.value}
      blockId={options.bannerEvents(block, blockIndex).blockId}
    />
  ),
  [BlockType.DIVIDED_BANNER]: ({ block, blockIndex, options, refreshing }) => (
    <HomeDividedBanner
      dividedBanners={block.banners}
      refreshing={refreshing && options.showsBannerSkeletons && blockIndex > 0}
      backgroundHexColor={block.backgroundHexColor}
      blockId={options.bannerEvents(block, blockIndex).blockId}
    />
  ),
  [BlockType.IMAGE]: ({ block }) => <HomeImage image={block.image} deepLink={block.link?.deepLink?.value} />,
  [BlockType.GRID_ITEMS]: ({ block, options, refreshing }) => (
    <HomeGridItems
      itemGroup={block.itemGroup}
      refreshing={refreshing}
      amplitudeReferral={options.amplitudeReferral}
      deckId={options.deckId}
      {...options.itemEvents(block)}
    />
  ),
  [BlockType.LINK]: () => <HomeLink />,
};

export const DeckBlock = memo(function DeckBlock(props: DeckBlockProps) {
  return (
    <Sections subject={props.block}>
      <BlockContent {...props} />
    </Sections>
  );
});

const bannerBlocks: readonly BlockType[] = [
  BlockType.BANNER_SLIDER,
  BlockType.FIXED_SHORT_CUT,
  BlockType.DIVIDED_BANNER,
];

function BlockContent(props: DeckBlockProps) {
  const { type, banners } = props.block;
  // Without banners, they would show their skeletons for ever.
  if (banners.length === 0 && bannerBlocks.includes(type)) return null;
  return blockRenderers[type]?.(props) ?? null;
}
