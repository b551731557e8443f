import { useRef } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import { BaseFlatListBottomSheet } from "@/ui/overlay/sheet/BaseFlatListBottomSheet";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";
import { DefaultShortListBottomSheetHeader } from "@/ui/overlay/sheet/header";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";
import { PressArea } from "@/ui/press/PressArea";

const rows = Array.from({ length: 30 }, (_, index) => ({ id: index, label: `쿠폰 ${index + 1}` }));

/** A screen that contains its own modal sheets. */
export function SheetScreen() {
  const list = useRef<SheetHandle>(null);
  const content = useRef<SheetHandle>(null);

  return (
    <View style={styles.screen}>
      <TextInput aria-label="메모" style={styles.field} />
      <PressArea onPress={() => list.current?.present()}>
        <Text>목록 시트 열기</Text>
      </PressArea>
      <PressArea onPress={() => content.current?.present()}>
        <Text>안내 시트 열기</Text>
      </PressArea>
      <BaseFlatListBottomSheet
        bottomSheetRef={list}
        data={rows}
        renderItem={({ item }) => <Text>{item.label}</Text>}
        ListHeaderComponent={<DefaultShortListBottomSheetHeader title="쿠폰" subtitle="받을 수 있는 쿠폰입니다." />}
        footerComponent={<FixedBottomSheetCTA btnName="모두 받기" onPress={() => list.current?.close()} />}
      />
      <BaseContentBottomSheet bottomSheetRef={content} ContentComponent={<Text>짧은 안내입니다.</Text>} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", gap: 40 },
  field: { position: "absolute", top: 60, width: 200, height: 44, borderWidth: 1 },
});
