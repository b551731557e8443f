import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { type PenaltyInfo, penaltyReasonText, penaltyTitle } from "@/features/orders/progress/penalty";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export function CardDeliveryPenalty({ penaltyInfo, sellerId }: { penaltyInfo: PenaltyInfo; sellerId: string }) {
  const user = useReactiveVar(userVar);
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{penaltyTitle(penaltyInfo, sellerId, user?.id)}</Text>
      <Text style={styles.reason}>{penaltyReasonText(penaltyInfo)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, marginTop: 20, paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.gray.gray200 },
  title: { ...fonts.label.semiBold14, color: colors.red.red800 },
  reason: { ...fonts.body.l13, color: colors.gray.gray700 },
});
