import { Animated, StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";
import { BackBar } from "@/ui/header/BackBar";
import { useGoBack } from "@/ui/header/useGoBack";

interface ItemListHeaderProps {
  title?: string;
  borderNone?: boolean;
  fontColor?: string;
  /** For a title that fades in on scrolling. */
  titleOpacity?: Animated.AnimatedInterpolation<number>;
  /** Default: go back, or to Home if there is no previous screen. */
  onBack?: () => void;
}

export function ItemListHeader(props: ItemListHeaderProps) {
  const { title, borderNone = false, fontColor = colors.gray.gray900, titleOpacity = 1 } = props;
  const goBack = useGoBack();
  return (
    <BackBar
      style={[styles.bar, borderNone && styles.plain]}
      backReach={{ right: 20, bottom: 20 }}
      onBack={props.onBack ?? goBack}
    >
      <Animated.Text
        role="heading"
        numberOfLines={1}
        style={[styles.title, { color: fontColor, opacity: titleOpacity }]}
      >
        {title}
      </Animated.Text>
    </BackBar>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  plain: { borderBottomColor: colors.white },
  title: { maxWidth: 200, fontFamily: "Pretendard-Bold", fontSize: 16, lineHeight: 22 },
});
