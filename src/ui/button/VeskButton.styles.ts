import type { ViewStyle } from "react-native";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** Heights. */
export const sizes = { XXLarge: 56, XLarge: 52, Large: 48, Medium: 48, Small: 40, XSmall: 40, XXSmall: 32 } as const;
export type SizeType = keyof typeof sizes;

const fontSizes = { XXLarge: 16, XLarge: 15, Large: 15, Medium: 13, Small: 14, XSmall: 13, XXSmall: 13 } as const;

interface ColorsOfType {
  container: ViewStyle;
  label: string;
}

const { BW, Gray } = designColors;

export const colorsOfType = {
  Black: { container: { backgroundColor: BW[100] }, label: BW[0] },
  Gray: { container: { backgroundColor: Gray[30] }, label: Gray[75] },
  Ghost: { container: { backgroundColor: BW[0], borderWidth: 1, borderColor: Gray[50] }, label: Gray[75] },
  White: { container: { backgroundColor: BW[0] }, label: Gray[75] },
  Disabled: { container: { backgroundColor: Gray[40] }, label: Gray[55] },
} as const satisfies Record<string, ColorsOfType>;

/** White text on black looks bolder, so it gets a lighter font weight. */
export function labelStyleOf(sizeType: SizeType, colorType: keyof typeof colorsOfType) {
  const isLighter = colorType === "Black" && sizeType !== "XXLarge";
  return appFontStyle.Body[`${fontSizes[sizeType]}_${isLighter ? "Medium" : "SemiBold"}`];
}
