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
  /** The scroll position of the current tab. */
  offset: SharedValue<number>;
  headerHeight: number;
  /** The height of the header and the tab bar. */
  top: number;
  viewHeight: number;
  isCurrent: boolean;
}

export const TabContext = createContext<Tab | undefined>(undefined);

/**
 * The `renderScrollComponent` of a list in `CollapsibleTabs`. In the current tab, it moves the header. In the other
 * tabs, it follows the header, so that the content does not jump when the tab changes.
 */
export function TabScrollView({ ref, refreshControl, ...props }: ScrollViewProps & { ref?: Ref<unknown> }) {
  const tab = use(TabContext);
  if (!tab) throw new Error("A TabScrollView belongs in CollapsibleTabs");
  const { offset, headerHeight, top, viewHeight, isCurrent } = tab;

  const scroller = useAnimatedRef<Animated.ScrollView>();
  const ownOffset = useScrollOffset(scroller);
  useImperativeHandle(ref, () => scroller.current);

  useAnimatedReaction(
    () => (isCurrent ? ownOffset.value : Math.min(offset.value, headerHeight)),
    (y) => {
      if (isCurrent) offset.value = y;
      else if (y < headerHeight || ownOffset.value < headerHeight) scrollTo(scroller, 0, Math.max(0, y), false);
    },
  );

  return (
    <Animated.ScrollView
      {...props}
      ref={scroller}
      nestedScrollEnabled
      refreshControl={refreshControl && cloneElement(refreshControl, { progressViewOffset: top })}
      // The minimum height lets even a short list scroll the header away.
      contentContainerStyle={[props.contentContainerStyle, { paddingTop: top, minHeight: viewHeight + headerHeight }]}
    />
  );
}
