import { StyleSheet, Text, View } from "react-native";
import { IconRejectSmallRed } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ItemSquare } from "@/ui/picture/ItemSquare";

interface ImageItemInfoProps {
  source?: string | null;
  isCancelled?: boolean;
}

/** Shows the image of an ordered item, with a mark if the order was cancelled. */
export function ImageItemInfo({ source, isCancelled = false }: ImageItemInfoProps) {
  return (
    <ItemSquare address={source} size={88}>
      {isCancelled && (
        <View style={styles.overlay}>
          <Text style={styles.cancelled}>{"거래\n취소"}</Text>
          <View style={styles.mark}>
            <IconRejectSmallRed width={20} />
          </View>
        </View>
      )}
    </ItemSquare>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(34, 34, 34, 0.3)",
  },
  cancelled: { ...fonts.label.bold14, textAlign: "center", color: colors.white },
  mark: { position: "absolute", top: -4, left: -4 },
});
