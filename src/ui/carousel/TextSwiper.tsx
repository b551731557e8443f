import { useIsFocused } from "@react-navigation/native";
import { Children, Fragment, isValidElement, memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Carousel } from "react-native-reanimated-carousel";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { allowVerticalScrolling } from "@/ui/carousel/allowVerticalScrolling";

interface TextSwiperProps {
  /** One child for each page. Children of a fragment are separate pages. */
  children: ReactNode;
  autoplay?: boolean;
  /** Seconds between automatic page changes. */
  autoplayTimeout?: number;
  loop?: boolean;
  bgColor?: string;
}

function pagesOf(children: ReactNode): ReactNode[] {
  const isGroup = isValidElement<{ children: ReactNode }>(children) && children.type === Fragment;
  return Children.toArray(isGroup ? children.props.children : children);
}

/** A one-line carousel of short texts. */
export const TextSwiper = memo(function TextSwiper(props: TextSwiperProps) {
  const { children, autoplay = false, autoplayTimeout = 3, loop = false, bgColor = colors.red.red900 } = props;
  const isFocused = useIsFocused();
  return (
    <Carousel
      data={pagesOf(children)}
      renderItem={({ item }) => <View style={styles.page}>{item}</View>}
      loop={loop}
      autoplay={autoplay && isFocused}
      autoplayInterval={autoplayTimeout * 1000}
      onConfigurePanGesture={allowVerticalScrolling}
      style={[styles.strip, { backgroundColor: bgColor }]}
    />
  );
});

const styles = StyleSheet.create({
  strip: { width: screenWidth, height: 36 },
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
});
