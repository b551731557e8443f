import { type ComponentType, memo } from "react";
import { StyleSheet, View } from "react-native";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { HomeGirdItemsOneRow } from "@/features/home/itemGroups/HomeGirdItemsOneRow";
import { HomeGridItemsThreeToTwo } from "@/features/home/itemGroups/HomeGridItemsThreeToTwo";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { retryForever } from "@/ui/onDemand/retryStrategies";

const TWO_ROWS_HEIGHT = 596;

const loadTwoRows = () =>
  import("@/features/home/itemGroups/HomeGridItemsTwoRows").then((module) => module.HomeGridItemsTwoRows);

function TwoRows(props: GridItemsProps) {
  return (
    <OnDemand
      retryStrategy={retryForever}
      load={loadTwoRows}
      contentProps={props}
      placeholder={<View style={{ height: TWO_ROWS_HEIGHT }} />}
    />
  );
}

/** The key is columns × rows. Infinite grids are missing here, because `DeckList` renders them. */
const layouts: Partial<Record<string, ComponentType<GridItemsProps>>> = {
  "0×1": HomeGirdItemsOneRow,
  "0×2": TwoRows,
  "3×2": HomeGridItemsThreeToTwo,
};

/** A block of items in the layout that the server chose. */
export const HomeGridItems = memo(function HomeGridItems(props: GridItemsProps) {
  const Layout = layouts[`${props.itemGroup?.colSize}×${props.itemGroup?.rowSize}`];
  return Layout ? (
    <View style={styles.frame}>
      <Layout {...props} />
    </View>
  ) : null;
});

const styles = StyleSheet.create({ frame: { width: "100%", overflow: "hidden" } });
