import { type PropsWithChildren, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { ServerImage } from "@/ui/picture/ServerImage";

interface ItemSquareProps {
  address?: string | null;
  size: number;
  /** If the image does not load, the resizing server is asked for this size. */
  retrySize?: number;
}

/** The photo of an item in an order. Its children are drawn over it. */
export function ItemSquare({ address, size, retrySize = 600, children }: PropsWithChildren<ItemSquareProps>) {
  const [failed, setFailed] = useState<typeof address>();
  const source = failed === address ? toThumbnail(address, { w: retrySize, h: retrySize, q: 100 }) : address;

  return (
    <View style={{ width: size, height: size, backgroundColor: colors.gray.gray200 }}>
      <ServerImage
        source={source}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onError={() => setFailed(address)}
      />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
