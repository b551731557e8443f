/*
 * Draws the pieces from which the boxes on a request's card are put together: a gray container,
 * rows of buttons, lines with a label and an amount, and small notes. The fee lines build on each
 * other: InspectionFeeLine works out a fee and hands it to FreeFeeLine, which passes it struck
 * through to FactLine as a child. Nothing here keeps state; texts and handlers come in as props.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { getInspectionFee, moneyFormat } from "@/features/consignment/rules/money";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** Shared components for the boxes on a request's card. */

const { Gray, BW } = designColors;

export const GrayBoxContainer = styledView({ gap: 8, padding: 16, borderRadius: 2, backgroundColor: Gray[10] });

export const ButtonRow = styledView({ flexDirection: "row", gap: 8 });

interface CustomButtonProps {
  buttonText: string;
  onPress: () => void;
  /** White with a border instead of black. */
  border?: boolean;
}

/** The buttons in a `ButtonRow` have equal widths. */
export function CustomButton({ buttonText, onPress, border = false }: CustomButtonProps) {
  // The wrapper calls onPress without arguments, so a handler with optional parameters doesn't
  // receive the press event. The outlined styles stand last in their arrays and therefore override
  // the black ones.
  return (
    <PressArea style={[styles.button, border && styles.outlined]} onPress={() => onPress()}>
      <Text style={[styles.buttonText, border && styles.outlinedText]}>{buttonText}</Text>
    </PressArea>
  );
}

/**
 * Inside a GrayBoxContainer, the margin of 8 adds to the container's gap of 8, so the buttons
 * stand 16 below the line before them.
 */
export function BoxButtons({ children }: PropsWithChildren) {
  return <ButtonRow style={styles.boxButtons}>{children}</ButtonRow>;
}

/** The main amount of a box. Children are shown before the amount. */
export function PriceLine({ label, price, children }: PropsWithChildren<{ label: string; price: string }>) {
  return (
    <View style={styles.line}>
      <Text style={styles.title}>{label}</Text>
      {children}
      <Text style={styles.price}>{price}</Text>
    </View>
  );
}

/**
 * The label takes the free width, which pushes the children and the value to the right edge. Just
 * an undefined value is left out: an empty string still renders a Text and uses up the row's gap.
 */
export function FactLine({ label, value, children }: PropsWithChildren<{ label: string; value?: string }>) {
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      {children}
      {value !== undefined && <Text style={styles.value}>{value}</Text>}
    </View>
  );
}

export function FreeFeeLine({ label, fee }: { label: string; fee: string }) {
  return (
    <FactLine label={label} value="무료">
      <Text style={styles.struck}>{fee}</Text>
    </FactLine>
  );
}

/**
 * Without a price, the fee is worked out for a price of 0.
 */
export function InspectionFeeLine({ price = 0 }: { price?: number }) {
  return <FreeFeeLine label="검수 수수료" fee={`${moneyFormat(getInspectionFee(price))}원`} />;
}

export function Note({ text }: { text: string }) {
  return <Text style={styles.note}>{text}</Text>;
}

/** Explains consignment when a buyout is offered too. */
export function ConsignmentNote() {
  return <Note text={"* 베스크에서 상품 등록과 판매를 해드리며,\n구매자의 구매 확정 이후 정산이 진행됩니다."} />;
}

/**
 * An empty text renders nothing, not even the icon. useBuyout relies on this when its remote text
 * is missing and it passes "".
 */
export function PopupHint({ text }: { text: string }) {
  if (!text) return null;
  return (
    <View style={styles.hint}>
      <View style={styles.hintIcon}>
        <IconInfo14Gray />
      </View>
      <Text style={styles.hintText}>{text}</Text>
    </View>
  );
}

/**
 * flexShrink in hintText lets a long hint wrap beside the icon, as React Native doesn't shrink row
 * items by default.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: Gray[90],
    backgroundColor: BW[100],
  },
  outlined: { borderColor: Gray[50], backgroundColor: BW[0] },
  buttonText: { ...appFontStyle.Body["14_SemiBold"], color: BW[0] },
  outlinedText: { color: Gray[90] },
  boxButtons: { marginTop: 8 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...appFontStyle.Body["14_SemiBold"], flex: 1, color: Gray[90] },
  price: { ...appFontStyle.Title["18_SemiBold"], color: Gray[90] },
  label: { ...appFontStyle.Body["13_Regular"], flex: 1, color: Gray[75] },
  value: { ...appFontStyle.Body["13_Medium"], color: Gray[90] },
  struck: { ...appFontStyle.Body["13_Regular"], color: Gray[60], textDecorationLine: "line-through" },
  note: { ...appFontStyle.Caption["12_Regular"], marginTop: 4, color: Gray[70], textAlign: "right" },
  hint: { flexDirection: "row", gap: 4, marginTop: 16 },
  hintIcon: { marginTop: 2 },
  hintText: { ...appFontStyle.Caption["12_Regular"], flexShrink: 1, color: Gray[75] },
});
