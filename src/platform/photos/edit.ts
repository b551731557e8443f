import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from "expo-image-manipulator";
import { fitInside, insidePixels } from "./geometry";
import type { ImageEncoding, PhotoFile, Photos } from "./types";

/** A drawn photo takes some fifty megabytes, which must not wait for the script's next collection of garbage. */
async function drawn<Result>(context: ImageManipulatorContext, use: (image: ImageRef) => Promise<Result>) {
  const image = await context.renderAsync().finally(() => context.release());
  return use(image).finally(() => image.release());
}

type Editing = Pick<Photos, "measurePhoto" | "resizePhoto" | "cropPhoto">;

/** The editor reads files, and the addresses by which iOS names the photos of its library. `sizeOf` weighs a file. */
export function editing(sizeOf: (uri: string) => Promise<number>): Editing {
  async function save(image: ImageRef, { format, quality }: ImageEncoding): Promise<PhotoFile> {
    const { uri, width, height } = await image.saveAsync({
      format: format === "PNG" ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality / 100,
    });
    return { uri, width, height, size: await sizeOf(uri) };
  }

  return {
    measurePhoto: (uri) =>
      drawn(ImageManipulator.manipulate(uri), async ({ width, height }) => ({ uri, width, height })),
    resizePhoto: (uri, box, encoding) =>
      drawn(ImageManipulator.manipulate(uri), async (original) => {
        const size = fitInside(original, box);
        if (size.width === original.width && size.height === original.height) return save(original, encoding);
        return drawn(ImageManipulator.manipulate(original).resize(size), (image) => save(image, encoding));
      }),
    cropPhoto: (uri, part, encoding = { format: "JPEG", quality: 100 }) =>
      drawn(ImageManipulator.manipulate(uri), async (original) => {
        const { x, y, width, height } = insidePixels(part, original);
        const cut = ImageManipulator.manipulate(original).crop({ originX: x, originY: y, width, height });
        return drawn(cut, (image) => save(image, encoding));
      }),
  };
}
