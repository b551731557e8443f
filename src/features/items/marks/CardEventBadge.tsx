import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { IconGift } from "@/assets/icons/things";
import { colors } from "@/tokens/colors";
import { ServerImage } from "@/ui/picture/ServerImage";

interface CardEventBadgeProps {
  size: number;
  badgeImageUri?: string | null;
  /** Shows the built-in gift icon instead of an image. */
  eventBadge?: boolean;
  styleProps?: StyleProp<ViewStyle>;
}

/** The badge of an event in the corner of an item's picture. */
export const CardEventBadge = memo(function CardEventBadge(props: CardEventBadgeProps) {
  const { size, badgeImageUri, eventBadge = false, styleProps } = props;
  if (!eventBadge && !badgeImageUri) return null;
  return (
    <View pointerEvents="none" style={[styles.corner, styleProps, { width: size, height: size }]}>
      {eventBadge ? (
        <View style={styles.event}>
          <IconGift width={size * 0.64} color={colors.white} />
        </View>
      ) : (
        <ServerImage source={badgeImageUri} recyclingKey={badgeImageUri} contentFit="cover" style={styles.fill} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  corner: { position: "absolute", top: 8, left: 8, zIndex: 11 },
  fill: { flex: 1 },
  event: {
    flex: 1,
    borderRadius: 4,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.red.red700,
  },
});
