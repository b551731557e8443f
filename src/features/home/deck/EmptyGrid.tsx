import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { DataState } from "@/features/home/itemGroups/DataState";
import type { ShownItems } from "@/features/home/itemGroups/ItemPages";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { keepTrying } from "@/ui/onDemand/recoveries";

const loadTwoColumns = () => import("@/ui/loading/CardListLoading").then((module) => module.CardListLoading);
const loadThreeColumns = () =>
  import("@/features/home/itemGroups/SkeletonThreeColumnContainer").then(
    (module) => module.SkeletonThreeColumnContainer,
  );

/** Above the list and below it: the header and the menu of the screen. */
const BARS = 112;

interface EmptyGridProps extends Pick<ShownItems, "dataState" | "hasFailed"> {
  columns: number;
  retry: () => void;
}

/** In the place of an endless grid's items: they are loading, could not be had, or there are none. */
export function EmptyGrid({ columns, dataState, hasFailed, retry }: EmptyGridProps) {
  const { width, height } = useWindowDimensions();
  const size = { width, height: height - BARS };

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
        <OnDemand recover={keepTrying} load={loadThreeColumns} given={{}} />
      ) : (
        <OnDemand
          recover={keepTrying}
          load={loadTwoColumns}
          given={{ mY: 10, cardWidth: (width - 20) / 2, listX: 8 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { alignItems: "center", justifyContent: "center" },
  message: { ...fonts.body.m14, color: colors.gray.gray500 },
});
