import { cloneElement, createContext, type Ref, use, useImperativeHandle } from "react";
import type { ScrollViewProps } from "react-native";
import Animated, {
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
} from "react-native-reanimated";

interface Tab {
  /** How far the tab shown is scrolled. */
  offset: SharedValue<number>;
  headerHeight: number;
  /** What the header and the tab bar cover. */
  top: number;
  viewHeight: number;
  isShown: boolean;
}

export const TabContext = createContext<Tab | undefined>(undefined);

/**
 * The `renderScrollComponent` of a list in `CollapsibleTabs`. While its tab is shown it moves the header; while another
 * is, it keeps up with the header, so that a change of tabs makes nothing jump.
 */
export function TabScrollView({ ref, refreshControl, ...props }: ScrollViewProps & { ref?: Ref<unknown> }) {
  const tab = use(TabContext);
  if (!tab) throw new Error("A TabScrollView belongs in CollapsibleTabs");
  const { offset, headerHeight, top, viewHeight, isShown } = tab;

  const scroller = useAnimatedRef<Animated.ScrollView>();
  const own = useScrollOffset(scroller);
  useImperativeHandle(ref, () => scroller.current);

  useAnimatedReaction(
    () => (isShown ? own.value : Math.min(offset.value, headerHeight)),
    (y) => {
      if (isShown) offset.value = y;
      else if (y < headerHeight || own.value < headerHeight) scrollTo(scroller, 0, Math.max(0, y), false);
    },
  );

  return (
    <Animated.ScrollView
      {...props}
      ref={scroller}
      nestedScrollEnabled
      refreshControl={refreshControl && cloneElement(refreshControl, { progressViewOffset: top })}
      // However short it is, a list can scroll the header away.
      contentContainerStyle={[props.contentContainerStyle, { paddingTop: top, minHeight: viewHeight + headerHeight }]}
    />
  );
}
