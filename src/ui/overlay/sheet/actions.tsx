import type { ComponentProps, PropsWithChildren } from "react";
import { StyleSheet, Text, type TextProps, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

type RowProps = ComponentProps<typeof PressArea> & { marginBottom?: number };
type RowTextProps = TextProps & { btnColor?: string };

const BottomSheetCTAContents = styledView({ paddingBottom: 20 });

export function BottomSheetCTAList({ children }: PropsWithChildren) {
  return <BottomSheetCTAContents>{children}</BottomSheetCTAContents>;
}

interface BottomSheetCTAProps {
  btnName: string;
  /** Use red for destructive actions. */
  btnColor?: string;
  marginBottom?: number;
  onPress: () => void;
}

export function BottomSheetCTA({ btnName, btnColor, marginBottom, onPress }: BottomSheetCTAProps) {
  return (
    <BottomSheetCTAButton marginBottom={marginBottom} onPress={onPress}>
      <BottomSheetCTAText btnColor={btnColor}>{btnName}</BottomSheetCTAText>
    </BottomSheetCTAButton>
  );
}

function BottomSheetCTAButton({ marginBottom = 0, style, ...props }: RowProps) {
  return <PressArea {...props} style={[styles.action, { marginBottom }, style]} />;
}

function BottomSheetCTAText({ btnColor = colors.gray.gray900, style, ...props }: RowTextProps) {
  return <Text {...props} style={[fonts.label.semiBold17, { color: btnColor }, style]} />;
}

/** A selectable row with a label and a check mark. */
export function BottomSheetCheckedCTAButton({ marginBottom = 0, style, ...props }: RowProps) {
  return <PressArea {...props} style={[styles.option, { marginBottom }, style]} />;
}

export function BottomSheetCheckedCTAText({ btnColor = colors.gray.gray900, style, ...props }: RowTextProps) {
  return <Text {...props} style={[styles.optionText, { color: btnColor }, style]} />;
}

interface BottomSheetTextFieldButtonsProps {
  leftBtnName?: string;
  rightBtnName?: string;
  /** Makes the right button look disabled. It still calls `rightOnPress`. */
  rightDisabled?: boolean;
  leftOnPress: () => void;
  rightOnPress: () => void;
}

export function BottomSheetTextFieldButtons(props: BottomSheetTextFieldButtonsProps) {
  const { leftBtnName = "취소", rightBtnName = "확인", rightDisabled = false, leftOnPress, rightOnPress } = props;
  return (
    <View style={styles.pair}>
      <PressArea style={styles.textButton} onPress={leftOnPress}>
        <Text style={styles.left}>{leftBtnName}</Text>
      </PressArea>
      <PressArea style={styles.textButton} onPress={rightOnPress}>
        <Text style={[styles.right, rightDisabled && styles.dimmed]}>{rightBtnName}</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  action: { alignItems: "center", justifyContent: "center", paddingVertical: 10, paddingHorizontal: 20 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  optionText: { ...fonts.label.semiBold16, flexShrink: 1 },
  pair: { flexDirection: "row", justifyContent: "space-between" },
  textButton: { paddingVertical: 13, paddingHorizontal: 20 },
  left: { ...fonts.label.semiBold15, color: colors.gray.gray500 },
  right: { ...fonts.label.semiBold15, color: colors.red.red800 },
  dimmed: { opacity: 0.4 },
});
