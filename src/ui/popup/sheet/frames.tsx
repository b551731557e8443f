import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { screenHeight } from "@/tokens/screenSize";
import { BottomSheetGeneral, StackBottomSheetGeneral } from "@/ui/popup/sheet/BottomSheetGeneral";
import { FullSheetCustom } from "@/ui/sheet/fullSheets";

/** The panels that the table of contents names, in the forms in which it needs them. */

export function AutoHeightSheet({ children }: PropsWithChildren) {
  return <BottomSheetGeneral autoHeight>{children}</BottomSheetGeneral>;
}

export function AutoHeightStackSheet({ children }: PropsWithChildren) {
  return <StackBottomSheetGeneral autoHeight>{children}</StackBottomSheetGeneral>;
}

/** Takes its full share of the window however little it holds. */
export function StretchedSheet({ children }: PropsWithChildren) {
  return <BottomSheetGeneral style={styles.stretched}>{children}</BottomSheetGeneral>;
}

export function FullSheetContainer({ children }: PropsWithChildren) {
  return <View style={styles.whole}>{children}</View>;
}

/** Lets a strip of the screen below show. */
export function CheckListSheet({ children }: PropsWithChildren) {
  return <FullSheetCustom customHeight={56}>{children}</FullSheetCustom>;
}

const styles = StyleSheet.create({
  stretched: { height: screenHeight * 0.7 },
  whole: { flex: 1, backgroundColor: colors.white },
});
