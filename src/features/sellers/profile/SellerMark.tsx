import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UserDto_SellerLevel, userDto_SellerLevelFromJSON } from "@/api/protocol/records/user";
import { IconProfileCertifiedseller12, IconProfilePowerseller12 } from "@/assets/icons/seller";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const power = { Icon: IconProfilePowerseller12, text: "우수판매자", color: "#A3843C" };
const certified = { Icon: IconProfileCertifiedseller12, text: "인증판매자", color: colors.gray.gray900 };

interface SellerMarkProps {
  /** The enum's number or name. */
  sellerLevel?: UserDto_SellerLevel | string | null;
  marginTop?: number;
  marginBottom?: number;
}

/** The badge of a certified seller or power seller. */
export const SellerMark = memo(function SellerMark({ sellerLevel, marginTop = 2, marginBottom = 0 }: SellerMarkProps) {
  if (sellerLevel === "UNRANKED") return null;
  const isPower = userDto_SellerLevelFromJSON(sellerLevel) === UserDto_SellerLevel.POWER;
  const { Icon, text, color } = isPower ? power : certified;

  return (
    <View style={[styles.row, { marginTop, marginBottom }]}>
      <Icon />
      <Text style={[fonts.bodyText.regular12, { color }]}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 2 } });
