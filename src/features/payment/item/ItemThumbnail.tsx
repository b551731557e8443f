import { Image } from "expo-image";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Purchase } from "@/state/buying/checkout";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";

interface ItemThumbnailProps {
  item: Purchase["item"];
  size: number;
  /** The size at which the picture is asked for again when it does not load. */
  retrySize?: number;
}

export function ItemThumbnail({ item, size, retrySize = 600 }: ItemThumbnailProps) {
  const address = item.thumbnailImage?.urlW1XH1 ?? "";
  const [failed, setFailed] = useState<string>();
  const uri = failed === address ? toThumbnail(address, { w: retrySize, h: retrySize, q: 100 }) : address;

  return (
    <View style={{ width: size, height: size, backgroundColor: colors.gray.gray200 }}>
      <Image source={{ uri }} contentFit="cover" style={StyleSheet.absoluteFill} onError={() => setFailed(address)} />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
    </View>
  );
}
