import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { KOREA_OFFSET, partsOf } from "@/ui/format/time";
import type { StackedSheetProps } from "@/ui/popup/contents";
import { Wheel } from "@/ui/popup/stack/Wheel";
import { PressArea } from "@/ui/press/PressArea";

const YEARS = 50;
const SETTLING_MS = 300;

const months = Array.from({ length: 12 }, (_, index) => `${index + 1}월`);

function thisMonth() {
  const { year, month } = partsOf(Date.now());
  return { year, month: Number(month) - 1 };
}

/** A month of the last fifty years, none that is still to come. Answers its first day. */
export function PickerMonthYear({ cancel, closeWithValue }: Pick<StackedSheetProps, "cancel" | "closeWithValue">) {
  const [choice, setChoice] = useState(thisMonth);
  const now = thisMonth();
  const oldest = now.year - YEARS + 1;
  const isFuture = choice.year >= now.year && choice.month > now.month;

  // The wheels may have moved while the sheet slid in.
  useEffect(() => {
    const timer = setTimeout(() => setChoice(thisMonth()), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View>
      <View style={styles.bar}>
        <PressArea style={styles.button} onPress={cancel}>
          <Text style={styles.cancel}>취소</Text>
        </PressArea>
        <PressArea
          disabled={isFuture}
          style={[styles.button, isFuture && styles.unavailable]}
          onPress={closeWithValue(new Date(Date.UTC(choice.year, choice.month, 1) - KOREA_OFFSET))}
        >
          <Text style={styles.done}>완료</Text>
        </PressArea>
      </View>
      <View style={styles.wheels}>
        <Wheel
          label="연도"
          rows={Array.from({ length: YEARS }, (_, index) => `${oldest + index}년`)}
          chosen={choice.year - oldest}
          onChoose={(index) => setChoice({ ...choice, year: oldest + index })}
        />
        <Wheel label="월" rows={months} chosen={choice.month} onChoose={(month) => setChoice({ ...choice, month })} />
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
