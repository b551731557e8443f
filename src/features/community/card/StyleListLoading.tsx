import { memo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Shimmer, type ShimmerBlock } from "@/ui/loading/Shimmer";

const chips: ShimmerBlock[] = [16, 102, 188].map((x) => ({ x, y: 12, width: 80, height: 32, borderRadius: 4 }));

function cards(windowWidth: number, top: number): ShimmerBlock[] {
  const width = (windowWidth - 48) / 2;
  return [top, top + 272, top + 544].flatMap((y) =>
    [16, width + 32].flatMap((x) => [
      { x, y: y + 16, width, height: 226 },
      { x, y: y + 250, width: 24, height: 24, borderRadius: 12 },
      { x: x + 28, y: y + 254, width: 80, height: 14 },
    ]),
  );
}

/** Placeholder for the first page of a post list. In the feed it includes the filter chips. */
export const StyleListLoading = memo(function StyleListLoading({ isStyleScreen = false }: { isStyleScreen?: boolean }) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <Shimmer
        width={width}
        height={height}
        blocks={isStyleScreen ? [...chips, ...cards(width, 40)] : cards(width, 0)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ frame: { flex: 1, overflow: "hidden" } });
