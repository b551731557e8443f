import { ScrollView, StyleSheet, Text, View } from "react-native";
import { IconicWarning } from "@/assets/icons/notices";
import { BtnStyleAdd, BtnUploadPhotoDelete } from "@/assets/icons/photo";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface StripPhoto {
  key: string;
  /** Undefined if the upload failed. */
  url?: string;
  localUri?: string;
  onDelete: () => void;
}

interface PhotoStripProps {
  photos: readonly StripPhoto[];
  /** If given, the row starts with a tile to add photos. */
  onAdd?: () => void;
}

/** The photos in the form of a post or review. */
export function PhotoStrip({ photos, onAdd }: PhotoStripProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {onAdd && <ImageRegisterIcon onPress={onAdd} />}
      {photos.map(({ key, url, localUri, onDelete }, index) => (
        <View key={key} style={styles.tile}>
          <ServerImage
            source={url ?? localUri}
            accessibilityLabel={`올린 사진 ${index + 1}`}
            style={StyleSheet.absoluteFill}
          />
          {!url && (
            <View style={styles.failure}>
              <IconicWarning color={colors.white} />
              <Text style={styles.failureText}>업로드 실패</Text>
            </View>
          )}
          <PressArea kind="delete" label={`사진 ${index + 1} 삭제`} reach={8} style={styles.delete} onPress={onDelete}>
            <BtnUploadPhotoDelete />
          </PressArea>
        </View>
      ))}
    </ScrollView>
  );
}

function ImageRegisterIcon({ onPress }: { onPress: () => void }) {
  return (
    <PressArea label="사진 추가" style={styles.tile} onPress={onPress}>
      <BtnStyleAdd />
    </PressArea>
  );
}

const centred = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: 8, paddingTop: 16, paddingBottom: 24, paddingHorizontal: 16 },
  tile: { ...centred, width: 100, height: 100, backgroundColor: colors.gray.gray200 },
  failure: { ...StyleSheet.absoluteFill, ...centred, gap: 4, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  failureText: { ...fonts.body.m12, color: colors.white },
  delete: { ...centred, position: "absolute", top: 0, right: 0, width: 30, height: 30 },
});
