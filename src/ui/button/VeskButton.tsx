import { memo } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { LoadingDots } from "@/ui/button/LoadingDots";
import { colorsOfType, labelStyleOf, type SizeType, sizes } from "@/ui/button/VeskButton.styles";
import { PressArea } from "@/ui/press/PressArea";

interface VeskButtonProps {
  text: string;
  sizeType: SizeType;
  /** "Disabled" only changes the colors: the button still calls `onPress`. */
  colorType?: keyof typeof colorsOfType;
  isLoading?: boolean;
  onPress?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

/** 44 points for a finger, plus 2 for the border, because browsers measure from inside the border. */
const MIN_TOUCH_HEIGHT = 46;

/** The text button of newer screens. It fills the width of its row. */
export const VeskButton = memo(function VeskButton(props: VeskButtonProps) {
  const { text, sizeType, colorType = "Black", isLoading = false } = props;
  const { container, label } = colorsOfType[colorType];
  const height = sizes[sizeType];
  const missingHeight = Math.max(0, MIN_TOUCH_HEIGHT - height) / 2;

  return (
    <PressArea
      label={text}
      aria-busy={isLoading}
      reach={{ top: missingHeight, bottom: missingHeight }}
      style={[styles.container, { height, minHeight: height }, container, props.customContainerStyle]}
      onPress={props.onPress}
    >
      {isLoading ? (
        <LoadingDots />
      ) : (
        <Text numberOfLines={1} style={[{ color: label }, labelStyleOf(sizeType, colorType), props.customTextStyle]}>
          {text}
        </Text>
      )}
    </PressArea>
  );
});

const styles = StyleSheet.create({ container: { flex: 1, alignItems: "center", justifyContent: "center" } });
