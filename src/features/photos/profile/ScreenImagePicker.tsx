import { PhotoGrid } from "@/features/photos/library/PhotoGrid";
import { PickerVeil } from "@/features/photos/library/PickerVeil";
import { VeskCommonHeader } from "@/features/photos/library/VeskCommonHeader";
import { useScreenImagePicker } from "@/features/photos/profile/useScreenImagePicker";
import { SafeArea } from "@/ui/layout/SafeArea";

/** Picks, crops and uploads a new profile picture, and leaves it in `cameraVar` for the profile's editor. */
export function ScreenImagePicker() {
  const picker = useScreenImagePicker();

  return (
    <SafeArea>
      <VeskCommonHeader title="사진 등록" onClose={picker.close} />
      <PhotoGrid
        photos={picker.photos}
        gap={3}
        selectedUris={picker.markedUris}
        onPressPhoto={picker.pickPhoto}
        onPressCamera={picker.takePhoto}
        onEndReached={picker.loadMore}
      />
      {picker.isLoading && <PickerVeil onDismiss={picker.close} />}
      {picker.isWorking && <PickerVeil onDismiss={picker.liftVeil} />}
    </SafeArea>
  );
}
