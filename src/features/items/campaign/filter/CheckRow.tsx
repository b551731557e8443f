/*
 * Draws a pressable row with a check mark in front of any content. It keeps no state: the mark
 * follows isChecked, so a press shows only once the parent has changed that prop.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { BtnCheckMediumNormal, BtnCheckMediumSelected } from "@/assets/icons/checks";
import { PressArea } from "@/ui/press/PressArea";

interface CheckRowProps {
  isChecked: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One of several things to choose from. */
export function CheckRow({ isChecked, onPress, children }: CheckRowProps) {
  return (
    <PressArea role="checkbox" aria-checked={isChecked} style={styles.row} onPress={onPress}>
      {isChecked ? <BtnCheckMediumSelected /> : <BtnCheckMediumNormal />}
      {children}
    </PressArea>
  );
}

/**
 * The row's style takes its fixed height from here, so code that imports the number stays in step
 * with what is drawn.
 */
export const CHECK_ROW_HEIGHT = 46;

const styles = StyleSheet.create({
  row: { height: CHECK_ROW_HEIGHT, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 20 },
});
