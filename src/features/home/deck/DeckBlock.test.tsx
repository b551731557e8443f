// @vitest-environment jsdom
import { NavigationContainer } from "@react-navigation/native";
import { expect, test } from "vitest";
import {
  DiscoveryGetDeckResult_Deck_Block as Block,
  DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType,
} from "@/api/protocol/discovery";
import { DeckBlock } from "@/features/home/deck/DeckBlock";
import { homeDeckOptions } from "@/features/home/deck/DeckOptions";
import { renderScreen } from "@/platform/renderScreen.fixture";

test.each(["BANNER_SLIDER", "FIXED_SHORT_CUT", "DIVIDED_BANNER"] as const)(
  "a block of type %s without banners takes no room",
  (type) => {
    const block = Block.create({ type: BlockType[type] });
    renderScreen(() => (
      <NavigationContainer>
        <DeckBlock block={block} blockIndex={0} options={homeDeckOptions("DK1")} refreshing={false} />
      </NavigationContainer>
    ));
    expect(document.body.textContent).toBe("");
    expect(document.body.querySelectorAll("svg, [style]")).toHaveLength(0);
  },
);
