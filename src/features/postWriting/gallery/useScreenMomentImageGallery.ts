import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { useMomentImageGalleryHeader } from "@/features/postWriting/gallery/useMomentImageGalleryHeader";
import { type FramingGalleryProps, tellGalleryIsFull } from "@/features/postWriting/pieces/FramingGallery";
import { useWritersOnly } from "@/features/postWriting/pieces/useWritersOnly";
import type { Photo } from "@/platform/photos/types";
import { useRouteParam } from "@/routes/useRouteParam";
import {
  clearMomentSelectedAlbum,
  isMomentImageListFull,
  pickMomentImage,
  setMomentCroppedImageList,
  setMomentImageMultiple,
  setMomentSelectedAlbum,
  startMomentImageList,
} from "@/state/slices/momentImages";
import { selectMomentImageList, selectMomentSelectedAlbum, useAppDispatch, useAppSelector } from "@/state/store";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export function useScreenMomentImageGallery(): FramingGalleryProps {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const postId = useRouteParam("ScreenMomentImageGallery")?.postId;
  const picker = useAppSelector(selectMomentImageList());
  const album = useAppSelector(selectMomentSelectedAlbum()).value;
  const library = usePhotoLibrary(album.id);
  const header = useMomentImageGalleryHeader(postId);
  const logEvent = useLogEvent();
  useWritersOnly(useCallback(() => logEvent({ event_id: EnumBrazeEventIds.ViewMomentUploadPhoto }), [logEvent]));

  const selectedUris = picker.selectedImages.map(({ node }) => node?.image.uri);
  const isEmpty = selectedUris.length === 0;
  const [first] = library.photos;
  useEffect(() => {
    if (isFocused && isEmpty && first) dispatch(startMomentImageList({ node: { image: first } }));
  }, [isFocused, isEmpty, first, dispatch]);

  const pickPhoto = useStableCallback((image: Photo) => {
    const isChosen = selectedUris.includes(image.uri);
    // Chosen anew, the photo in the cropper would lose the framing that is still shown.
    if (!picker.multiple && image.uri === selectedUris.at(-1)) return;
    if (!isChosen && isMomentImageListFull(picker)) tellGalleryIsFull();
    else dispatch(pickMomentImage({ node: { image } }));
  });

  return {
    ...header,
    library,
    album,
    allTitle: "최신 항목",
    selectedUris,
    focused: picker.selectedImages.at(-1)?.node?.image,
    isMultiple: picker.multiple,
    badgeOf: (place) => (place > 0 ? String(place) : undefined),
    canGoOn: !isEmpty,
    pickPhoto,
    chooseAlbum: (value) => dispatch(value.id ? setMomentSelectedAlbum({ value }) : clearMomentSelectedAlbum()),
    cropPhoto: ({ uri }, crop) => dispatch(setMomentCroppedImageList({ ...crop, originalUri: uri })),
    toggleMultiple: () => dispatch(setMomentImageMultiple()),
  };
}
