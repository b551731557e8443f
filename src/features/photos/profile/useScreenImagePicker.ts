import { useNavigation } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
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
  const lastPhoto = useRef<object>(undefined);

  const cropAndUpload = useCallback(
    async ({ uri }: Photo) => {
      const photo = {};
      lastPhoto.current = photo;
      const isLast = () => lastPhoto.current === photo;
      setIsWorking(true);
      try {
        const square = await openCropper(uri, PROFILE_SIDE);
        const temporaryProfileImage = await uploadProfileImage(square.uri).catch((error) => {
          if (isLast()) showFailureToast(error);
          throw error;
        });
        // The back key hides the overlay, so the user can leave or choose another photo during the upload.
        if (!isLast()) return;
        if (!navigation.isFocused()) return setIsWorking(false);
        cameraVar({ ...cameraVar(), temporaryProfileImage });
        close();
      } catch (error) {
        if (isLast()) setIsWorking(false);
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
