import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { ServerImage } from "@/ui/picture/ServerImage";

interface CardItemImageProps {
  address?: string | null;
  size: number;
  /** A text on the darkened picture. An empty text only darkens it. */
  stamp?: string;
}

/** The picture of the room's item. */
export function CardItemImage({ address, size, stamp }: CardItemImageProps) {
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <ServerImage
        source={toThumbnail(address, { w: 600, h: 600, q: 100, f: "webp" })}
        style={StyleSheet.absoluteFill}
      />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {stamp !== undefined && (
        <View style={styles.shade}>
          <Text numberOfLines={2} allowFontScaling={false} style={styles.stamp}>
            {stamp}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 4, overflow: "hidden", backgroundColor: colors.gray.gray100 },
  shade: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "rgba(0, 0, 0, 0.45)" },
  stamp: { ...fonts.body.b12, color: colors.white, textAlign: "center" },
});
