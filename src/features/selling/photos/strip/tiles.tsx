import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnStyleAdd } from "@/assets/icons/photo";
import { PHOTO_LIMIT } from "@/features/selling/photos/draftPhotos";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

export const TILE_SIDE = 100;

export function AddTile({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <PressArea label={`사진 추가 ${count}/${PHOTO_LIMIT}`} style={[styles.tile, styles.add]} onPress={onPress}>
      <BtnStyleAdd />
      <Text style={styles.count}>{`${count}/${PHOTO_LIMIT}`}</Text>
    </PressArea>
  );
}

interface PictureProps {
  url?: string;
  isThumbnail?: boolean;
}

/** Fills its parent. */
export function ItemPicture({ url, isThumbnail }: PictureProps) {
  return (
    <View style={styles.picture}>
      <ServerImage source={url} contentFit="cover" style={StyleSheet.absoluteFill} />
      <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
      {isThumbnail && <Text style={styles.tag}>대표</Text>}
    </View>
  );
}

interface PhotoTileProps extends PictureProps {
  label: string;
  /** True while the photo is uploading. */
  isBusy?: boolean;
  onPress: () => void;
  /** The button in the tile's corner. */
  action?: { Icon: ComponentType; kind?: "delete"; label: string; onPress: () => void };
}

export function PhotoTile({ label, isBusy = false, onPress, action, ...picture }: PhotoTileProps) {
  return (
    <View style={styles.tile}>
      <PressArea
        label={label}
        aria-busy={isBusy}
        style={[StyleSheet.absoluteFill, isBusy && styles.busy]}
        onPress={onPress}
      >
        <ItemPicture {...picture} />
      </PressArea>
      {action && (
        <PressArea kind={action.kind} label={action.label} reach={10} style={styles.action} onPress={action.onPress}>
          <action.Icon />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: TILE_SIDE, height: TILE_SIDE, backgroundColor: colors.gray.gray200 },
  add: { alignItems: "center", justifyContent: "center", gap: 6 },
  count: { ...fonts.bodyText.medium13, color: colors.gray.gray600 },
  picture: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  busy: { opacity: 0.6 },
  tag: {
    ...fonts.label.semiBold11,
    alignSelf: "flex-start",
    paddingVertical: 3,
    paddingHorizontal: 7,
    color: colors.white,
    backgroundColor: colors.gray.gray900,
  },
  action: { position: "absolute", top: 4, right: 4 },
});
