import { Image } from "expo-image";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";

const RATIO = 1.2;

export interface ItemPictureProps {
  itemId: string;
  /** Where the photograph is stored. */
  address: string;
  /** Makes of it the address that is loaded. */
  resize?: typeof toThumbnail;
  width: number;
  /** Draws the photograph as a square of this side in the middle, for those made before the cards grew taller. */
  squareSide?: number;
  isFaint?: boolean;
  /** The marks over it. */
  children?: ReactNode;
}

/** An item's photograph on a card. */
export function ItemPicture(props: ItemPictureProps) {
  const { itemId, address, resize = toThumbnail, width, squareSide, isFaint = false, children } = props;
  const box = { width, height: width * RATIO };
  const size = squareSide ? { width: squareSide, height: squareSide } : box;
  return (
    <View style={[styles.box, box]}>
      {address ? (
        <Image
          source={resize(address, { w: 600, h: 600, q: 100, f: "webp" })}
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
