import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { PHOTO_LIMIT, PHOTOS_LOCKED } from "@/features/selling/photos/draftPhotos";
import { useUploadImage } from "@/features/selling/photos/useUploadImage";
import { currentSession } from "@/features/selling/saving/draftSession";
import { pickPhotos } from "@/platform/photos";
import { useRouteParam } from "@/routes/useRouteParam";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { isNoLongerDraft, uploadSellingItemLocalImagesVar, useDraft } from "@/state/selling/draft";
import { userVar } from "@/state/user/session";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

async function askSystemPicker(limit: number): Promise<string[]> {
  try {
    return (await pickPhotos(limit)).map(({ uri }) => uri);
  } catch (error) {
    trackErrorBase({ error });
    return [];
  }
}

export function useItemImagesSelect() {
  const { newItem } = useRouteParam("ScreenItemDraft");
  const navigate = useTypeCastedNavigate();
  const { cropAndUploadImages, editThumbnailImage } = useUploadImage();
  const { nativeAlbumUserIds = [] } = useAtomValue(serverlessServiceControllerAtom);
  const photos = useReactiveVar(uploadSellingItemLocalImagesVar);
  const thumbnailUrl = useDraft((draft) => draft.thumbnailImage?.url);
  const arePhotosLoaded = useDraft((draft) => draft.extraImages !== undefined);
  const isLocked = useDraft(isNoLongerDraft);
  const isAddingPhotos = photos.length > 0;
  const usesSystemPicker = () => nativeAlbumUserIds.includes(userVar()?.id ?? "");

  async function add() {
    if (isLocked) return handleOpenToastMessage(PHOTOS_LOCKED);
    if (!usesSystemPicker()) return navigate(EnumScreenNames.ScreenGallery, { isAddingPhotos });
    await cropAndUploadImages(await askSystemPicker(PHOTO_LIMIT - photos.length), isAddingPhotos);
  }

  async function editThumbnail() {
    if (!usesSystemPicker()) return navigate(EnumScreenNames.ScreenGallery, { isEditingThumbnail: true });
    const [uri] = await askSystemPicker(1);
    if (uri) await editThumbnailImage(uri);
  }

  const leading = thumbnailUrl ? [thumbnailUrl] : [];
  const view = (initialPage: number) =>
    navigate(EnumScreenNames.ScreenImageGallery, { uris: [...leading, ...photos.map(({ url }) => url)], initialPage });

  return {
    photos,
    thumbnailUrl: isAddingPhotos ? thumbnailUrl : undefined,
    isLocked,
    canAdd: newItem && arePhotosLoaded && photos.length < PHOTO_LIMIT,
    add,
    editThumbnail,
    viewThumbnail: () => view(0),
    viewPhoto: (index: number) => view(leading.length + index),
    remove: (key: string) => currentSession()?.photos.remove(key),
    move: (key: string, index: number) => currentSession()?.photos.move(key, index),
  };
}
