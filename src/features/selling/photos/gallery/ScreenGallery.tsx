import { StyleSheet, View } from "react-native";
import { ModalScreenCameraRoll } from "@/features/photos/albums/ModalScreenCameraRoll";
import { VeskTopSheetModal } from "@/features/photos/albums/VeskTopSheetModal";
import { PhotoGrid } from "@/features/photos/library/PhotoGrid";
import { PickerOverlay } from "@/features/photos/library/PickerOverlay";
import { VeskCommonHeader } from "@/features/photos/library/VeskCommonHeader";
import { useScreenGallery } from "@/features/selling/photos/gallery/useScreenGallery";
import { SafeArea } from "@/ui/layout/SafeArea";

/** Selects photos or a new thumbnail for an item. */
export function ScreenGallery() {
  const gallery = useScreenGallery();

  return (
    <SafeArea>
      <VeskCommonHeader
        title={gallery.album.title}
        titleAction={gallery.toggleAlbumList}
        isAlbumListOpen={gallery.isAlbumListOpen}
        action={{ label: "다음", isEnabled: gallery.selectedUris.length > 0, onPress: gallery.next }}
      />
      <View style={styles.body}>
        <PhotoGrid
          photos={gallery.photos}
          marking="shade"
          selectedUris={gallery.selectedUris}
          badgeOf={gallery.badgeOf}
          onPressPhoto={gallery.pickPhoto}
          onPressCamera={gallery.takePhoto}
          onEndReached={gallery.library.loadMore}
        />
        <VeskTopSheetModal isVisible={gallery.isAlbumListOpen} onRequestClose={gallery.closeAlbumList}>
          <ModalScreenCameraRoll
            gallerPermission={gallery.library.isGranted}
            album={gallery.album}
            onChoose={gallery.chooseAlbum}
            close={gallery.closeAlbumList}
          />
        </VeskTopSheetModal>
      </View>
      {gallery.isCropping && <PickerOverlay onDismiss={gallery.hideOverlay} />}
    </SafeArea>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
