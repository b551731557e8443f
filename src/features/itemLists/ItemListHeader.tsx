import { Animated, StyleSheet, View } from "react-native";
import { BtnHeaderBackBlack } from "@/assets/icons/header";
import { colors } from "@/tokens/colors";
import { useGoBack } from "@/ui/header/useGoBack";
import { PressArea } from "@/ui/press/PressArea";

interface ItemListHeaderProps {
  title?: string;
  borderNone?: boolean;
  fontColor?: string;
  /** For a title that fades in as the list scrolls. */
  titleOpacity?: Animated.AnimatedInterpolation<number>;
  /** In place of going back, or to Home where there is nothing to go back to. */
  onBack?: () => void;
}

/** The bar above a list of items. */
export function ItemListHeader(props: ItemListHeaderProps) {
  const { title, borderNone = false, fontColor = colors.gray.gray900, titleOpacity = 1 } = props;
  const goBack = useGoBack();
  return (
    <View style={[styles.bar, borderNone && styles.plain]}>
      <PressArea
        label="뒤로 가기"
        reach={{ right: 20, bottom: 20 }}
        style={styles.back}
        onPress={props.onBack ?? goBack}
      >
        <BtnHeaderBackBlack />
      </PressArea>
      <Animated.Text
        role="heading"
        numberOfLines={1}
        style={[styles.title, { color: fontColor, opacity: titleOpacity }]}
      >
        {title}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  plain: { borderBottomColor: colors.white },
  back: {
    position: "absolute",
    left: 0,
    top: 0,
    width: 55,
    height: 55,
    alignItems: "center",
    justifyContent: "center",
  },
  title: { maxWidth: 200, fontFamily: "Pretendard-Bold", fontSize: 16, lineHeight: 22 },
});
