import { Image } from "expo-image";
import { type PropsWithChildren, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";

interface ItemSquareProps {
  address?: string | null;
  size: number;
  /** The size in which the resizer is asked for a picture that does not load as it was stored. */
  retrySize?: number;
}

/** The picture of an item that is being bought or sold. Its children lie over it. */
export function ItemSquare({ address, size, retrySize = 600, children }: PropsWithChildren<ItemSquareProps>) {
  const [failed, setFailed] = useState<typeof address>();
  const source = failed === address ? toThumbnail(address, { w: retrySize, h: retrySize, q: 100 }) : address;

  return (
    <View style={{ width: size, height: size, backgroundColor: colors.gray.gray200 }}>
      <Image source={source} contentFit="cover" style={StyleSheet.absoluteFill} onError={() => setFailed(address)} />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
