import { useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { PressArea } from "@/ui/press/PressArea";

export const itemHeight = 40;
const REST_MS = 120;
const margin = (screenHeight / 3 - itemHeight) / 2;

const isInBand = (index: number, offset: number) => Math.abs(offset - index * itemHeight) <= 1;

interface WheelProps {
  label: string;
  rows: readonly string[];
  chosen: number;
  onChoose: (index: number) => void;
}

/** A column of rows that comes to rest with one of them in the band at its middle. */
export function Wheel({ label, rows, chosen, onChoose }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  const offset = useRef(0);
  /** The row that the wheel is turning to by itself. A busy phone may halt on the way, which is nobody's choice. */
  const goal = useRef<number>(undefined);

  const bringToBand = useCallback((index: number, animated: boolean) => {
    goal.current = isInBand(index, offset.current) ? undefined : index;
    list.current?.scrollTo({ y: index * itemHeight, animated });
  }, []);

  useEffect(() => bringToBand(chosen, true), [chosen, bringToBand]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const settleSoon = () => {
    clearTimeout(rest.current);
    if (!isHeld.current) rest.current = setTimeout(settle, REST_MS);
  };

  const settle = () => {
    if (goal.current !== undefined) return bringToBand(goal.current, true);
    const nearest = Math.min(Math.max(Math.round(offset.current / itemHeight), 0), rows.length - 1);
    if (nearest !== chosen) onChoose(nearest);
    else if (!isInBand(nearest, offset.current)) bringToBand(nearest, true);
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    if (goal.current !== undefined && isInBand(goal.current, offset.current)) goal.current = undefined;
    settleSoon();
  };

  const hold = () => {
    isHeld.current = true;
    goal.current = undefined;
    clearTimeout(rest.current);
  };

  const release = () => {
    isHeld.current = false;
    settleSoon();
  };

  return (
    <View style={styles.cell}>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={label}
        showsVerticalScrollIndicator={false}
        snapToInterval={itemHeight}
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onLayout={() => bringToBand(chosen, false)}
        onScroll={follow}
        onTouchStart={hold}
        onTouchEnd={release}
        onTouchCancel={release}
      >
        {rows.map((row, index) => (
          <PressArea
            key={row}
            role="radio"
            aria-checked={index === chosen}
            style={styles.row}
            onPress={() => onChoose(index)}
          >
            <Text style={styles.label}>{row}</Text>
          </PressArea>
        ))}
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, overflow: "hidden" },
  rows: { paddingVertical: margin, alignItems: "center" },
  row: { width: "67%", height: itemHeight, alignItems: "center", justifyContent: "center" },
  label: { ...fonts.body.m16, color: colors.gray.gray900 },
  band: {
    position: "absolute",
    top: margin,
    left: 0,
    right: 0,
    height: itemHeight,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: colors.gray.gray900,
    pointerEvents: "none",
  },
});
