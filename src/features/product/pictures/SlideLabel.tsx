import { StyleSheet, Text, View } from "react-native";
import { IconRejectSmallRed } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const DELETED = "삭제된 판매글입니다.";

interface SlideLabelProps {
  itemLabel?: string;
  unpurchasableReason?: string;
}

/** Shows over each picture why the item cannot be bought. */
export function SlideLabel({ itemLabel, unpurchasableReason }: SlideLabelProps) {
  const text = itemLabel || unpurchasableReason;
  if (!text) return null;
  const isFlaw = !itemLabel && text !== DELETED;
  return (
    <View pointerEvents="none" style={styles.veil}>
      {isFlaw && <IconRejectSmallRed />}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 40,
    backgroundColor: "rgba(0, 0, 0, 0.3)",
  },
  text: { ...fonts.label.bold18, textAlign: "center", color: colors.white },
});
