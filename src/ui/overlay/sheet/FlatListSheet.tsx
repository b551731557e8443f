import { BottomSheetFlatList, BottomSheetFooter, type BottomSheetFooterProps } from "@gorhom/bottom-sheet";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import type { FlatListSheetProps } from "@/ui/overlay/sheet/BaseFlatListBottomSheet";
import { SheetBody } from "@/ui/overlay/sheet/SheetBody";
import type { PresentedSheet } from "@/ui/overlay/sheet/sheetHandle";

const Gap = () => <View style={styles.gap} />;

export function FlatListSheet<Row extends { id: string | number }>(props: FlatListSheetProps<Row> & PresentedSheet) {
  const { sheet, dismiss, isDismissed, isClosing, onPositionChange, onClosed, footerComponent, ...list } = props;
  const { bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);

  const renderFooter = useCallback(
    (footer: BottomSheetFooterProps) => (
      <BottomSheetFooter {...footer}>
        <View
          style={[styles.footer, { paddingBottom: bottom + 20 }]}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        >
          {footerComponent}
        </View>
      </BottomSheetFooter>
    ),
    [footerComponent, bottom],
  );

  return (
    <SheetBody
      {...{ sheet, dismiss, isDismissed, isClosing, onPositionChange, onClosed }}
      footerComponent={renderFooter}
    >
      <BottomSheetFlatList<Row>
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        {...list}
        style={styles.list}
        // Space for the fixed footer. Not a padding, because in browsers the sheet does not notice when a padding
        // changes.
        ListFooterComponent={<View style={{ height: footerHeight }} />}
      />
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  gap: { height: 16 },
  footer: { width: "100%", backgroundColor: colors.white },
});
