import { StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconArrowStep } from "@/assets/icons/arrows";
import { EnumScreenNames } from "@/config/screenNames";
import { usePayablePoints } from "@/features/myPage/shopping/usePayablePoints";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { formatCount } from "@/ui/format/number";
import { PressArea } from "@/ui/press/PressArea";

export function CardVeskPoint({ refreshing }: { refreshing: boolean }) {
  const navigate = useTypeCastedNavigate();
  const { points, isLoading } = usePayablePoints(refreshing);

  function open() {
    void logEvent({ event_id: EnumBrazeEventIds.TapMyPoints, screen: EnumAmplitudeReferral.MyMain });
    navigate(EnumScreenNames.ScreenMyPoint);
  }

  return (
    <PressArea style={styles.card} onPress={open}>
      <Text style={styles.title}>VESK 포인트</Text>
      <IconArrowStep />
      <Text style={styles.amount}>{formatCount(isLoading ? undefined : points)} P</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.gray.gray200,
  },
  title: { ...fonts.body.m14, color: colors.gray.gray900 },
  amount: { ...fonts.label.bold16, flex: 1, textAlign: "right", color: colors.gray.gray900 },
});
