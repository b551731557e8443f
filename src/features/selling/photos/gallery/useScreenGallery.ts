import { useNavigation } from "@react-navigation/native";
import { useMemo, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { launchCamera } from "@/features/photos/access/camera";
import { RECENT_ALBUM } from "@/features/photos/albums/ModalScreenCameraRoll";
import type { AlbumChoice } from "@/features/photos/albums/readAlbums";
import { numberOrEmptyRing } from "@/features/photos/library/PhotoGrid";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { PHOTO_LIMIT } from "@/features/selling/photos/draftPhotos";
import { useUploadImage } from "@/features/selling/photos/useUploadImage";
import { openCropper } from "@/platform/photos";
import type { Photo } from "@/platform/photos/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { uploadSellingItemLocalImagesVar } from "@/state/selling/draft";
import { useGoBack } from "@/ui/header/useGoBack";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** The side of the cropped thumbnail in pixels. */
const SNOW_SIDE = 1200;

const getBadgeWithThumbnail = (order: number) => (order === 1 ? "대표" : numberOrEmptyRing(order));

function toggledWithinLimit(selected: string[], uri: string): string[] {
  if (selected.includes(uri)) return selected.filter((other) => other !== uri);
  if (selected.length >= PHOTO_LIMIT) handleOpenToastMessage("사진은 15개까지 등록 가능합니다.");
  const room = PHOTO_LIMIT - uploadSellingItemLocalImagesVar().length;
  return selected.length < room ? [...selected, uri] : selected;
}

export function useScreenGallery() {
  const { isAddingPhotos, isEditingThumbnail } = useRouteParam("ScreenGallery") ?? {};
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { uploadInBackground, editThumbnailImage } = useUploadImage();
  const [album, setAlbum] = useState(RECENT_ALBUM);
  const [isAlbumListOpen, setIsAlbumListOpen] = useState(false);
  const [cameraPhotos, setCameraPhotos] = useState<Photo[]>([]);
  const [selectedUris, setSelectedUris] = useState<string[]>([]);
  const [isCropping, setIsCropping] = useState(false);
  const library = usePhotoLibrary(album.id);
  const photos = useMemo(() => [...cameraPhotos, ...library.photos], [cameraPhotos, library.photos]);

  const [runThenGoBack] = useSendOnce(async (action: () => Promise<boolean>) => {
    if ((await action()) && navigation.isFocused()) goBack();
  });

  /** Resolves to undefined if the seller cancels. */
  async function cropToSquare(uri: string): Promise<string | undefined> {
    setIsCropping(true);
    try {
      return (await openCropper(uri, SNOW_SIDE)).uri;
    } catch (error) {
      trackErrorBase({ error });
      return undefined;
    } finally {
      setIsCropping(false);
    }
  }

  async function replaceThumbnail(uri: string) {
    const square = await cropToSquare(uri);
    return square !== undefined && editThumbnailImage(square);
  }

  async function addSelection() {
    const [first] = selectedUris;
    if (!first || !navigation.isFocused()) return false;
    if (isAddingPhotos) return uploadInBackground(selectedUris);
    const square = await cropToSquare(first);
    return square !== undefined && uploadInBackground(selectedUris, square);
  }

  const pickPhoto = useStableCallback(({ uri }: Photo) => {
    if (isEditingThumbnail) return runThenGoBack(() => replaceThumbnail(uri));
    return setSelectedUris(toggledWithinLimit(selectedUris, uri));
  });

  const badgeOf = isAddingPhotos ? numberOrEmptyRing : getBadgeWithThumbnail;

  return {
    library,
    photos,
    selectedUris,
    badgeOf: isEditingThumbnail ? undefined : badgeOf,
    pickPhoto,
    async takePhoto() {
      const shot = await launchCamera();
      if (shot) setCameraPhotos((earlier) => [shot, ...earlier]);
    },
    next: () => runThenGoBack(addSelection),
    isCropping,
    hideOverlay: () => setIsCropping(false),
    album,
    isAlbumListOpen,
    toggleAlbumList: () => setIsAlbumListOpen(!isAlbumListOpen),
    closeAlbumList: () => setIsAlbumListOpen(false),
    chooseAlbum(chosen: AlbumChoice) {
      setAlbum(chosen);
      setCameraPhotos([]);
      setSelectedUris([]);
    },
  };
}
