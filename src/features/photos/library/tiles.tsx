import { Image as LocalImage } from "expo-image";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconCamera } from "@/assets/icons/photo";
import type { Photo } from "@/platform/photos/types";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertTimestampToTimelineFormat } from "@/ui/format/time";
import { PressArea } from "@/ui/press/PressArea";

/** How a selected photo is marked: with a red frame, or darkened. */
export type Marking = "frame" | "shade";

interface ImageTileProps {
  photo: Photo;
  /** The position in the grid from 1, for screen readers. */
  number: number;
  marking: Marking;
  isSelected: boolean;
  badge?: string;
  isSmall: boolean;
  onPress: (photo: Photo) => void;
}

export const ImageTile = memo(function ImageTile(props: ImageTileProps) {
  const { photo, number, marking, isSelected, badge, isSmall, onPress } = props;
  return (
    <PressArea
      role="checkbox"
      label={photo.takenAt ? `사진 ${number}, ${convertTimestampToTimelineFormat(photo.takenAt)}` : `사진 ${number}`}
      aria-checked={isSelected}
      style={styles.tile}
      onPress={() => onPress(photo)}
    >
      <LocalImage source={photo.uri} recyclingKey={photo.uri} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[styles.film, isSelected && styles[marking], isSmall && isSelected && styles.thinFrame]} />
      {badge !== undefined && (
        <View style={[styles.badge, isSmall && styles.smallBadge, badge ? styles.filledBadge : styles.ring]}>
          <Text style={styles.badgeText}>{badge}</Text>
        </View>
      )}
    </PressArea>
  );
});

export function CameraTile({ onPress }: { onPress?: () => void }) {
  return (
    <PressArea label="사진 찍기" style={[styles.tile, styles.camera]} onPress={onPress}>
      <IconCamera width={40} color={colors.gray.gray700} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, backgroundColor: colors.gray.gray200 },
  camera: { alignItems: "center", justifyContent: "center" },
  film: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.03)", borderColor: colors.red.red800 },
  frame: { borderWidth: 2 },
  thinFrame: { borderWidth: 1.5 },
  shade: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
  badge: {
    position: "absolute",
    top: 8,
    right: 8,
    minWidth: 24,
    height: 24,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
  },
  smallBadge: { top: 6, right: 6, minWidth: 20, height: 20 },
  ring: { borderWidth: 2, borderColor: colors.white, backgroundColor: "rgba(0, 0, 0, 0.12)" },
  filledBadge: { paddingHorizontal: 6, backgroundColor: colors.red.red800 },
  badgeText: { ...fonts.body.b12, color: colors.white },
});
