import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconRejectWhite } from "@/features/items/card/icons";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

export const EnumItemStatusBannerType = {
  IsDirect: "isDirect",
  IsSold: "isSold",
  IsFake: "isFake",
  IsPenalty: "isPenalty",
  IsPaying: "isPaying",
} as const;
export type EnumItemStatusBannerType = (typeof EnumItemStatusBannerType)[keyof typeof EnumItemStatusBannerType];

interface ItemStatusBannerProps {
  type: EnumItemStatusBannerType;
  text: string;
  icon?: "reject";
  /** Aligns the text left instead of centring it. */
  isLeftAligned?: boolean;
}

const backgroundColors: Record<EnumItemStatusBannerType, string> = {
  isSold: "rgba(34, 34, 34, 0.3)",
  isFake: colors.red.red600,
  isPenalty: colors.red.red600,
  isDirect: colors.green.green700,
  isPaying: colors.green.green700,
};

/** The banner across the bottom of an item's picture. */
export const ItemStatusBanner = memo(function ItemStatusBanner(props: ItemStatusBannerProps) {
  const { type, text, icon, isLeftAligned = false } = props;
  return (
    <View
      pointerEvents="none"
      style={[styles.strip, isLeftAligned && styles.atLeft, { backgroundColor: backgroundColors[type] }]}
    >
      {icon === "reject" && <IconRejectWhite />}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    position: "absolute",
    left: 0,
    bottom: 0,
    zIndex: 11,
    width: "100%",
    minHeight: 28,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
  },
  atLeft: { justifyContent: "flex-start", paddingHorizontal: 6 },
  text: { ...fonts.label.semiBold12, color: colors.white },
});
