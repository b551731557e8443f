import { Image } from "expo-image";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconRejectSmallRed } from "@/assets/icons/notices";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";

interface ImageItemInfoProps {
  source?: string | null;
  isCancelled?: boolean;
}

/** The square picture of an ordered item. One that does not load is asked of the resizer instead. */
export function ImageItemInfo({ source, isCancelled = false }: ImageItemInfoProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={styles.square}>
      <Image
        source={hasFailed ? toThumbnail(source, { w: 600, h: 600, q: 100 }) : source}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onError={() => setHasFailed(true)}
      />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {isCancelled && (
        <View style={styles.veil}>
          <Text style={styles.cancelled}>{"거래\n취소"}</Text>
          <View style={styles.mark}>
            <IconRejectSmallRed width={20} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: 88, height: 88, backgroundColor: colors.gray.gray200 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(34, 34, 34, 0.3)",
  },
  cancelled: { ...fonts.label.bold14, textAlign: "center", color: colors.white },
  mark: { position: "absolute", top: -4, left: -4 },
});
