import { StyleSheet } from "react-native";
import { IconFollow } from "@/features/items/card/icons";
import { PressArea } from "@/ui/press/PressArea";

interface CardHeartProps {
  /** The item's name, for screen readers. */
  name: string;
  isFollowed: boolean;
  onPress: () => unknown;
}

/** The follow button in the top right corner, above all badges. */
export function CardHeart({ name, isFollowed, onPress }: CardHeartProps) {
  return (
    <PressArea
      role="switch"
      label={`${name} 관심 아이템`}
      aria-checked={isFollowed}
      onPress={onPress}
      style={styles.corner}
    >
      <IconFollow isFollowed={isFollowed} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 100,
    width: 44,
    height: 44,
    alignItems: "flex-end",
    paddingTop: 8,
    paddingRight: 8,
  },
});
