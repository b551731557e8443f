import { StyleSheet, Text, View } from "react-native";
import { useDailyCheck } from "@/features/attendance/useDailyCheck";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** With `participate`, the check-in starts automatically after the campaign has loaded. */
export function AttendanceCampaignFloatingButton({ participate }: { participate: boolean }) {
  const check = useDailyCheck(participate);
  if (check.buttonTitle === undefined) return null;

  return (
    <View style={styles.area}>
      <DailyCheckButton {...check} />
    </View>
  );
}

function DailyCheckButton({
  buttonTitle,
  isAlreadyParticipated,
  onPressDailyCheckButton,
}: ReturnType<typeof useDailyCheck>) {
  return (
    <PressArea
      disabled={isAlreadyParticipated}
      style={[styles.button, isAlreadyParticipated && styles.done]}
      onPress={onPressDailyCheckButton}
    >
      <Text style={styles.label}>{buttonTitle}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  area: { paddingVertical: 12, paddingHorizontal: 16 },
  button: { height: 52, alignItems: "center", justifyContent: "center", backgroundColor: colors.black },
  done: { backgroundColor: colors.gray.gray500 },
  label: { ...fonts.label.semiBold16, color: colors.white },
});
