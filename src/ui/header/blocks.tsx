/*
 * Draws a header row 56 high that centers its children, with press areas pinned to its left and
 * right edges. The side parts are positioned absolutely, so their width does not push the title
 * off center. In the components written as functions, the caller's `style` comes last in the array
 * and wins over the defaults.
 */
import { type TextProps, View, type ViewProps } from "react-native";
import { colors } from "@/tokens/colors";
import { type FontStyle, fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { Heading } from "@/ui/heading/Heading";
import { styledText, styledView } from "@/ui/layout/styled";
import { PressArea } from "@/ui/press/PressArea";

/** The parts of `HeaderCommon`, also for headers with another layout. */

interface ContainerProps extends ViewProps {
  borderNone?: boolean;
  bgColor?: string;
  /** Whether the header covers the screen's content. */
  absolute?: boolean;
}

/**
 * `absolute` takes the header out of the layout, so the content starts at the top and runs beneath
 * it, and `zIndex` keeps the header in front.
 */
export function Container({ borderNone, bgColor = colors.white, absolute, style, ...props }: ContainerProps) {
  return (
    <View
      {...props}
      style={[
        {
          position: absolute ? "absolute" : "relative",
          zIndex: 10,
          width: "100%",
          height: 56,
          alignItems: "center",
          justifyContent: "center",
          backgroundColor: bgColor,
          borderBottomWidth: borderNone ? 0 : 1,
          borderBottomColor: colors.gray.gray300,
        },
        style,
      ]}
    />
  );
}

type PressAreaProps = Parameters<typeof PressArea>[0];

export function LeftIconWrapper({ style, ...props }: PressAreaProps) {
  return (
    <PressArea
      {...props}
      style={[
        { position: "absolute", left: 8, width: 40, height: 40, alignItems: "center", justifyContent: "center" },
        style,
      ]}
    />
  );
}

/**
 * Has a minimum width, not a fixed one, so longer content such as a word grows to the left from
 * the right edge.
 */
export function RightIconWrapper({ style, ...props }: PressAreaProps) {
  return (
    <PressArea
      {...props}
      style={[
        { position: "absolute", right: 8, minWidth: 50, height: 40, alignItems: "flex-end", justifyContent: "center" },
        style,
      ]}
    />
  );
}

/** @notUsedYet */
export const RightTextWrap = styledView({
  position: "absolute",
  right: 12,
  alignItems: "flex-end",
  justifyContent: "center",
});

interface TitleTextProps extends TextProps {
  font?: Partial<FontStyle>;
  marginRight?: number;
}

/**
 * On a screen 360 wide the title gets at most 252, which leaves 54 on each side when centered, and
 * the left press area ends at 48. A longer title is cut after one line.
 */
export function TitleText({ font = fonts.subTitle.b16, marginRight = 0, style, ...props }: TitleTextProps) {
  return (
    <Heading
      numberOfLines={1}
      {...props}
      style={[font, { maxWidth: screenWidth * 0.7, marginRight, color: colors.gray.gray900 }, style]}
    />
  );
}

export const ButtonTextCancel = styledText({ ...fonts.body.m16, color: colors.gray.gray900 });
