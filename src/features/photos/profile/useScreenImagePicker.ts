import { useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { launchCamera } from "@/features/photos/access/camera";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { uploadProfileImage } from "@/features/photos/profile/uploadProfileImage";
import { openCropper } from "@/platform/photos";
import type { Photo } from "@/platform/photos/types";
import { cameraVar } from "@/state/user/myPage";
import { useGoBack } from "@/ui/header/useGoBack";
import { toggled } from "@/ui/list/arrays";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";

const PROFILE_SIDE = 100;

export function useScreenImagePicker() {
  const navigation = useNavigation();
  const close = useGoBack();
  const { photos, isLoading, loadMore } = usePhotoLibrary(undefined, { commonFormatsOnly: true });
  const [selectedUris, setSelectedUris] = useState<string[]>([]);
  const [isWorking, setIsWorking] = useState(false);

  const cropAndUpload = useCallback(
    async ({ uri }: Photo) => {
      setIsWorking(true);
      try {
        const square = await openCropper(uri, PROFILE_SIDE);
        const temporaryProfileImage = await uploadProfileImage(square.uri).catch((error) => {
          showFailureToast(error);
          throw error;
        });
        // Discard the image if the user has left the screen during the upload.
        if (!navigation.isFocused()) return;
        cameraVar({ ...cameraVar(), temporaryProfileImage });
        close();
      } catch (error) {
        setIsWorking(false);
        trackErrorBase({ error });
      }
    },
    [navigation, close],
  );

  const pickPhoto = useCallback(
    (photo: Photo) => {
      const { uri } = photo;
      setSelectedUris((selected) => toggled(selected, uri));
      void cropAndUpload(photo);
    },
    [cropAndUpload],
  );

  async function takePhoto() {
    const shot = await launchCamera();
    if (shot) await cropAndUpload(shot);
  }

  const hideOverlay = useCallback(() => setIsWorking(false), []);

  return { photos, isLoading, loadMore, selectedUris, isWorking, hideOverlay, pickPhoto, takePhoto, close };
}
