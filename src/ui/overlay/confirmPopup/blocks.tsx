import type { ComponentProps } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { styledHeading } from "@/ui/heading/Heading";
import { styledText, styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/**
 * The container of a dialog in the center of the window. A closed dialog is hidden, but keeps its state.
 * @notUsedYet
 */
export function ContainerOuter({ open = false, style, ...props }: ViewProps & { open?: boolean }) {
  return <View {...props} style={[StyleSheet.absoluteFill, { display: open ? "flex" : "none" }, style]} />;
}

/** @notUsedYet */
export const ContainerInner = styledView({ flex: 1 });
export const Spacer = styledView({ flexGrow: 1 });
/** @notUsedYet */
export const ConfirmRow = styledView({ width: "100%", flexDirection: "row" });
export const ConfirmBox = styledView({
  width: screenWidth - 96,
  padding: 30,
  borderRadius: 2,
  backgroundColor: colors.white,
});
export const BackgroundRemoveContainer = styledView({
  width: "100%",
  alignItems: "center",
  justifyContent: "center",
  marginBottom: 16,
});
/** @notUsedYet */
export const ConfirmBoxTitleContainer = styledView({
  width: "100%",
  height: 22,
  alignItems: "center",
  justifyContent: "center",
  marginBottom: 6,
});
export const ConfirmBoxTitle = styledHeading({
  ...fonts.body.b15,
  color: colors.gray.gray900,
  textAlign: "center",
  marginBottom: 4,
});
/** @notUsedYet */
export const ConfirmBoxSubtitleContainer = styledView({
  flexGrow: 1,
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "center",
});
export const ConfirmBoxSubtitle = styledText({
  ...fonts.body.l13,
  color: colors.gray.gray900,
  textAlign: "center",
  flexShrink: 1,
});
export const ConfirmButtonsContainer = styledView({ width: "100%", flexDirection: "row", marginTop: 24 });

export function ConfirmButton({ style, ...props }: ComponentProps<typeof PressArea>) {
  return (
    <PressArea
      dims
      {...props}
      style={[
        { alignItems: "center", justifyContent: "center", paddingVertical: 12, paddingHorizontal: 20 },
        { borderRadius: 2, backgroundColor: colors.gray.gray900 },
        style,
      ]}
    />
  );
}

export const ConfirmText = styledText({ ...fonts.body.m14, color: colors.white });
