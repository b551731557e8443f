import { useEffect, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  type View,
} from "react-native";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { keepFinger } from "@/features/selling/photos/strip/keepFinger";
import { swallowClicks } from "@/features/selling/photos/strip/swallowClicks";
import { playHaptic } from "@/platform/haptics";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** A finger this near to the window's edge scrolls the row. */
const EDGE = 48;
const SCROLL_STEP = 6;
const FRAME_MS = 16;

export type RowDrag = ReturnType<typeof useRowDrag>["drag"];

/** The state of a row whose tiles, `step` apart, can be dragged into another order. */
export function useRowDrag(keys: string[], step: number, onMove: (key: string, place: number) => void) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const area = useRef<View>(null);
  const contentWidth = useRef(0);
  const swallowsClick = useRef(false);
  const [isDragging, setIsDragging] = useState(false);

  /** As it is on the glass, which during a drag is ahead of `keys`. */
  const order = useSharedValue(keys);
  /** `origin` is where the tile stood, seen from the window. */
  const held = useSharedValue<{ key: string; origin: number } | undefined>(undefined);
  const finger = useSharedValue({ moved: 0, x: 0 });
  const scrolled = useSharedValue(0);

  useEffect(() => order.set(keys), [order, keys]);

  function placeUnderFinger() {
    "worklet";
    if (!held.value) return undefined;
    const nearest = Math.round((held.value.origin + finger.value.moved + scrolled.value) / step);
    return Math.max(0, Math.min(order.value.length - 1, nearest));
  }

  // It also runs when `keys` are given anew under a resting finger, as they are after every upload.
  useAnimatedReaction(placeUnderFinger, (place) => {
    const key = held.value?.key;
    if (key === undefined || place === undefined || order.value[place] === key) return;
    const others = order.value.filter((other) => other !== key);
    order.value = [...others.slice(0, place), key, ...others.slice(place)];
  });

  useEffect(() => swallowClicks(area.current, () => swallowsClick.current), []);
  useEffect(() => keepFinger(area.current, () => swallowsClick.current), []);

  useEffect(() => {
    if (!isDragging) return;
    const timer = setInterval(() => {
      const { x } = finger.get();
      const direction = Number(x > width - EDGE) - Number(x < EDGE);
      if (direction === 0) return;
      const offset = Math.max(0, Math.min(contentWidth.current - width, scrolled.get() + direction * SCROLL_STEP));
      scroller.current?.scrollTo({ x: offset, animated: false });
    }, FRAME_MS);
    return () => clearInterval(timer);
  }, [isDragging, width, finger, scrolled]);

  const onLift = useStableCallback(() => {
    swallowsClick.current = true;
    setIsDragging(true);
    playHaptic("impactLight");
  });

  const onDrop = useStableCallback((key: string, place: number) => {
    setIsDragging(false);
    if (keys[place] === key) order.set(keys);
    else onMove(key, place);
    // A mouse's click follows at once.
    setTimeout(() => {
      swallowsClick.current = false;
    });
  });

  return {
    drag: { step, order, held, finger, scrolled, placeUnderFinger, onLift, onDrop },
    area,
    scrolling: {
      ref: scroller,
      // Or a mouse that carries a tile would drag the row along.
      scrollEnabled: !isDragging,
      scrollEventThrottle: FRAME_MS,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => scrolled.set(nativeEvent.contentOffset.x),
      onContentSizeChange(measured: number) {
        contentWidth.current = measured;
      },
    },
  };
}
