import { StyleSheet, Text, View } from "react-native";
import { UserDto_SellerLevel, userDto_SellerLevelFromJSON } from "@/api/protocol/records/user";
import { IconProfileCertifiedseller12, IconProfilePowerseller12 } from "@/assets/icons/seller";
import { colors } from "@/tokens/colors";

const power = {
  Icon: IconProfilePowerseller12,
  text: "우수판매자",
  color: "#A3843C",
  backgroundColor: colors.gold.gold200,
};
const certified = {
  Icon: IconProfileCertifiedseller12,
  text: "인증판매자",
  color: colors.gray.gray800,
  backgroundColor: colors.gray.gray200,
};

/** Accepts the seller level as a number or as a name. */
export function SellerGradeBadge({ grade }: { grade?: UserDto_SellerLevel | string }) {
  const isPower = userDto_SellerLevelFromJSON(grade) === UserDto_SellerLevel.POWER;
  const { Icon, text, color, backgroundColor } = isPower ? power : certified;
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Icon width={12} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 72,
    height: 20,
    marginLeft: 6,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    borderRadius: 10,
  },
  text: { fontFamily: "Pretendard-Medium", fontSize: 11, lineHeight: 16 },
});
