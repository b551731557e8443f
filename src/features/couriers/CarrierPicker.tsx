import type { ReactElement } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { PressArea } from "@/ui/press/PressArea";

interface CarrierPickerProps<Carrier> {
  carriers: readonly Carrier[];
  onPick: (carrier: Carrier) => void;
  /** Shown if the list is empty. */
  empty?: ReactElement;
}

const FADE_HEIGHT = 20;

/** The content of a sheet to select a carrier. */
export function CarrierPicker<Carrier extends { name: string }>({
  carriers,
  onPick,
  empty,
}: CarrierPickerProps<Carrier>) {
  return (
    <View style={styles.sheet}>
      <BottomSheetHeaderGeneral title="택배사" />
      <FlatList
        data={carriers}
        keyExtractor={({ name }) => name}
        contentContainerStyle={styles.list}
        ListEmptyComponent={empty}
        renderItem={({ item }) => (
          <PressArea dims style={styles.row} onPress={() => onPick(item)}>
            <Text style={styles.name}>{item.name}</Text>
          </PressArea>
        )}
      />
      <Svg pointerEvents="none" width="100%" height={FADE_HEIGHT} style={styles.fade}>
        <Defs>
          <LinearGradient id="carrierFade" x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0} stopColor={colors.white} stopOpacity={0} />
            <Stop offset={1} stopColor={colors.white} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={FADE_HEIGHT} fill="url(#carrierFade)" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, flexGrow: 1 },
  list: { paddingBottom: 40 },
  row: { height: 52, justifyContent: "center", paddingHorizontal: 20 },
  name: { ...fonts.bodyText.regular16, color: colors.gray.gray900 },
  fade: { position: "absolute", bottom: 0 },
});
