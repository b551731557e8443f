/*
 * Supplies the styled parts from which centered popups are put together. `Content`, `PopupTitle`
 * and `PopupSubTitle` form the box that `Popup` draws; the others serve popups with their own
 * layout. The parts keep no state: callers pass texts, handlers and styles. In the boxes and
 * buttons the caller's `style` comes last and therefore wins over the shared one.
 */
import type { ComponentProps } from "react";
import { StyleSheet, Text, type TextProps, View, type ViewProps } from "react-native";
import { BtnCloseBottomSheetGray } from "@/assets/icons/sheet";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { styledHeading } from "@/ui/heading/Heading";
import { styledText, styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** Building blocks for centered popups. */

const { gray, white } = colors;

/** The white box of a popup. It is narrower than the window by `contentSize`. */
export function Content({ contentSize, style, ...props }: ViewProps & { contentSize?: number }) {
  // On a screen 390 wide, the default gives a box of 390 - 96 = 294. A `contentSize` of 0 also
  // counts as unset and gives 96.
  return <View {...props} style={[styles.box, { width: screenWidth - (contentSize || 96) }, style]} />;
}

export const PopupTitle = styledHeading({
  ...fonts.body.b15,
  color: gray.gray900,
  textAlign: "center",
  marginBottom: 4,
});
export const PopupSubTitle = styledText({ ...fonts.body.l14, color: gray.gray900, textAlign: "center" });

export const PopupContentContainer = styledView({ alignItems: "center" });

/**
 * `small` selects the size and line height, while the color is chosen separately for each use.
 */
export function PopupText({
  small = false,
  color = gray.gray900,
  ...props
}: TextProps & { small?: boolean; color?: string }) {
  return <Text {...props} style={[small ? styles.smallText : styles.text, { color }]} />;
}

export const PopupSignUpOutTitle = styledHeading({ ...fonts.label.semiBold16, color: gray.gray900, marginBottom: 4 });
export const PopupSignUpOutDesc = styledText({
  ...fonts.bodyText.regular14,
  color: gray.gray900,
  textAlign: "center",
  marginBottom: 24,
});

type PressProps = ComponentProps<typeof PressArea>;

/** One of two buttons in a row. `black` is for the right one. */
export function PopupSignUpOutBtn({ black: isBlack = false, style, ...props }: PressProps & { black?: boolean }) {
  // `blackHalf` must follow `half`, because it overrides the gray background. Its left margin of 8
  // is the gap between the two buttons, so the black one has to be on the right.
  return <PressArea dims {...props} style={[styles.half, isBlack && styles.blackHalf, style]} />;
}

/**
 * `black` must match the button around the text: white belongs on the dark background, dark gray
 * on the light one. The limit of one line is a default that the caller can override, because the
 * props are spread after it.
 */
export function PopupSignUpOutBtnText({ black: isBlack = false, style, ...props }: TextProps & { black?: boolean }) {
  return (
    <Text numberOfLines={1} {...props} style={[styles.halfText, { color: isBlack ? white : gray.gray900 }, style]} />
  );
}

/** The box of a popup that each user sees only once. */
export function InstantContent({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.instant, style]} />;
}

/**
 * `dims` stands before the spread props, so a caller can turn it off.
 */
export function InstantButton({ style, ...props }: PressProps) {
  return <PressArea dims {...props} style={[styles.instantButton, style]} />;
}

export const InstantButtonText = styledText({ ...fonts.body.b15, color: white });

/**
 * Lies in the top right corner of its parent, 8 from both edges, and takes no space in the layout.
 * The `zIndex` keeps it above siblings that are rendered after it. The label is needed because the
 * button contains only an icon.
 */
export function CloseSheetGrayButton({ style, ...props }: PressProps) {
  return (
    <PressArea label="닫기" reach={10} {...props} style={[styles.close, style]}>
      <BtnCloseBottomSheetGray />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  box: { padding: 30, alignItems: "center", borderRadius: 2, backgroundColor: white },
  text: { ...fonts.body.l13, textAlign: "center" },
  smallText: { ...fonts.body.l12, lineHeight: 18, textAlign: "center" },
  half: { flex: 1, alignItems: "center", paddingVertical: 12, backgroundColor: gray.gray200 },
  blackHalf: { marginLeft: 8, backgroundColor: gray.gray900 },
  halfText: { ...fonts.body.m14, textAlign: "center" },
  instant: { alignItems: "center", paddingHorizontal: 20, borderRadius: 2, backgroundColor: white },
  instantButton: {
    marginTop: 24,
    paddingVertical: 13,
    paddingHorizontal: 24,
    alignItems: "center",
    backgroundColor: gray.gray900,
  },
  close: { position: "absolute", top: 8, right: 8, zIndex: 1 },
});
