import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { BtnUploadPhotoDelete, BtnUploadPhotoEdit } from "@/assets/icons/photo";
import { ErrorText } from "@/features/selling/fields/blocks";
import { useHasError } from "@/features/selling/form/formState";
import { isPhotoUploading, keyOf } from "@/features/selling/photos/draftPhotos";
import { SortableRow } from "@/features/selling/photos/strip/SortableRow";
import { AddTile, PhotoTile, TILE_SIDE } from "@/features/selling/photos/strip/tiles";
import { useItemImagesSelect } from "@/features/selling/photos/strip/useItemImagesSelect";

/** The draft's photos: the thumbnail, then the others in the order in which buyers see them. */
export const ItemImagesSelect = memo(function ItemImagesSelect() {
  const strip = useItemImagesSelect();
  const isMarked = useHasError("photos");

  const head = (
    <>
      {strip.canAdd && <AddTile count={strip.photos.length} onPress={strip.add} />}
      {strip.thumbnailUrl ? (
        <PhotoTile
          url={strip.thumbnailUrl}
          label="대표 사진"
          isThumbnail
          onPress={strip.viewThumbnail}
          action={
            strip.isLocked
              ? undefined
              : { Icon: BtnUploadPhotoEdit, label: "대표 사진 변경", onPress: strip.editThumbnail }
          }
        />
      ) : null}
    </>
  );

  return (
    <View style={styles.strip}>
      <SortableRow
        head={head}
        items={strip.photos}
        keyOf={keyOf}
        side={TILE_SIDE}
        onMove={strip.move}
        renderItem={(photo, index) => (
          <PhotoTile
            url={photo.url}
            label={`상품 사진 ${index + 1}`}
            isBusy={isPhotoUploading(photo)}
            onPress={() => strip.viewPhoto(index)}
            action={
              strip.isLocked
                ? undefined
                : {
                    Icon: BtnUploadPhotoDelete,
                    kind: "delete",
                    label: `상품 사진 ${index + 1} 삭제`,
                    onPress: () => strip.remove(keyOf(photo)),
                  }
            }
          />
        )}
      />
      {isMarked && (
        <View style={styles.note}>
          <ErrorText paddingBottom={0} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ strip: { paddingVertical: 20 }, note: { paddingHorizontal: 20 } });
