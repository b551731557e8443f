import { trackErrorBase } from "@/api/graphql/errorReports";
import { reorderItemImages } from "@/features/photos/useItemImages";
import { hideImage, uploadItemImage } from "@/features/selling/photos/photoRequests";
import { readDraft } from "@/features/selling/saving/draftRequests";
import { createResender } from "@/features/selling/saving/resender";
import { keepAliveFor } from "@/platform/backgroundTask";
import {
  type DraftPhoto,
  handleUpdateSellingItem,
  type StoredDraft,
  uploadSellingItemLocalImagesVar,
} from "@/state/selling/draft";
import { createImageClientId } from "@/ui/format/clientId";
import { handleOpenToastMessage } from "@/ui/popup/toast";

export const PHOTO_LIMIT = 15;

const TASK = "upload item images";
const BACKGROUND_SERVICE_OPTIONS = {
  taskName: TASK,
  taskTitle: TASK,
  taskDesc: TASK,
  taskIcon: { name: "ic_launcher", type: "mipmap" },
};

/** Stays the same when the server names the photograph. */
export const keyOf = ({ id, clientId }: DraftPhoto) => clientId || id;

export const isOnItsWay = ({ id }: DraftPhoto) => id.startsWith("CL");

/**
 * The photographs of one item. The strip is right at once after every pick, drag and deletion, and the server is made
 * to follow it.
 */
export function createDraftPhotos(itemId: string, isShown: () => boolean) {
  let strip: DraftPhoto[] = [];
  let thumbnailImage: DraftPhoto | null = null;
  const removedKeys = new Set<string>();
  const batches = new Set<Promise<unknown>>();

  function show(photos: DraftPhoto[]) {
    strip = photos;
    if (!isShown()) return;
    uploadSellingItemLocalImagesVar(strip);
    handleUpdateSellingItem({ thumbnailImage, extraImages: strip.filter((photo) => !isOnItsWay(photo)) });
  }

  /** Adds what only the server knows. Its answer may be older than the strip, so it takes nothing away. */
  function takeOver(stored: StoredDraft) {
    const photos = [...strip];
    for (const { id, url, clientId } of stored.extraImages) {
      const key = keyOf({ id, url, clientId });
      if (!removedKeys.has(key) && !photos.some((photo) => keyOf(photo) === key)) photos.push({ id, url, clientId });
    }
    thumbnailImage ??= stored.thumbnailImage;
    show(photos);
  }

  // It looks first, for the server may hold more than it has confirmed: an upload whose answer was lost, or the twin
  // that its repetition made.
  const server = createResender(async () => {
    const stored = await readDraft(itemId);
    takeOver(stored);
    const placeOf = (image: DraftPhoto) => strip.findIndex(({ id }) => id === image.id || id === image.clientId);
    const unwanted = stored.extraImages.filter((image) => placeOf(image) < 0);
    const places = stored.extraImages.map(placeOf).filter((place) => place >= 0);

    for (const { id } of unwanted) await hideImage(id);
    if (places.some((place, index) => place < (places[index - 1] ?? 0))) {
      await reorderItemImages(itemId, strip.map(({ id }) => id).reverse());
    }
  });

  function drop(key: string) {
    removedKeys.add(key);
    show(strip.filter((photo) => keyOf(photo) !== key));
  }

  /** Whether the seller misses it now. */
  async function uploadOrLose({ id: clientId, url }: DraftPhoto): Promise<boolean> {
    try {
      const id = await uploadItemImage({ itemId, imageType: "ITEM_EXTRA", uri: url, clientId });
      show(strip.map((photo) => (photo.id === clientId ? { id, url, clientId } : photo)));
      return false;
    } catch (error) {
      trackErrorBase({ error });
      const isMissed = !removedKeys.has(clientId);
      drop(clientId);
      return isMissed;
    }
  }

  async function uploadAll(picks: DraftPhoto[]) {
    const lost = (await Promise.all(picks.map(uploadOrLose))).filter(Boolean).length;
    if (lost > 0) handleOpenToastMessage(`사진 ${lost}장을 올리지 못했습니다. 다시 등록해주세요.`);
    server.request();
  }

  async function uploadThumbnail(uri: string): Promise<boolean> {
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

  function inBackground<Result>(upload: Promise<Result>): Promise<Result> {
    const batch = upload.finally(() => batches.delete(batch));
    batches.add(batch);
    keepAliveFor(batch.then(server.flush), BACKGROUND_SERVICE_OPTIONS);
    return batch;
  }

  return {
    takeOver,

    /** They stand in the strip at once, and upload behind the page. */
    add(uris: readonly string[]) {
      const picks = uris
        .slice(0, Math.max(0, PHOTO_LIMIT - strip.length))
        .map((url) => ({ id: createImageClientId(), url }));
      show([...strip, ...picks]);
      return inBackground(uploadAll(picks));
    },

    /** Whether the server has it. The seller is told if not. */
    replaceThumbnail: (uri: string) => inBackground(uploadThumbnail(uri)),

    remove(key: string) {
      drop(key);
      server.request();
    },

    move(key: string, place: number) {
      const others = strip.filter((photo) => keyOf(photo) !== key);
      show([...others.slice(0, place), ...strip.filter((photo) => keyOf(photo) === key), ...others.slice(place)]);
      server.request();
    },

    isUploading: () => batches.size > 0,
    isBehind: () => batches.size > 0 || server.isBehind(),
    async flush() {
      while (batches.size > 0) await Promise.all(batches);
      return server.flush();
    },
    stop: server.stop,
  };
}
