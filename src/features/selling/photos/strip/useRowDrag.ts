import { useEffect, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  type View,
} from "react-native";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { blockClicks } from "@/features/selling/photos/strip/blockClicks";
import { preventScroll } from "@/features/selling/photos/strip/preventScroll";
import { playHaptic } from "@/platform/haptics";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Dragging within this distance of the window's edge scrolls the row. */
const EDGE = 48;
const SCROLL_STEP = 6;
const FRAME_MS = 16;

export type RowDrag = ReturnType<typeof useRowDrag>["drag"];

/** The state of a row of sortable tiles. `step` is the distance from one tile to the next. */
export function useRowDrag(keys: string[], step: number, onMove: (key: string, index: number) => void) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const area = useRef<View>(null);
  const contentWidth = useRef(0);
  /** Like `isDragging`, but stays true until the browser has fired the click that follows a drop with the mouse. */
  const isTileHeld = useRef(false);
  const [isDragging, setIsDragging] = useState(false);

  /** The order on the screen. During a drag it differs from `keys`, which changes after the drop. */
  const order = useSharedValue(keys);
  /** The dragged tile. `origin` is its x position at the start of the drag, minus the scroll offset. */
  const held = useSharedValue<{ key: string; origin: number } | undefined>(undefined);
  const finger = useSharedValue({ moved: 0, x: 0 });
  const scrolled = useSharedValue(0);

  useEffect(() => order.set(keys), [order, keys]);

  function indexUnderFinger() {
    "worklet";
    if (!held.value) return undefined;
    const nearest = Math.round((held.value.origin + finger.value.moved + scrolled.value) / step);
    return Math.max(0, Math.min(order.value.length - 1, nearest));
  }

  // This also runs when an upload replaces `keys` during a drag, even if the finger does not move.
  useAnimatedReaction(indexUnderFinger, (index) => {
    const key = held.value?.key;
    if (key === undefined || index === undefined || order.value[index] === key) return;
    const others = order.value.filter((other) => other !== key);
    order.value = [...others.slice(0, index), key, ...others.slice(index)];
  });

  useEffect(() => blockClicks(area.current, () => isTileHeld.current), []);
  useEffect(() => preventScroll(area.current, () => isTileHeld.current), []);

  useEffect(() => {
    if (!isDragging) return;
    const timer = setInterval(() => {
      const { x } = finger.get();
      if (x >= EDGE && x <= width - EDGE) return;
      const direction = x < EDGE ? -1 : 1;
      const offset = Math.max(0, Math.min(contentWidth.current - width, scrolled.get() + direction * SCROLL_STEP));
      scroller.current?.scrollTo({ x: offset, animated: false });
    }, FRAME_MS);
    return () => clearInterval(timer);
  }, [isDragging, width, finger, scrolled]);

  const onLift = useStableCallback(() => {
    isTileHeld.current = true;
    setIsDragging(true);
    playHaptic("impactLight");
  });

  const onDrop = useStableCallback((key: string, index: number) => {
    setIsDragging(false);
    if (keys[index] === key) order.set(keys);
    else onMove(key, index);
    // The browser fires the click right after the drop, so reset this in the next task.
    setTimeout(() => {
      isTileHeld.current = false;
    });
  });

  return {
    drag: { step, order, held, finger, scrolled, indexUnderFinger, onLift, onDrop },
    area,
    scrollProps: {
      ref: scroller,
      // Otherwise dragging a tile with the mouse would also scroll the row.
      scrollEnabled: !isDragging,
      scrollEventThrottle: FRAME_MS,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => scrolled.set(nativeEvent.contentOffset.x),
      onContentSizeChange(measured: number) {
        contentWidth.current = measured;
      },
    },
  };
}
