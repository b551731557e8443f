import { StyleSheet, Text, View } from "react-native";
import { EndedText } from "@/features/luckyDraw/details/DrawBanner";
import { colors } from "@/tokens/colors";
import { twoDigits } from "@/ui/format/number";
import { splitTime, useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/** Each character has its own cell, so that the digits do not shift when they change. */
export function TimeRemainingContainer({ endAt, onEnd }: { endAt: number; onEnd: () => void }) {
  const timeLeft = useCurrentLeftTime(endAt, onEnd);
  if (timeLeft === 0) return <EndedText />;

  const { days, hours, minutes, seconds } = splitTime(timeLeft);
  const text = `${days > 0 ? `${days}일` : ""}${[hours, minutes, seconds].map(twoDigits).join(":")}`;
  const cells = [...text].map((character, index) => ({ character, index }));

  return (
    <View role="timer" accessible aria-label={text} style={styles.row}>
      {cells.map(({ character, index }) => (
        <Text key={index} style={[styles.digit, character === ":" && styles.colon, character === "일" && styles.days]}>
          {character}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end" },
  digit: {
    width: 23,
    fontFamily: "Pretendard-SemiBold",
    fontSize: 35,
    lineHeight: 42,
    textAlign: "center",
    color: colors.gray.gray900,
  },
  colon: { width: 10 },
  days: { width: 19, marginLeft: 2, marginRight: 6, marginBottom: 6, fontSize: 20, lineHeight: 24 },
});
