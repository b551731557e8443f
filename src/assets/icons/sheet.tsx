/*
 * Builds the icons that close a sheet or hide the keyboard.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

export const BtnCloseBottomSheetBlack = createIcon({ line: shapes.cross });
export const BtnCloseBottomSheetGray = createIcon({ line: shapes.cross, color: colors.gray.gray500 });
/**
 * The 0.01 long strokes are the keys; their visible size comes from the stroke, not from the path.
 */
export const IconKeyboardHide = createIcon({
  line: "M3.5 4.5h17v9.5h-17zM7 7.7h.01M10.3 7.7h.01M13.7 7.7h.01M17 7.7h.01M8.5 11h7M9.5 17.5L12 20l2.5-2.5",
  weight: 1.3,
});
