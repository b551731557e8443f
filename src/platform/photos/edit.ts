/*
 * Measures, resizes and crops photos and saves the results as new files. The platform supplies
 * only the function that finds a file's size. Resizing and cropping first render the original to
 * learn its real size, then render the change inside that call, so the original is released only
 * after the result has been saved.
 */
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from "expo-image-manipulator";
import { fitInside, insidePixels } from "./geometry";
import type { ImageEncoding, PhotoFile, Photos } from "./types";

/** Releases the image right after `use`, because it takes about 50 MB and garbage collection may come late. */
async function withRenderedImage<Result>(context: ImageManipulatorContext, use: (image: ImageRef) => Promise<Result>) {
  // The context is released even if rendering fails. The image lives until the promise of `use`
  // settles, so that promise must cover all work on the image.
  const image = await context.renderAsync().finally(() => context.release());
  return use(image).finally(() => image.release());
}

type PhotoEditor = Pick<Photos, "measurePhoto" | "resizePhoto" | "cropPhoto">;

/** The editor accepts addresses of files and of photos in the iOS library. */
export function createPhotoEditor(getFileSize: (uri: string) => Promise<number>): PhotoEditor {
  async function save(image: ImageRef, { format, quality }: ImageEncoding): Promise<PhotoFile> {
    // `compress` runs from 0 to 1, so a quality of 80 becomes 0.8.
    const { uri, width, height } = await image.saveAsync({
      format: format === "PNG" ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality / 100,
    });
    return { uri, width, height, size: await getFileSize(uri) };
  }

  return {
    measurePhoto: (uri) =>
      withRenderedImage(ImageManipulator.manipulate(uri), async ({ width, height }) => ({ uri, width, height })),
    resizePhoto: (uri, box, encoding) =>
      withRenderedImage(ImageManipulator.manipulate(uri), async (original) => {
        const size = fitInside(original, box);
        // A photo that already fits needs no second rendering, but is still saved to get the
        // requested encoding.
        if (size.width === original.width && size.height === original.height) return save(original, encoding);
        return withRenderedImage(ImageManipulator.manipulate(original).resize(size), (image) => save(image, encoding));
      }),
    cropPhoto: (uri, part, encoding = { format: "JPEG", quality: 100 }) =>
      withRenderedImage(ImageManipulator.manipulate(uri), async (original) => {
        // Needs the rendered size as the limit: in a photo 1000 wide, a part at 900.6 with width
        // 100 becomes x = 901 and width 99.
        const { x, y, width, height } = insidePixels(part, original);
        const cut = ImageManipulator.manipulate(original).crop({ originX: x, originY: y, width, height });
        return withRenderedImage(cut, (image) => save(image, encoding));
      }),
  };
}
