import { StyleSheet, Text, View } from "react-native";
import { timeLeftText } from "@/features/consignment/rules/deadlines";
import { colors } from "@/tokens/colors";
import { appFontStyle } from "@/tokens/designFonts";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/** The remaining time to register the parcel. Calls `refresh` when the time is over. */
export function ShipByCountdown({ deadline, refresh }: { deadline: number; refresh: () => void }) {
  // A parcel can still be registered at the deadline itself.
  const timeLeft = useCurrentLeftTime(deadline + 1, refresh);
  if (timeLeft === 0) return null;

  return (
    <View role="timer" style={styles.band}>
      <Text style={styles.text}>발송 가능시간</Text>
      <Text style={styles.text}>
        <Text style={styles.time}>{timeLeftText(timeLeft)}</Text> 남음
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderRadius: 2,
    backgroundColor: colors.green.green100,
  },
  text: { ...appFontStyle.Body["13_Regular"], color: colors.green.green800 },
  time: { ...appFontStyle.Body["13_SemiBold"], fontVariant: ["tabular-nums"] },
});
