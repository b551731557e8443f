import { File } from "expo-file-system";
import {
  getCameraPermissionsAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import {
  type Asset,
  getAlbumsAsync,
  getAssetInfoAsync,
  getAssetsAsync,
  getPermissionsAsync,
  type PermissionResponse,
  requestPermissionsAsync,
  saveToLibraryAsync,
} from "expo-media-library/legacy";
import { Platform } from "react-native";
import cropper from "react-native-image-crop-picker";
import { createPhotoEditor } from "./edit";
import type { MediaAccess, Photo, Photos } from "./types";

const LIBRARY_ADDRESS = "ph://";
/** The library provides only a photo's file name, not its format. */
const COMMON_FORMAT = /\.(jpe?g|png|hei[cf]s?|hif)$/i;

function accessOf({ granted, canAskAgain, accessPrivileges }: PermissionResponse): MediaAccess {
  if (accessPrivileges === "limited") return "limited";
  if (granted) return "granted";
  return canAskAgain ? "askable" : "blocked";
}

const toPhoto = ({ uri, width, height }: Photo): Photo => ({ uri, width, height });
const chosenPhotos = ({ assets }: ImagePickerResult) => assets?.map(toPhoto) ?? [];

/** Converts an iOS library address (`ph://`) to the address of the file, which the cropper needs. */
async function toFileAddress(uri: string): Promise<string> {
  if (!uri.startsWith(LIBRARY_ADDRESS)) return uri;
  const { localUri } = await getAssetInfoAsync(uri.slice(LIBRARY_ADDRESS.length));
  return localUri ?? uri;
}

const photos: Photos = {
  getPhotoAccess: async () => accessOf(await getPermissionsAsync(false, ["photo"])),
  requestPhotoAccess: async () => accessOf(await requestPermissionsAsync(false, ["photo"])),
  getCameraAccess: async () => accessOf(await getCameraPermissionsAsync()),
  requestCameraAccess: async () => accessOf(await requestCameraPermissionsAsync()),

  async listAlbums() {
    const albums = await getAlbumsAsync({ includeSmartAlbums: true });
    return albums
      .filter(({ assetCount }) => assetCount > 0)
      .map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
  },
  async readPhotos(request) {
    const { first, album, after, commonFormatsOnly } = request;
    const page = await getAssetsAsync({
      first,
      after,
      album,
      mediaType: "photo",
      // On Android, saved and edited pictures often have no creation time, and would come last.
      sortBy: Platform.OS === "android" ? "modificationTime" : "creationTime",
    });
    const isFiltered = commonFormatsOnly && Platform.OS === "ios";
    const assets = isFiltered ? page.assets.filter(({ filename }) => COMMON_FORMAT.test(filename)) : page.assets;
    // Skips an empty page, because the grid requests the next page only after it has received photos.
    if (isFiltered && assets.length === 0 && page.hasNextPage)
      return photos.readPhotos({ ...request, after: page.endCursor });
    return {
      photos: assets.map((asset: Asset) => ({
        ...toPhoto(asset),
        takenAt: asset.creationTime || asset.modificationTime,
      })),
      endCursor: page.endCursor,
      hasNextPage: page.hasNextPage,
      totalCount: page.totalCount,
    };
  },
  importAlbum: undefined,
  async pickPhotos(limit) {
    return chosenPhotos(
      await launchImageLibraryAsync({
        mediaTypes: "images",
        allowsMultipleSelection: limit > 1,
        selectionLimit: limit,
        orderedSelection: true,
      }),
    );
  },
  async takePhoto({ quality, keepInLibrary }) {
    const photo = chosenPhotos(await launchCameraAsync({ mediaTypes: "images", quality: quality / 100 })).at(-1);
    // Ignores a failure, because the camera also works without access to the library.
    if (photo && keepInLibrary) await saveToLibraryAsync(photo.uri).catch(() => undefined);
    return photo;
  },

  ...createPhotoEditor(async (uri) => new File(uri).size),
  async openCropper(uri, side) {
    const { path, width, height, size } = await cropper.openCropper({
      path: await toFileAddress(uri),
      width: side,
      height: side,
      mediaType: "photo",
      cropperToolbarTitle: "사진 자르기",
      cropperChooseText: "선택",
      cropperCancelText: "취소",
    });
    // iOS returns a path without "file://".
    return { uri: path.startsWith("/") ? `file://${path}` : path, width, height, size };
  },

  async appendFile(form, field, file) {
    // React Native reads the file at `uri` when it sends the form, but the browser's types allow only blobs.
    form.append(field, file as unknown as Blob);
  },
  readFileBytes: (uri) => new File(uri).arrayBuffer(),
};

export const {
  getPhotoAccess,
  requestPhotoAccess,
  getCameraAccess,
  requestCameraAccess,
  listAlbums,
  readPhotos,
  importAlbum,
  pickPhotos,
  takePhoto,
  measurePhoto,
  resizePhoto,
  cropPhoto,
  openCropper,
  appendFile,
  readFileBytes,
} = photos;
