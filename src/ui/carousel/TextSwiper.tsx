import { useIsFocused } from "@react-navigation/native";
import { Children, Fragment, isValidElement, memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";

const HEIGHT = 36;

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
  const pages = pagesOf(children);
  // A single page of a loop follows itself.
  const shownPages = loop && pages.length === 1 ? [...pages, ...pages] : pages;
  return (
    <SwipedPages
      width={screenWidth}
      height={HEIGHT}
      loops={loop}
      autoplayMs={autoplay && isFocused ? autoplayTimeout * 1000 : undefined}
      style={{ backgroundColor: bgColor }}
    >
      {shownPages.map((page, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page can be shown twice
        <View key={index} style={styles.page}>
          {page}
        </View>
      ))}
    </SwipedPages>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, alignItems: "center", justifyContent: "center" } });
