import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { numberOrEmptyRing } from "@/features/photos/library/PhotoGrid";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { type CroppingGalleryProps, showGalleryFullToast } from "@/features/postWriting/pieces/CroppingGallery";
import { useLeaveIfNotAllowed } from "@/features/postWriting/pieces/useLeaveIfNotAllowed";
import { nameSelectedPhoto, uploadMomentImage } from "@/features/postWriting/uploadMomentImage";
import type { Photo } from "@/platform/photos/types";
import { useRouteParam } from "@/routes/useRouteParam";
import {
  handleClearMomentSelectedLocalImages,
  handleCropMomentImage,
  handleMomentSelectedAlbum,
  handlePressMomentMultipleImagesButton,
  handleUpdateMomentLocalSelectedImages,
  handleUploadedMomentImage,
  localUriOf,
  type MomentSelectedImage,
  momentImageVar,
  momentSelectedAlbumVar,
} from "@/state/writing/reviewImages";
import { updatePostIdReviewPostVar } from "@/state/writing/reviewPost";
import { useGoBack } from "@/ui/header/useGoBack";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { useSendOnce } from "@/ui/timing/sendOnce";

function pickPhoto(photo: Photo) {
  if (!handleUpdateMomentLocalSelectedImages(photo)) showGalleryFullToast();
}

/** Resolves to true if the photo is uploaded. Skips a photo that was uploaded by an earlier attempt. */
async function upload(entry: MomentSelectedImage, name: string): Promise<boolean> {
  const { localImage, serverUploadImage } = entry;
  if (serverUploadImage || !localImage) return true;
  try {
    const { imageId, url } = await uploadMomentImage(localImage.originalImage.uri, localImage.croppedImage, name);
    handleUploadedMomentImage(entry, { serverImageId: imageId, serverURI: url });
    return true;
  } catch (error) {
    trackErrorBase({ error });
    return false;
  }
}

/** Also uploads a photo again that was still being moved when its upload started. */
async function uploadAll(): Promise<boolean> {
  const outcomes = await Promise.all(
    momentImageVar().selectedImages.map((entry, index, all) => upload(entry, nameSelectedPhoto(index, all.length))),
  );
  if (outcomes.includes(false)) return false;
  return momentImageVar().selectedImages.every(({ serverUploadImage }) => serverUploadImage) || uploadAll();
}

export function useScreenReviewImageGallery(): CroppingGalleryProps {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  const watchScreen = useWatchScreen();
  const postId = useRouteParam("ScreenReviewImageGallery")?.postId;
  const { selectedImages, currentFocusImage, isPressedMultipleImagesButton } = useReactiveVar(momentImageVar);
  const album = useReactiveVar(momentSelectedAlbumVar);
  const library = usePhotoLibrary(album.id);
  const logEvent = useLogEvent();
  useEffect(() => logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadPhoto }), [logEvent]);
  useLeaveIfNotAllowed();

  /** The selection to restore if the user leaves without pressing "다음". */
  const previousSelection = useRef<ReturnType<typeof momentImageVar> | undefined>(momentImageVar());
  useEffect(
    () =>
      navigation.addListener("beforeRemove", () => {
        if (previousSelection.current) momentImageVar(previousSelection.current);
      }),
    [navigation],
  );

  const isEmpty = selectedImages.length === 0;
  const [first] = library.photos;
  useEffect(() => {
    if (isFocused && isEmpty && first && navigation.isFocused()) pickPhoto(first);
  }, [isFocused, isEmpty, first, navigation]);

  const [goToNextPage, isUploading] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    if (!(await uploadAll()) || !isStillInFront()) return;
    if (postId) updatePostIdReviewPostVar(postId);
    previousSelection.current = undefined;
    goBack();
  });

  return {
    library,
    album,
    allTitle: "최신항목",
    formatCount: String,
    selectedUris: selectedImages.map(localUriOf),
    focused: currentFocusImage,
    isMultiple: isPressedMultipleImagesButton,
    badgeOf: numberOrEmptyRing,
    canContinue: selectedImages.some(({ localImage }) => localImage),
    isUploading,
    chooseAlbum(chosen) {
      handleMomentSelectedAlbum(chosen);
      handleClearMomentSelectedLocalImages();
    },
    pickPhoto,
    cropPhoto: handleCropMomentImage,
    toggleMultiple: handlePressMomentMultipleImagesButton,
    goToPrevPage: goBack,
    goToNextPage,
  };
}
