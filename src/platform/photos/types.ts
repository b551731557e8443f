/** "limited": only the photos that the user has chosen for the app. "blocked": only the system's settings can change it. */
export type MediaAccess = "granted" | "limited" | "askable" | "blocked";

export interface Photo {
  uri: string;
  /** Pixels. */
  width: number;
  height: number;
  /** Known of the library's photos, in milliseconds. */
  takenAt?: number;
}

export interface PhotoFile extends Photo {
  /** Bytes. */
  size: number;
}

/** A file as a form names it. */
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
  /** An album's id; every photo without it. */
  album?: string;
  /** `endCursor` of the page before. */
  after?: string;
  /** Leaves out what is not JPEG, PNG or HEIF, on iOS alone. `totalCount` still counts it. */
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

/** How a photo lies in the square: moved by so many points, then enlarged about the square's centre. */
export interface Placement {
  x: number;
  y: number;
  scale: number;
}

/** The square of the photo that a frame shows, in the photo's own pixels and not rounded. */
export interface SquareCrop {
  width: number;
  height: number;
  offsetX: number;
  offsetY: number;
  /** The points at which the photo was drawn before it was enlarged. */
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
  /** Makes an album of files that the user chooses. Phones fill their library themselves, and have no such thing. */
  importAlbum: (() => Promise<Album | undefined>) | undefined;
  /** The system's own picker, which needs no permission. Empty when the user closes it. */
  pickPhotos(limit: number): Promise<Photo[]>;
  /** Undefined when the user takes none. */
  takePhoto(options: { quality: number; keepInLibrary: boolean }): Promise<Photo | undefined>;

  measurePhoto(uri: string): Promise<Photo>;
  /** A new file, scaled down into the box when it is larger, never up. */
  resizePhoto(uri: string, box: { width: number; height: number }, encoding: ImageEncoding): Promise<PhotoFile>;
  /** A new file with a part of the photo, measured in its own pixels; fractions are rounded. */
  cropPhoto(uri: string, part: Rectangle, encoding?: ImageEncoding): Promise<PhotoFile>;
  /** Lets the user choose a square of the photo and scales it to `side` pixels. Rejects when the user cancels. */
  openCropper(uri: string, side: number): Promise<PhotoFile>;

  /** Adds a local file to a form that XMLHttpRequest will send; the phones' `fetch` cannot send such a form. */
  appendFile(form: FormData, field: string, file: UploadFile): Promise<void>;
  readFileBytes(uri: string): Promise<ArrayBuffer>;
}
