/*
 * Draws the card of a debug banner: a square tile for the icon, with a title and a fixed hint
 * beside it. The whole card is one press area. Position and movement are left to the component
 * around it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Exported because `SlidingBanner` computes its stacking distance from it. The padding of 8 on
 * both sides leaves 64 - 16 = 48, exactly the height of the tile.
 */
export const BANNER_HEIGHT = 64;

export interface BannerCardProps {
  title: string;
  /** An icon or letters for the analytics service. */
  icon: ReactNode;
  onPress: () => void;
}

export function BannerCard({ title, icon, onPress }: BannerCardProps) {
  // React Native allows strings only inside `Text`, so a string icon is wrapped and any other node
  // is placed in the tile as it is.
  return (
    <PressArea style={styles.card} onPress={onPress}>
      <View style={styles.tile}>{typeof icon === "string" ? <Text style={styles.letters}>{icon}</Text> : icon}</View>
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.hint}>
          Click this notification to see!
        </Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    height: BANNER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 8,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: "0 5px 6.27px rgba(0, 0, 0, 0.34)",
  },
  tile: { width: 48, height: 48, alignItems: "center", justifyContent: "center", backgroundColor: colors.gray.gray200 },
  letters: { ...fonts.title.b22, color: colors.black },
  lines: { flex: 1 },
  title: { ...fonts.body.b14, color: colors.gray.gray900 },
  hint: { ...fonts.body.l14, color: colors.gray.gray900 },
});
