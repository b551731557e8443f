import { BottomSheetFlatList, BottomSheetFooter, type BottomSheetFooterProps } from "@gorhom/bottom-sheet";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import type { FlatListSheetProps } from "@/ui/popup/sheet/BaseFlatListBottomSheet";
import { SheetBody } from "@/ui/popup/sheet/SheetBody";
import type { PresentedSheet } from "@/ui/popup/sheet/sheetHandle";

const Gap = () => <View style={styles.gap} />;

export function FlatListSheet<Row extends { id: string | number }>(props: FlatListSheetProps<Row> & PresentedSheet) {
  const { sheet, dismiss, onMove, onGone, footerComponent, ...list } = props;
  const { bottom } = useSafeAreaInsets();
  const [footHeight, setFootHeight] = useState(0);

  const renderFooter = useCallback(
    (footer: BottomSheetFooterProps) => (
      <BottomSheetFooter {...footer}>
        <View
          style={[styles.foot, { paddingBottom: bottom + 20 }]}
          onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
        >
          {footerComponent}
        </View>
      </BottomSheetFooter>
    ),
    [footerComponent, bottom],
  );

  return (
    <SheetBody {...{ sheet, dismiss, onMove, onGone }} footerComponent={renderFooter}>
      <BottomSheetFlatList<Row>
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        {...list}
        style={styles.list}
        // Room for the foot. A browser would not tell the sheet of a padding that grows.
        ListFooterComponent={<View style={{ height: footHeight }} />}
      />
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  gap: { height: 16 },
  foot: { width: "100%", backgroundColor: colors.white },
});
