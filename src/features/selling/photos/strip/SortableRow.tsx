import { type PropsWithChildren, type ReactNode, useMemo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type RowDrag, useRowDrag } from "@/features/selling/photos/strip/useRowDrag";

const GAP = 8;
const LONG_PRESS_MS = 300;
const shiftAnimation = { duration: 160 };

interface SortableRowProps<Item> {
  /** Shown before the items. It cannot be moved. */
  head: ReactNode;
  items: readonly Item[];
  keyOf: (item: Item) => string;
  side: number;
  renderItem: (item: Item, index: number) => ReactNode;
  onMove: (key: string, index: number) => void;
}

/** A horizontally scrolling row of square tiles. After a long press, a tile can be dragged to another position. */
export function SortableRow<Item>({ head, items, keyOf, side, renderItem, onMove }: SortableRowProps<Item>) {
  const keys = useMemo(() => items.map(keyOf), [items, keyOf]);
  const { drag, area, scrollProps } = useRowDrag(keys, side + GAP, onMove);

  return (
    <GestureHandlerRootView style={{ height: side }}>
      <ScrollView
        {...scrollProps}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {head}
        <View ref={area} style={{ width: Math.max(0, items.length * drag.step - GAP), height: side }}>
          {items.map((item, index) => (
            <Sortable key={keyOf(item)} id={keyOf(item)} index={index} drag={drag}>
              {renderItem(item, index)}
            </Sortable>
          ))}
        </View>
      </ScrollView>
    </GestureHandlerRootView>
  );
}

function Sortable({ id, index, drag, children }: PropsWithChildren<{ id: string; index: number; drag: RowDrag }>) {
  const { step, order, held, finger, scrolled, indexUnderFinger, onLift, onDrop } = drag;

  const pan = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS_MS)
    .onStart(({ absoluteX }) => {
      finger.value = { moved: 0, x: absoluteX };
      held.value = { key: id, origin: index * step - scrolled.value };
      scheduleOnRN(onLift);
    })
    .onUpdate(({ translationX, absoluteX }) => {
      finger.value = { moved: translationX, x: absoluteX };
    })
    .onEnd(() => {
      scheduleOnRN(onDrop, id, indexUnderFinger() ?? index);
      held.value = undefined;
    });

  const tileStyle = useAnimatedStyle(() => {
    if (held.value?.key === id) {
      return {
        zIndex: 1,
        opacity: 0.85,
        transform: [{ translateX: held.value.origin + finger.value.moved + scrolled.value }],
      };
    }
    const shownIndex = order.value.indexOf(id);
    return {
      zIndex: 0,
      opacity: 1,
      transform: [{ translateX: withTiming((shownIndex < 0 ? index : shownIndex) * step, shiftAnimation) }],
    };
  });

  return (
    <GestureDetector gesture={pan} touchAction="manipulation">
      <Animated.View style={[styles.tile, tileStyle]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: 20 },
  tile: { position: "absolute", top: 0, left: 0 },
});
