/*
 * Shows a year wheel and a month wheel that share one `selection`, with a bar to cancel or
 * confirm. Each wheel reports a row index, which is turned into a year or a zero-based month and
 * passed back to the wheels as their selected row. The wheels can stop on a future month, but the
 * confirm button is then disabled.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { getDateParts, KOREA_OFFSET } from "@/ui/format/time";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { Wheel } from "@/ui/overlay/modalStack/Wheel";
import { PressArea } from "@/ui/press/PressArea";

const YEARS = 50;
const OPEN_ANIMATION_MS = 300;

const months = Array.from({ length: 12 }, (_, index) => `${index + 1}월`);

/**
 * The month is zero-based here, so that it serves both as the row index in `months` and as the
 * month argument of `Date.UTC`. March is 2.
 */
function thisMonth() {
  const { year, month } = getDateParts(Date.now());
  return { year, month: Number(month) - 1 };
}

/** Picks a month of the last 50 years, but not a future one. The answer is the first day of the month. */
export function PickerMonthYear({ cancel, closeWithValue }: Pick<StackedSheetProps, "cancel" | "closeWithValue">) {
  const [selection, setSelection] = useState(thisMonth);
  const now = thisMonth();
  // The current year is itself one of the rows, hence the + 1. In 2025 the oldest year is 1976, so
  // rows 0 to 49 run from 1976 to 2025.
  const oldest = now.year - YEARS + 1;
  // The year wheel ends at the current year, so only later months of that year are caught. In
  // March, index 5 (June) is in the future with this year, but not with last year.
  const isFuture = selection.year >= now.year && selection.month > now.month;

  // Resets the selection, because the wheels can move during the open animation.
  useEffect(() => {
    const timer = setTimeout(() => setSelection(thisMonth()), OPEN_ANIMATION_MS);
    return () => clearTimeout(timer);
  }, []);

  // The confirm handler is built anew on each render, so it carries the current selection.
  // Subtracting `KOREA_OFFSET` from midnight UTC gives the moment when the first day of the month
  // starts in Korea.
  return (
    <View>
      <View style={styles.bar}>
        <PressArea style={styles.button} onPress={cancel}>
          <Text style={styles.cancel}>취소</Text>
        </PressArea>
        <PressArea
          disabled={isFuture}
          style={[styles.button, isFuture && styles.unavailable]}
          onPress={closeWithValue(new Date(Date.UTC(selection.year, selection.month, 1) - KOREA_OFFSET))}
        >
          <Text style={styles.done}>완료</Text>
        </PressArea>
      </View>
      <View style={styles.wheels}>
        <Wheel
          label="연도"
          rows={Array.from({ length: YEARS }, (_, index) => `${oldest + index}년`)}
          selected={selection.year - oldest}
          onSelect={(index) => setSelection({ ...selection, year: oldest + index })}
        />
        <Wheel
          label="월"
          rows={months}
          selected={selection.month}
          onSelect={(month) => setSelection({ ...selection, month })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: "row",
    justifyContent: "space-between",
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.white,
  },
  button: { height: "100%", paddingVertical: 16, paddingHorizontal: 24, justifyContent: "center" },
  cancel: { ...fonts.body.b14, color: colors.gray.gray600 },
  done: { ...fonts.body.b14, color: colors.red.red800 },
  unavailable: { opacity: 0.3 },
  wheels: { flexDirection: "row", height: screenHeight / 3, backgroundColor: colors.white },
});
