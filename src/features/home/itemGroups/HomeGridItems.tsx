import { type ComponentType, lazy, memo, Suspense } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { HomeGirdItemsOneRow } from "@/features/home/itemGroups/HomeGirdItemsOneRow";
import { threeToTwoLayout } from "@/features/home/itemGroups/threeToTwoLayout";

const HomeGridItemsTwoRows = lazy(() =>
  import("@/features/home/itemGroups/HomeGridItemsTwoRows").then((module) => ({
    default: module.HomeGridItemsTwoRows,
  })),
);
const HomeGridItemsThreeToTwo = lazy(() =>
  import("@/features/home/itemGroups/HomeGridItemsThreeToTwo").then((module) => ({
    default: module.HomeGridItemsThreeToTwo,
  })),
);

const TWO_ROWS_HEIGHT = 596;

function TwoRows(props: GridItemsProps) {
  return (
    <Suspense fallback={<View style={{ height: TWO_ROWS_HEIGHT }} />}>
      <HomeGridItemsTwoRows {...props} />
    </Suspense>
  );
}

function ThreeToTwo({ itemGroup, ...place }: GridItemsProps) {
  const { rowHeight } = threeToTwoLayout(useWindowDimensions().width);
  return (
    <Suspense fallback={<View style={{ height: 2 * rowHeight + 12 }} />}>
      <HomeGridItemsThreeToTwo items={itemGroup?.itemGroup?.items ?? []} {...place} />
    </Suspense>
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
