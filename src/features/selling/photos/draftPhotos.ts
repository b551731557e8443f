import { trackErrorBase } from "@/api/graphql/errorReports";
import { reorderItemImages } from "@/features/photos/useItemImages";
import { hideImage, uploadItemImage } from "@/features/selling/photos/photoRequests";
import { readDraft } from "@/features/selling/saving/draftRequests";
import { createResender } from "@/features/selling/saving/resender";
import { keepAliveFor } from "@/platform/backgroundTask";
import {
  type DraftPhoto,
  handleUpdateSellingItem,
  isNoLongerDraft,
  type StoredDraft,
  uploadSellingItemLocalImagesVar,
} from "@/state/selling/draft";
import { createImageClientId } from "@/ui/format/clientId";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

export const PHOTO_LIMIT = 15;
export const PHOTOS_LOCKED = "상품 사진은 수정이 불가합니다.";

const TASK = "upload item images";
const BACKGROUND_SERVICE_OPTIONS = {
  taskName: TASK,
  taskTitle: TASK,
  taskDesc: TASK,
  // Android draws only the shape of an icon, and the launcher icon fills its whole square.
  taskIcon: { name: "notification_icon", type: "drawable" },
};

/** Returns a key that does not change when the uploaded photo gets its id from the server. */
export const keyOf = ({ id, clientId }: DraftPhoto) => clientId || id;

/** Until the server assigns an id, a photo has the id from `createImageClientId`, which starts with "CL". */
export const isPhotoUploading = ({ id }: DraftPhoto) => id.startsWith("CL");

/** The photos of one item. Additions, moves and deletions appear immediately and are then sent to the server. */
export function createDraftPhotos(itemId: string, isShown: () => boolean) {
  let strip: DraftPhoto[] = [];
  let thumbnailImage: DraftPhoto | null = null;
  /** Increases with each change of the photos. */
  let version = 0;
  const removedKeys = new Set<string>();
  const batches = new Set<Promise<unknown>>();
  const hasUnsavedChanges = () => batches.size > 0 || resender.hasUnsavedChanges();

  /** The photos that the draft contains: all except those that are still uploading. */
  const getUploaded = () => ({ thumbnailImage, extraImages: strip.filter((photo) => !isPhotoUploading(photo)) });

  function show(photos: DraftPhoto[]) {
    strip = photos;
    version++;
    if (!isShown()) return;
    uploadSellingItemLocalImagesVar(strip);
    handleUpdateSellingItem(getUploaded());
  }

  /** Shows the server's photos. Only adds photos if the server's answer may be older than `strip`. */
  function mergeStored(stored: StoredDraft, mayBeOlder: boolean) {
    // The photos of an item on sale cannot change any more, so changes that were made here are dropped.
    const isLocked = isNoLongerDraft(stored);
    if (isLocked) removedKeys.clear();
    const onlyAdds = mayBeOlder && !isLocked;

    const photos = onlyAdds ? [...strip] : [];
    for (const { id, url, clientId } of stored.extraImages) {
      const key = keyOf({ id, url, clientId });
      const hasKey = (photo: DraftPhoto) => keyOf(photo) === key;
      if (!removedKeys.has(key) && !photos.some(hasKey)) photos.push(strip.find(hasKey) ?? { id, url, clientId });
    }
    if (!thumbnailImage || (!onlyAdds && thumbnailImage.id !== stored.thumbnailImage?.id))
      thumbnailImage = stored.thumbnailImage;
    show(photos);
  }

  /** Reads the item and shows its photos, which may have changed on another phone. */
  async function read() {
    const savedVersion = hasUnsavedChanges() ? undefined : version;
    const stored = await readDraft(itemId);
    mergeStored(stored, version !== savedVersion);
    return stored;
  }

  // Reads the stored photos first, because the server may have photos whose answer was lost, or duplicates.
  const resender = createResender(async () => {
    const stored = await readDraft(itemId);
    mergeStored(stored, true);
    if (isNoLongerDraft(stored)) return;

    const getStripIndex = (image: DraftPhoto) => strip.findIndex(({ id }) => id === image.id || id === image.clientId);
    const removedImages = stored.extraImages.filter((image) => getStripIndex(image) < 0);
    const stripIndexes = stored.extraImages.map(getStripIndex).filter((stripIndex) => stripIndex >= 0);
    const isReordered = stripIndexes.some((stripIndex, index) => stripIndex < (stripIndexes[index - 1] ?? 0));

    for (const { id } of removedImages) await hideImage(id);
    if (isReordered) {
      await reorderItemImages(itemId, strip.map(({ id }) => id).reverse());
    }
  });

  function removeFromStrip(key: string) {
    removedKeys.add(key);
    show(strip.filter((photo) => keyOf(photo) !== key));
  }

  /** Resolves to true if the upload failed and the seller had not removed the photo. */
  async function uploadPhoto({ id: clientId, url }: DraftPhoto): Promise<boolean> {
    try {
      const id = await uploadItemImage({ itemId, imageType: "ITEM_EXTRA", uri: url, clientId });
      show(strip.map((photo) => (photo.id === clientId ? { id, url, clientId } : photo)));
      return false;
    } catch (error) {
      trackErrorBase({ error });
      const isMissed = !removedKeys.has(clientId);
      removeFromStrip(clientId);
      return isMissed;
    }
  }

  /** Resolves to false, after showing an error, if the item has gone on sale on another phone. */
  async function canUpload(): Promise<boolean> {
    const stored = await readDraft(itemId).catch(() => undefined);
    if (!stored || !isNoLongerDraft(stored)) return true;
    handleOpenToastMessage(PHOTOS_LOCKED);
    return false;
  }

  async function uploadAll(picks: DraftPhoto[]) {
    if (await canUpload()) {
      const failedCount = (await Promise.all(picks.map(uploadPhoto))).filter(Boolean).length;
      if (failedCount > 0) handleOpenToastMessage(`사진 ${failedCount}장을 올리지 못했습니다. 다시 등록해주세요.`);
    }
    resender.request();
  }

  async function uploadThumbnail(uri: string): Promise<boolean> {
    if (!(await canUpload())) return false;
    try {
      thumbnailImage = { id: await uploadItemImage({ itemId, imageType: "ITEM_THUMBNAIL", uri }), url: uri };
      show(strip);
      return true;
    } catch (error) {
      trackErrorBase({ error });
      handleOpenToastMessage("대표 사진을 올리지 못했습니다. 다시 시도해주세요.");
      return false;
    }
  }

  function runInBackground<Result>(upload: Promise<Result>): Promise<Result> {
    const batch = upload.finally(() => batches.delete(batch));
    batches.add(batch);
    keepAliveFor(batch.then(resender.flush), BACKGROUND_SERVICE_OPTIONS);
    return batch;
  }

  return {
    getStrip: () => strip,
    getUploaded,
    read,

    /** Shows the photos immediately and uploads them in the background. */
    add(uris: readonly string[]) {
      const picks = uris
        .slice(0, Math.max(0, PHOTO_LIMIT - strip.length))
        .map((url) => ({ id: createImageClientId(), url }));
      show([...strip, ...picks]);
      return runInBackground(uploadAll(picks));
    },

    /** Resolves to true if the upload succeeds. Otherwise shows an error. */
    replaceThumbnail: (uri: string) => runInBackground(uploadThumbnail(uri)),

    remove(key: string) {
      removeFromStrip(key);
      resender.request();
    },

    move(key: string, index: number) {
      const others = strip.filter((photo) => keyOf(photo) !== key);
      show([...others.slice(0, index), ...strip.filter((photo) => keyOf(photo) === key), ...others.slice(index)]);
      resender.request();
    },

    isUploading: () => batches.size > 0,
    hasUnsavedChanges,
    async flush() {
      while (batches.size > 0) await Promise.all(batches);
      return resender.flush();
    },
    stop: resender.stop,
  };
}
