import type { Device } from "./device";
import { SharedObject } from "./expoClasses";

interface Size {
  width: number;
  height: number;
}

/** The content of every file on the phone: the start and end markers of a JPEG image. */
export const PHOTO_BYTES = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0xff, 0xd9]);

const PHOTO_SIZE = { width: 3024, height: 4032 };
const ALBUMS = [
  { id: "camera", title: "카메라", assetCount: 70 },
  { id: "saved", title: "다운로드", assetCount: 5 },
];

export const GRANTED = { status: "granted", granted: true, canAskAgain: true, expires: "never" };

const file = (name: string) => `file:///pictures/${name}.jpg`;

/** A library of 75 photos in two albums, newest first. */
function libraryModule(device: Device) {
  const assets = ALBUMS.flatMap(({ id: albumId, assetCount }) =>
    Array.from({ length: assetCount }, (_, index) => {
      const id = `${albumId}-${index}`;
      return {
        id,
        albumId,
        filename: `${id}.JPG`,
        uri: device.isAndroid ? file(id) : `ph://${id}`,
        mediaType: "photo",
        ...PHOTO_SIZE,
      };
    }),
  );

  return {
    MediaType: { audio: "audio", photo: "photo", video: "video", unknown: "unknown" },
    SortBy: { default: "default", creationTime: "creationTime", modificationTime: "modificationTime" },
    getPermissionsAsync: device.resolvesTo({ ...GRANTED, accessPrivileges: "all" }),
    requestPermissionsAsync: device.resolvesTo({ ...GRANTED, accessPrivileges: "all" }),
    getAlbumsAsync: device.resolvesTo(ALBUMS),
    getAssetInfoAsync: async (id: string) => device.copyToApp({ id, localUri: file(id), ...PHOTO_SIZE }),
    async getAssetsAsync({ first, after, album }: { first: number; after?: string; album?: string }) {
      const all = assets.filter(({ albumId }) => !album || albumId === album);
      const start = Number(after ?? 0);
      const end = Math.min(start + first, all.length);
      return device.copyToApp({
        assets: all.slice(start, end),
        endCursor: String(end),
        hasNextPage: end < all.length,
        totalCount: all.length,
      });
    },
  };
}

function editorModule(device: Device) {
  let saved = 0;

  const image = ({ width, height }: Size) => ({
    width,
    height,
    saveAsync: async () => device.copyToApp({ uri: file(`edited-${++saved}`), width, height }),
    release() {},
  });

  const createEditor = (size: Size) => ({
    resize: createEditor,
    crop(part: Size & { originX: number; originY: number }) {
      const isInside = part.originX + part.width <= size.width && part.originY + part.height <= size.height;
      if (!isInside || !(part.originX >= 0 && part.originY >= 0))
        throw new Error("The cropped area is outside the image.");
      return createEditor(part);
    },
    renderAsync: async () => image(size),
    release() {},
  });

  return { manipulate: (source: string | Size) => createEditor(typeof source === "string" ? PHOTO_SIZE : source) };
}

class FileSystemFile extends SharedObject {
  readonly size = PHOTO_BYTES.length;
  readonly exists = true;
  readonly type = "image/jpeg";

  constructor(readonly uri: string) {
    super();
  }

  validatePath() {}
  async bytes() {
    return PHOTO_BYTES;
  }
}

/**
 * Simulates the photo library, the camera and the editors. The user grants all permissions and picks the first photo.
 */
export function photoModules(device: Device) {
  const returnPhoto = (name: string) =>
    device.resolvesTo({ canceled: false, assets: [{ uri: file(name), ...PHOTO_SIZE }] });

  return {
    expo: {
      ExpoMediaLibrary: libraryModule(device),
      ExpoImageManipulator: editorModule(device),
      ExponentImagePicker: {
        getCameraPermissionsAsync: device.resolvesTo(GRANTED),
        requestCameraPermissionsAsync: device.resolvesTo(GRANTED),
        launchCameraAsync: returnPhoto("taken"),
        launchImageLibraryAsync: returnPhoto("picked"),
      },
      FileSystem: { FileSystemFile, FileSystemDirectory: SharedObject, FileSystemUploadTask: SharedObject },
    },
    native: {
      RNCImageCropPicker: {
        openCropper: async ({ width, height }: Size) =>
          device.copyToApp({ path: file("cropped"), width, height, size: PHOTO_BYTES.length }),
      },
    },
  };
}
