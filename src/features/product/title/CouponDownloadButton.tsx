import { StyleSheet, Text } from "react-native";
import { IconCouponDownload, IconCouponDownloaded } from "@/features/coupons/icons";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface CouponDownloadButtonProps {
  hasDownloadedCoupon: boolean;
  onPressCoupon: () => void;
}

const variants = {
  offered: { text: "쿠폰 받기", Icon: IconCouponDownload, color: colors.white, backgroundColor: colors.red.red800 },
  downloaded: {
    text: "쿠폰 적용",
    Icon: IconCouponDownloaded,
    color: colors.gray.gray700,
    backgroundColor: colors.gray.gray200,
  },
};

export function CouponDownloadButton({ hasDownloadedCoupon, onPressCoupon }: CouponDownloadButtonProps) {
  const { text, Icon, color, backgroundColor } = hasDownloadedCoupon ? variants.downloaded : variants.offered;
  return (
    <PressArea reach={5} style={[styles.button, { backgroundColor }]} onPress={onPressCoupon}>
      <Text style={[styles.text, { color }]}>{text}</Text>
      <Icon color={color} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { height: 34, paddingHorizontal: 12, flexDirection: "row", alignItems: "center", gap: 4, borderRadius: 2 },
  text: fonts.label.semiBold13,
});
