import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { DataState } from "@/features/home/itemGroups/DataState";
import type { ItemPagesState } from "@/features/home/itemGroups/ItemPages";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { retryForever } from "@/ui/onDemand/retryStrategies";

const loadTwoColumns = () => import("@/ui/loading/CardListLoading").then((module) => module.CardListLoading);
const loadThreeColumns = () =>
  import("@/features/home/itemGroups/SkeletonThreeColumnContainer").then(
    (module) => module.SkeletonThreeColumnContainer,
  );

/** The height of the header and the menu. */
const BARS_HEIGHT = 112;

interface EmptyGridProps extends Pick<ItemPagesState, "dataState" | "hasFailed"> {
  columns: number;
  retry: () => void;
}

/** Shown while an infinite grid has no items: skeletons, a failure notice, or a text for an empty result. */
export function EmptyGrid({ columns, dataState, hasFailed, retry }: EmptyGridProps) {
  const { width, height } = useWindowDimensions();
  const size = { width, height: height - BARS_HEIGHT };

  if (hasFailed) {
    return (
      <View style={size}>
        <HomeUnreachable onRetry={retry} />
      </View>
    );
  }
  if (dataState === DataState.END_REACHED) {
    return (
      <View style={[styles.none, size]}>
        <Text style={styles.message}>해당되는 결과가 없습니다.</Text>
      </View>
    );
  }
  return (
    <View style={size}>
      {columns === 3 ? (
        <OnDemand retryStrategy={retryForever} load={loadThreeColumns} contentProps={{}} />
      ) : (
        <OnDemand
          retryStrategy={retryForever}
          load={loadTwoColumns}
          contentProps={{ mY: 10, cardWidth: (width - 20) / 2, listX: 8 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { alignItems: "center", justifyContent: "center" },
  message: { ...fonts.body.m14, color: colors.gray.gray500 },
});
