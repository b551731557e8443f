/*
 * Draws a scrollable column of rows and reports the row on which it comes to rest. Each scroll
 * event stores the offset and restarts a timer. When the timer fires, `snap` resumes an
 * interrupted animation, reports a new row, or centers the current one. The parent owns
 * `selected`, and a change of it scrolls the wheel through an effect. The state between events is
 * kept in refs, so scrolling alone causes no render.
 */
import { useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { PressArea } from "@/ui/press/PressArea";

export const itemHeight = 40;
/**
 * The wheel counts as stopped when no scroll event has come for this long.
 */
const STOP_DELAY_MS = 120;
/**
 * Space above the first and below the last row, so that both can reach the band. It assumes that
 * the wheel is a third of the screen high: with a screen height of 840 it is (280 - 40) / 2 = 120.
 * Row `index` is then centered at the offset `index * itemHeight`.
 */
const margin = (screenHeight / 3 - itemHeight) / 2;

/**
 * Allows for offsets that are not exact: row 3 belongs at 120, and 119.5 still counts.
 */
const isInBand = (index: number, offset: number) => Math.abs(offset - index * itemHeight) <= 1;

interface WheelProps {
  label: string;
  rows: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** A picker wheel. It always stops with one row in the band at its center. */
export function Wheel({ label, rows, selected, onSelect }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTouched = useRef(false);
  const offset = useRef(0);
  /**
   * The target row of the wheel's own animation. On a busy phone the animation can stop early, which is not a
   * selection.
   */
  const animationTarget = useRef<number>(undefined);

  const scrollToRow = useCallback((index: number, animated: boolean) => {
    // Sets no target if the row is already centered, because a scroll that moves nothing may send
    // no event to clear it.
    animationTarget.current = isInBand(index, offset.current) ? undefined : index;
    list.current?.scrollTo({ y: index * itemHeight, animated });
  }, []);

  useEffect(() => scrollToRow(selected, true), [selected, scrollToRow]);
  useEffect(() => () => clearTimeout(stopTimer.current), []);

  const snapLater = () => {
    clearTimeout(stopTimer.current);
    // A finger that holds the wheel still must not trigger a selection, so the timer waits for the
    // end of the touch.
    if (!isTouched.current) stopTimer.current = setTimeout(snap, STOP_DELAY_MS);
  };

  const snap = () => {
    if (animationTarget.current !== undefined) return scrollToRow(animationTarget.current, true);
    // The offset can lie beyond the ends while the list bounces. With 12 rows, -30 gives row 0,
    // and 470 rounds to 12 and is limited to 11.
    const nearest = Math.min(Math.max(Math.round(offset.current / itemHeight), 0), rows.length - 1);
    // Does not scroll by itself: once the parent has changed `selected`, the effect centers the
    // row.
    if (nearest !== selected) onSelect(nearest);
    else if (!isInBand(nearest, offset.current)) scrollToRow(nearest, true);
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    if (animationTarget.current !== undefined && isInBand(animationTarget.current, offset.current))
      animationTarget.current = undefined;
    snapLater();
  };

  const handleTouchStart = () => {
    isTouched.current = true;
    // The user takes over, so the wheel must not return to the row it was heading for.
    animationTarget.current = undefined;
    clearTimeout(stopTimer.current);
  };

  const handleTouchEnd = () => {
    isTouched.current = false;
    // A finger that lifts without a fling may cause no further scroll event, so the timer has to
    // be started here.
    snapLater();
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
        onLayout={() => scrollToRow(selected, false)}
        onScroll={handleScroll}
        onTouchStart={handleTouchStart}
        onTouchEnd={handleTouchEnd}
        onTouchCancel={handleTouchEnd}
      >
        {rows.map((row, index) => (
          <PressArea
            key={row}
            role="radio"
            aria-checked={index === selected}
            style={styles.row}
            onPress={() => onSelect(index)}
          >
            <Text style={styles.label}>{row}</Text>
          </PressArea>
        ))}
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

/**
 * The band lies on top of the rows, so it lets touches through to them.
 */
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
