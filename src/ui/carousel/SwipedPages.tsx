import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** Points per second from which a flick turns the page, however short it was. */
const FLICK = 300;
const turning = { duration: 260, easing: Easing.out(Easing.cubic) };
const playing = { duration: 500 };

interface SwipedPagesProps {
  /** One child a page. */
  children: readonly ReactNode[];
  width: number;
  height: number;
  initialPage?: number;
  /** How long a page stays before the next one comes by itself. */
  autoplayMs?: number;
  /** False while something on the page needs the finger. */
  isEnabled?: boolean;
  /** False ends the row at its first and last page. */
  loops?: boolean;
  /** A finger has begun to move the pages. */
  onSwipe?: () => void;
  /** The page that fills most of the view, while it moves. */
  onPage?: (page: number) => void;
  /** Other than a half: `onPage` names the first page that fills this share of the view. */
  pageShare?: number;
  /** A swipe has come to rest. */
  onSnap?: () => void;
  /** A view that is wider than a page shows the beginning of the next. */
  style?: StyleProp<ViewStyle>;
  /** In such a wider view: how far from its left edge a page rests, so that the end of the one before shows too. */
  inset?: number;
}

function modulo(value: number, divisor: number): number {
  "worklet";
  return ((value % divisor) + divisor) % divisor;
}

/** Pages that a finger turns sideways. After the last comes the first. */
export function SwipedPages({ children, width, height, initialPage = 0, ...props }: SwipedPagesProps) {
  const {
    isEnabled = true,
    loops = true,
    inset = 0,
    pageShare = 0.5,
    autoplayMs,
    onSwipe,
    onPage,
    onSnap,
    style,
  } = props;
  const count = children.length;
  const [page, setPage] = useState(initialPage);
  const isSwiped = useRef(false);
  const offset = useSharedValue(-initialPage * width);
  const start = useSharedValue(0);

  const turnTo = (next: number) => {
    setPage(next);
    onPage?.(next);
  };
  useAnimatedReaction(
    () => modulo(Math.round(-offset.value / width + (pageShare - 0.5)), count),
    (next, before) => {
      if (before !== null && next !== before) scheduleOnRN(turnTo, next);
    },
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page gets its full time, however it came
  useEffect(() => {
    if (!autoplayMs || count < 2) return;
    const timer = setInterval(() => {
      if (!isSwiped.current) offset.value = withTiming((Math.round(offset.value / width) - 1) * width, playing);
    }, autoplayMs);
    return () => clearInterval(timer);
  }, [autoplayMs, count, width, offset, page]);

  const hold = () => {
    isSwiped.current = true;
    onSwipe?.();
  };
  const letGo = () => {
    isSwiped.current = false;
  };

  const reachable = (wanted: number) => {
    "worklet";
    return loops ? wanted : Math.min(0, Math.max(-(count - 1) * width, wanted));
  };

  const swipe = Gesture.Pan()
    .enabled(isEnabled && count > 1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-16, 16])
    .maxPointers(1)
    .onStart(() => {
      start.value = Math.round(offset.value / width) * width;
      scheduleOnRN(hold);
    })
    .onUpdate(({ translationX }) => {
      offset.value = reachable(start.value + translationX);
    })
    .onEnd(({ translationX, velocityX }) => {
      const isFlick = Math.abs(velocityX) > FLICK && velocityX * translationX > 0;
      const isFar = Math.abs(translationX) > width / 2;
      const step = isFlick || isFar ? Math.sign(translationX) : 0;
      offset.value = withTiming(reachable(start.value + step * width), turning, (isFinished) => {
        if (isFinished && onSnap) scheduleOnRN(onSnap);
      });
    })
    .onFinalize(() => scheduleOnRN(letGo));

  return (
    <GestureHandlerRootView style={[{ width, height }, style]}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View style={styles.view}>
          {children.map((child, index) => (
            <Page
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
              key={index}
              place={{ index, count, width, loops, inset }}
              offset={offset}
              isHidden={index !== page}
            >
              {child}
            </Page>
          ))}
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

interface PageProps {
  place: { index: number; count: number; width: number; loops: boolean; inset: number };
  offset: SharedValue<number>;
  isHidden: boolean;
  children: ReactNode;
}

function Page({ place: { index, count, width, loops, inset }, offset, isHidden, children }: PageProps) {
  // Whatever leaves on one side comes back on the other, one page beyond the view. A single page never leaves.
  const round = Math.max(count, 2) * width;
  const placed = useAnimatedStyle(() => {
    const inRow = index * width + offset.value;
    return { transform: [{ translateX: loops ? modulo(inRow + width, round) - width : inRow }] };
  });
  return (
    <Animated.View aria-hidden={isHidden} style={[styles.page, { left: inset, width }, placed]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: "hidden" },
  page: { position: "absolute", top: 0, bottom: 0 },
});
