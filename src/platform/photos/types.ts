/** "limited": only photos that the user has selected. "blocked": can be changed only in the system settings. */
export type MediaAccess = "granted" | "limited" | "askable" | "blocked";

export interface Photo {
  uri: string;
  /** Pixels. */
  width: number;
  height: number;
  /** In milliseconds. Only photos from the library have it. */
  takenAt?: number;
}

export interface PhotoFile extends Photo {
  /** Bytes. */
  size: number;
}

/** A file to add to a form. */
export interface UploadFile {
  uri: string;
  name: string;
  type: string;
}

export interface Album {
  id: string;
  title: string;
  count: number;
}

export interface PhotoRequest {
  first: number;
  /** An album's id. The default is all photos. */
  album?: string;
  /** `endCursor` of the previous page. */
  after?: string;
  /** On iOS, returns only JPEG, PNG and HEIF photos. `totalCount` still includes the others. */
  commonFormatsOnly?: boolean;
}

export interface PhotoPage {
  /** Newest first. */
  photos: Photo[];
  endCursor?: string;
  hasNextPage: boolean;
  /** Of all pages together. */
  totalCount: number;
}

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A photo's position in the square: moved by `x` and `y` points, then scaled around the square's center. */
export interface Placement {
  x: number;
  y: number;
  scale: number;
}

/** The part of the photo that a square frame shows, in the photo's pixels, not rounded. */
export interface SquareCrop {
  width: number;
  height: number;
  offsetX: number;
  offsetY: number;
  /** The photo's size on the screen before it was scaled, in points. */
  imageWidth: number;
  imageHeight: number;
  translation: Placement;
}

export interface ImageEncoding {
  format: "JPEG" | "PNG";
  /** 0 to 100. */
  quality: number;
}

export interface Photos {
  getPhotoAccess(): Promise<MediaAccess>;
  requestPhotoAccess(): Promise<MediaAccess>;
  getCameraAccess(): Promise<MediaAccess>;
  requestCameraAccess(): Promise<MediaAccess>;

  /** The albums that hold photos. */
  listAlbums(): Promise<Album[]>;
  readPhotos(request: PhotoRequest): Promise<PhotoPage>;
  /** Creates an album from files that the user chooses. Only in the browser. */
  importAlbum: (() => Promise<Album | undefined>) | undefined;
  /** Opens the system's picker, which needs no permission. Resolves to an empty list if the user cancels. */
  pickPhotos(limit: number): Promise<Photo[]>;
  /** Resolves to undefined if the user cancels. */
  takePhoto(options: { quality: number; keepInLibrary: boolean }): Promise<Photo | undefined>;

  measurePhoto(uri: string): Promise<Photo>;
  /** Creates a new file that fits into the box. Smaller photos keep their size. */
  resizePhoto(uri: string, box: { width: number; height: number }, encoding: ImageEncoding): Promise<PhotoFile>;
  /** Creates a new file from a part of the photo. `part` is in the photo's pixels and is rounded. */
  cropPhoto(uri: string, part: Rectangle, encoding?: ImageEncoding): Promise<PhotoFile>;
  /** Lets the user choose a square of the photo and scales it to `side` pixels. Rejects when the user cancels. */
  openCropper(uri: string, side: number): Promise<PhotoFile>;

  /** Adds a local file to a form. Send the form with XMLHttpRequest, because `fetch` on phones cannot send it. */
  appendFile(form: FormData, field: string, file: UploadFile): Promise<void>;
  readFileBytes(uri: string): Promise<ArrayBuffer>;
}
