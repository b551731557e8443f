import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { screenHeight } from "@/tokens/screenSize";
import { FullSheetCustom } from "@/ui/overlay/screenSheet/fullSheets";
import { BottomSheetGeneral, StackBottomSheetGeneral } from "@/ui/overlay/sheet/BottomSheetGeneral";

/** The panels that the table of sheet contents uses (see contents.ts). */

export function AutoHeightSheet({ children }: PropsWithChildren) {
  return <BottomSheetGeneral autoHeight>{children}</BottomSheetGeneral>;
}

export function AutoHeightStackSheet({ children }: PropsWithChildren) {
  return <StackBottomSheetGeneral autoHeight>{children}</StackBottomSheetGeneral>;
}

/** Always has the maximum height. */
export function StretchedSheet({ children }: PropsWithChildren) {
  return <BottomSheetGeneral style={styles.stretched}>{children}</BottomSheetGeneral>;
}

export function FullSheetContainer({ children }: PropsWithChildren) {
  return <View style={styles.whole}>{children}</View>;
}

/** Leaves a part of the screen visible at the top. */
export function CheckListSheet({ children }: PropsWithChildren) {
  return <FullSheetCustom customHeight={56}>{children}</FullSheetCustom>;
}

const styles = StyleSheet.create({
  stretched: { height: screenHeight * 0.7 },
  whole: { flex: 1, backgroundColor: colors.white },
});
