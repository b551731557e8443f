import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { ServerImage } from "@/ui/picture/ServerImage";

const RATIO = 1.2;

export interface ItemPictureProps {
  itemId: string;
  url: string;
  /** Returns the URL of the resized picture. */
  resize?: typeof toThumbnail;
  width: number;
  /** Draws the picture as a centred square of this size. Old thumbnails are square, while the cards are taller. */
  squareSide?: number;
  isFaint?: boolean;
  /** The badges over the picture. */
  children?: ReactNode;
}

export function ItemPicture(props: ItemPictureProps) {
  const { itemId, url, resize = toThumbnail, width, squareSide, isFaint = false, children } = props;
  const box = { width, height: width * RATIO };
  const size = squareSide ? { width: squareSide, height: squareSide } : box;
  return (
    <View style={[styles.box, box]}>
      {url ? (
        <ServerImage
          source={resize(url, { w: 600, h: 600, q: 100, f: "webp" })}
          recyclingKey={itemId}
          contentFit="cover"
          style={[size, isFaint && styles.faint]}
        />
      ) : (
        <ImgPlaceholderSymbolC />
      )}
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", overflow: "hidden", backgroundColor: colors.gray.gray100 },
  faint: { opacity: 0.3 },
});
