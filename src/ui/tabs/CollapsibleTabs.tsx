import { type ReactNode, useRef, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PagedScroll, type PagedScrollHandle } from "@/ui/carousel/PagedScroll";
import { TAB_BAR_HEIGHT, TabBar } from "@/ui/tabs/TabBar";
import { TabContext } from "@/ui/tabs/TabScrollView";

interface CollapsibleTabsProps {
  /** Scrolls away with the tab shown. Touches that it lets through move the list beneath it. */
  header: ReactNode;
  /** Its height until it is measured. */
  headerHeight: number;
  /** Each holds a list that scrolls in a `TabScrollView`. All are built at once. */
  tabs: readonly { label: string; content: ReactNode }[];
  initialIndex?: number;
  /** After a tap or a swipe; not for the first tab shown. */
  onIndexChange?: (index: number) => void;
  /** Hears whenever the tab shown is scrolled past `offset`, or back. */
  mark?: { offset: number; onPassed: (isPassed: boolean) => void };
}

/** Lists side by side under one header, which collapses as they scroll until only the tab bar is left. */
export function CollapsibleTabs({
  header,
  tabs,
  initialIndex = 0,
  onIndexChange,
  mark,
  ...props
}: CollapsibleTabsProps) {
  const window = useWindowDimensions();
  const [index, setIndex] = useState(initialIndex);
  const [headerHeight, setHeaderHeight] = useState(props.headerHeight);
  const [viewHeight, setViewHeight] = useState(window.height);
  const pages = useRef<PagedScrollHandle>(null);
  const offset = useSharedValue(0);

  const collapsing = useAnimatedStyle(() => ({ transform: [{ translateY: -Math.min(offset.value, headerHeight) }] }));
  const { offset: markAt = 0, onPassed } = mark ?? {};
  useAnimatedReaction(
    () => Math.floor(offset.value) > markAt,
    (isPassed, before) => {
      if (onPassed && isPassed !== before) scheduleOnRN(onPassed, isPassed);
    },
  );

  function show(next: number) {
    if (next === index) return;
    setIndex(next);
    onIndexChange?.(next);
  }

  return (
    <View style={styles.view} onLayout={measured(setViewHeight)}>
      {/* Drawn above the lists, and read before them. */}
      <Animated.View pointerEvents="box-none" style={[styles.above, collapsing]}>
        <View pointerEvents="box-none" onLayout={measured(setHeaderHeight)}>
          {header}
        </View>
        <TabBar
          labels={tabs.map(({ label }) => label)}
          index={index}
          onPress={(next) => pages.current?.setPage(next)}
        />
      </Animated.View>
      <PagedScroll ref={pages} width={window.width} initialPage={initialIndex} onNearest={show}>
        {tabs.map(({ label, content }, place) => (
          <TabContext
            key={label}
            value={{ offset, headerHeight, top: headerHeight + TAB_BAR_HEIGHT, viewHeight, isShown: place === index }}
          >
            {content}
          </TabContext>
        ))}
      </PagedScroll>
    </View>
  );
}

const measured =
  (take: (height: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    take(nativeEvent.layout.height);

const styles = StyleSheet.create({
  view: { flex: 1, overflow: "hidden" },
  above: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
});
