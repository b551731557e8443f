import { memo } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import type { Banner } from "@/features/home/blocks/HomeBannerSlider";
import { useHomeFixedShortCut } from "@/features/home/blocks/useHomeFixedShortCut";
import { type GreyShape, GreyShapes } from "@/features/home/loading/GreyShapes";
import { colors } from "@/tokens/colors";
import { thumbnailImageUrlToImageDto } from "@/ui/format/image";
import { ImageWithBackground } from "@/ui/picture/ImageWithBackground";
import { PressArea } from "@/ui/press/PressArea";

const MAX_SHORTCUTS = 5;
const GAP = 10;

interface HomeFixedShorCutProps {
  shortCuts?: readonly Banner[];
  blockId?: string;
  refreshing?: boolean;
  deckName?: string;
  /** The block's index in its page. */
  blockIndex?: number;
}

/** A row of up to five shortcuts. */
export const HomeFixedShorCut = memo(function HomeFixedShorCut(props: HomeFixedShorCutProps) {
  const { shortCuts = [], refreshing = false, blockId, deckName, blockIndex } = props;
  const { width } = useWindowDimensions();
  const side = (width - 2 * 20 - (MAX_SHORTCUTS - 1) * GAP) / MAX_SHORTCUTS;
  const { onPressShortCut } = useHomeFixedShortCut();

  if (refreshing || shortCuts.length === 0) return <ShortcutsLoading side={side} />;
  return (
    <View style={styles.row}>
      {shortCuts.slice(0, MAX_SHORTCUTS).map((shortCut, shortcutIndex) => (
        <PressArea
          key={shortCut.id}
          role="link"
          reach={{ top: 10, bottom: 10, left: GAP / 2, right: GAP / 2 }}
          style={{ width: side }}
          onPress={() => onPressShortCut({ shortCut, blockId, deckName, blockIndex, shortcutIndex })}
        >
          <ImageWithBackground
            source={thumbnailImageUrlToImageDto(shortCut.image)}
            contentFit="cover"
            style={{ width: side, height: side }}
          />
          {shortCut.titles.filter(Boolean).map((title) => (
            <Text key={title} style={styles.caption}>
              {title}
            </Text>
          ))}
        </PressArea>
      ))}
    </View>
  );
});

function ShortcutsLoading({ side }: { side: number }) {
  const shapes: GreyShape[] = Array.from({ length: MAX_SHORTCUTS }, (_, index) => (side + GAP) * index).flatMap((x) => [
    { x, y: 0, width: side, height: side, radius: RADIUS },
    { x: x + (side - 48) / 2, y: side + 6, width: 48, height: 16 },
  ]);
  return (
    <View style={styles.row}>
      <GreyShapes width={MAX_SHORTCUTS * side + (MAX_SHORTCUTS - 1) * GAP} height={side + 22} shapes={shapes} />
    </View>
  );
}

const RADIUS = 10;

const styles = StyleSheet.create({
  row: {
    width: "100%",
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "flex-start",
    gap: GAP,
    paddingHorizontal: 20,
    overflow: "hidden",
  },
  caption: {
    marginTop: 6,
    textAlign: "center",
    fontFamily: "Pretendard-Medium",
    fontSize: 12,
    lineHeight: 16,
    color: colors.gray.gray900,
  },
});
