import { type PropsWithChildren, type ReactNode, useMemo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type RowDrag, useRowDrag } from "@/features/selling/photos/strip/useRowDrag";

const GAP = 8;
const LONG_PRESS_MS = 300;
const giveWay = { duration: 160 };

interface SortableRowProps<Item> {
  /** Stands before the items, and stays there. */
  head: ReactNode;
  items: readonly Item[];
  keyOf: (item: Item) => string;
  side: number;
  renderItem: (item: Item, place: number) => ReactNode;
  onMove: (key: string, place: number) => void;
}

/** A row of squares that scrolls sideways. A long press lifts one, to be dragged to another place. */
export function SortableRow<Item>({ head, items, keyOf, side, renderItem, onMove }: SortableRowProps<Item>) {
  const keys = useMemo(() => items.map(keyOf), [items, keyOf]);
  const { drag, area, scrolling } = useRowDrag(keys, side + GAP, onMove);

  return (
    <GestureHandlerRootView style={{ height: side }}>
      <ScrollView
        {...scrolling}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {head}
        <View ref={area} style={{ width: Math.max(0, items.length * drag.step - GAP), height: side }}>
          {items.map((item, place) => (
            <Sortable key={keyOf(item)} id={keyOf(item)} place={place} drag={drag}>
              {renderItem(item, place)}
            </Sortable>
          ))}
        </View>
      </ScrollView>
    </GestureHandlerRootView>
  );
}

function Sortable({ id, place, drag, children }: PropsWithChildren<{ id: string; place: number; drag: RowDrag }>) {
  const { step, order, held, finger, scrolled, placeUnderFinger, onLift, onDrop } = drag;

  const pan = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS_MS)
    .onStart(({ absoluteX }) => {
      finger.value = { moved: 0, x: absoluteX };
      held.value = { key: id, origin: place * step - scrolled.value };
      scheduleOnRN(onLift);
    })
    .onUpdate(({ translationX, absoluteX }) => {
      finger.value = { moved: translationX, x: absoluteX };
    })
    .onEnd(() => {
      scheduleOnRN(onDrop, id, placeUnderFinger() ?? place);
      held.value = undefined;
    });

  const placed = useAnimatedStyle(() => {
    if (held.value?.key === id) {
      return {
        zIndex: 1,
        opacity: 0.85,
        transform: [{ translateX: held.value.origin + finger.value.moved + scrolled.value }],
      };
    }
    const shown = order.value.indexOf(id);
    return {
      zIndex: 0,
      opacity: 1,
      transform: [{ translateX: withTiming((shown < 0 ? place : shown) * step, giveWay) }],
    };
  });

  return (
    <GestureDetector gesture={pan} touchAction="manipulation">
      <Animated.View style={[styles.tile, placed]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: 20 },
  tile: { position: "absolute", top: 0, left: 0 },
});
