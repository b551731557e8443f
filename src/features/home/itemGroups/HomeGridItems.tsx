import { type ComponentType, memo } from "react";
import { StyleSheet, View } from "react-native";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { HomeGirdItemsOneRow } from "@/features/home/itemGroups/HomeGirdItemsOneRow";
import { threeToTwoLayout } from "@/features/home/itemGroups/threeToTwoLayout";
import { screenWidth } from "@/tokens/screenSize";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { keepTrying } from "@/ui/onDemand/recoveries";

const TWO_ROWS_HEIGHT = 596;

const loadTwoRows = () =>
  import("@/features/home/itemGroups/HomeGridItemsTwoRows").then((module) => module.HomeGridItemsTwoRows);
const loadThreeToTwo = () =>
  import("@/features/home/itemGroups/HomeGridItemsThreeToTwo").then((module) => module.HomeGridItemsThreeToTwo);

function TwoRows(props: GridItemsProps) {
  return (
    <OnDemand
      recover={keepTrying}
      load={loadTwoRows}
      given={props}
      placeholder={<View style={{ height: TWO_ROWS_HEIGHT }} />}
    />
  );
}

function ThreeToTwo(props: GridItemsProps) {
  const { height } = threeToTwoLayout(screenWidth);
  return (
    <OnDemand recover={keepTrying} load={loadThreeToTwo} given={props} placeholder={<View style={{ height }} />} />
  );
}

/** By columns and rows. Grids without an end are drawn by the page itself. */
const layouts: Partial<Record<string, ComponentType<GridItemsProps>>> = {
  "0×1": HomeGirdItemsOneRow,
  "0×2": TwoRows,
  "3×2": ThreeToTwo,
};

/** A block of items, in the layout that the operator chose. Start-up pays for the simplest one alone. */
export const HomeGridItems = memo(function HomeGridItems(props: GridItemsProps) {
  const Layout = layouts[`${props.itemGroup?.colSize}×${props.itemGroup?.rowSize}`];
  return Layout ? (
    <View style={styles.frame}>
      <Layout {...props} />
    </View>
  ) : null;
});

const styles = StyleSheet.create({ frame: { width: "100%", overflow: "hidden" } });
