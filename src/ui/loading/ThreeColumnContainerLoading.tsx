import { memo, useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Shimmer } from "@/ui/loading/Shimmer";

interface ThreeColumnContainerLoadingProps {
  cardWidth?: number;
  numberOfRows?: number;
  listX?: number;
  /** Adds a fourth column, which is only partly visible. */
  addCardColumn?: boolean;
}

const LINE_HEIGHT = 16;
const LINE_TOPS = [6, 26, 46];
const TEXT_HEIGHT = 86;

function cardAt(x: number, y: number, width: number) {
  const height = 1.2 * width;
  const lines = LINE_TOPS.map((top) => ({ x, y: y + height + top, width, height: LINE_HEIGHT }));
  return [{ x, y, width, height }, ...lines];
}

/** The skeleton of an item list with three columns. */
export const ThreeColumnContainerLoading = memo(function ThreeColumnContainerLoading(
  props: ThreeColumnContainerLoadingProps,
) {
  const { numberOfRows = 3, listX: left = 0, addCardColumn = false } = props;
  const { width } = useWindowDimensions();
  const cardWidth = props.cardWidth || (width - 56) / 3;
  const pitch = 1.2 * cardWidth + TEXT_HEIGHT;

  const blocks = useMemo(() => {
    const columns = [left, cardWidth + 8 + left / 2, 2 * cardWidth + 16];
    if (addCardColumn) columns.push(3 * cardWidth + 24);
    const rows = Array.from({ length: numberOfRows }, (_, row) => row * pitch);
    return rows.flatMap((y) => columns.flatMap((x) => cardAt(x, y, cardWidth)));
  }, [left, cardWidth, addCardColumn, numberOfRows, pitch]);

  return (
    <View style={styles.center}>
      <Shimmer width={width} height={numberOfRows * pitch} blocks={blocks} />
    </View>
  );
});

const styles = StyleSheet.create({ center: { flex: 1, alignItems: "center", justifyContent: "center" } });
