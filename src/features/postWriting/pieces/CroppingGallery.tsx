import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconSeveralPhotos } from "@/assets/icons/photo";
import type { AlbumChoice } from "@/features/photos/albums/readAlbums";
import { MomentImageCropper } from "@/features/photos/crop/MomentImageCropper";
import { PhotoGrid } from "@/features/photos/library/PhotoGrid";
import type { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { VeskCommonHeader } from "@/features/photos/library/VeskCommonHeader";
import { BottomSheetMomentUploadGuide } from "@/features/postWriting/pieces/BottomSheetMomentUploadGuide";
import { ModalScreenMomentCameraRoll } from "@/features/postWriting/pieces/ModalScreenMomentCameraRoll";
import type { Photo, SquareCrop } from "@/platform/photos/types";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { PressArea } from "@/ui/press/PressArea";

export interface CroppingGalleryProps {
  library: ReturnType<typeof usePhotoLibrary>;
  album: AlbumChoice;
  /** The title of the row for all photos in the list of albums. */
  allTitle: string;
  formatCount?: (count: number) => string;
  /** Undefined for a photo that is only on the server. */
  selectedUris: readonly (string | undefined)[];
  /** The photo in the cropper. */
  focused?: Photo | null;
  isMultiple: boolean;
  /** The badge of a tile while multiple selection is on. `order` is the position in the selection from 1, or 0. */
  badgeOf: (order: number) => string | undefined;
  canContinue: boolean;
  isUploading: boolean;
  chooseAlbum: (album: AlbumChoice) => void;
  pickPhoto: (photo: Photo) => void;
  cropPhoto: (photo: Photo, crop: SquareCrop) => void;
  toggleMultiple: () => void;
  goToPrevPage: () => void;
  goToNextPage: () => void;
}

export const showGalleryFullToast = () => handleOpenToastMessage("사진은 10개까지 등록 가능합니다.");

/** A gallery with a photo grid and a cropper above it, shared by posts and reviews. */
export function CroppingGallery(props: CroppingGalleryProps) {
  const { library, album, focused, isMultiple, isUploading } = props;
  const [isAlbumListOpen, setIsAlbumListOpen] = useState(false);

  return (
    <VeskRootView>
      <VeskCommonHeader
        title={album.title}
        titleAction={() => setIsAlbumListOpen(!isUploading)}
        onClose={props.goToPrevPage}
        action={{ label: "다음", isEnabled: props.canContinue && !isUploading, onPress: props.goToNextPage }}
      />
      <View style={styles.body}>
        <View style={styles.preview}>
          {focused && (
            <MomentImageCropper
              photo={focused}
              isLocked={isUploading}
              onCrop={(crop) => props.cropPhoto(focused, crop)}
            />
          )}
          <PressArea
            role="switch"
            label="여러 장 선택"
            aria-checked={isMultiple}
            reach={8}
            style={[styles.several, isMultiple && styles.severalOn]}
            onPress={props.toggleMultiple}
          >
            <IconSeveralPhotos />
          </PressArea>
        </View>
        <PhotoGrid
          key={album.id}
          photos={library.photos}
          columns={4}
          selectedUris={props.selectedUris}
          badgeOf={isMultiple ? props.badgeOf : undefined}
          onPressPhoto={props.pickPhoto}
          onEndReached={library.loadMore}
        />
        {isUploading && (
          // Blocks changes during the upload.
          <View style={styles.overlay}>
            <Spinner />
          </View>
        )}
      </View>
      <ModalScreenMomentCameraRoll
        isVisible={isAlbumListOpen}
        gallerPermission={library.isGranted}
        album={album}
        allTitle={props.allTitle}
        formatCount={props.formatCount}
        onChoose={props.chooseAlbum}
        close={() => setIsAlbumListOpen(false)}
      />
      <BottomSheetMomentUploadGuide />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  preview: { height: screenWidth, marginBottom: 2, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  several: {
    position: "absolute",
    right: 20,
    bottom: 20,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  severalOn: { backgroundColor: colors.red.red800 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(255, 255, 255, 0.5)" },
});
