import { useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { PressArea } from "@/ui/press/PressArea";

export const itemHeight = 40;
const REST_MS = 120;
const margin = (screenHeight / 3 - itemHeight) / 2;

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

  const bringToBand = useCallback(
    (index: number, animated: boolean) => list.current?.scrollTo({ y: index * itemHeight, animated }),
    [],
  );

  useEffect(() => bringToBand(chosen, true), [chosen, bringToBand]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const settleSoon = () => {
    clearTimeout(rest.current);
    if (!isHeld.current) rest.current = setTimeout(settle, REST_MS);
  };

  const settle = () => {
    const nearest = Math.min(Math.max(Math.round(offset.current / itemHeight), 0), rows.length - 1);
    if (nearest !== chosen) onChoose(nearest);
    else if (Math.abs(offset.current - nearest * itemHeight) > 1) bringToBand(nearest, true);
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    settleSoon();
  };

  const hold = () => {
    isHeld.current = true;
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
          <PressArea key={row} aria-selected={index === chosen} style={styles.row} onPress={() => onChoose(index)}>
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
