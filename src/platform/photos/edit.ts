import { ImageManipulator, type ImageRef, SaveFormat } from "expo-image-manipulator";
import { fitInside, insidePixels } from "./geometry";
import type { ImageEncoding, Photo, Photos } from "./types";

type Editing = Pick<Photos, "measurePhoto" | "resizePhoto" | "cropPhoto">;

/** `readable` makes an address of the library one that the editor can load; `sizeOf` weighs a file. */
export function editing(readable: (uri: string) => Promise<string>, sizeOf: (uri: string) => Promise<number>): Editing {
  const load = async (uri: string) => ImageManipulator.manipulate(await readable(uri)).renderAsync();

  const save = async (image: ImageRef, { format, quality }: ImageEncoding) => {
    const { uri, width, height }: Photo = await image.saveAsync({
      format: format === "PNG" ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality / 100,
    });
    return { uri, width, height, size: await sizeOf(uri) };
  };

  return {
    async measurePhoto(uri) {
      const { width, height } = await load(uri);
      return { uri, width, height };
    },
    async resizePhoto(uri, box, encoding) {
      const original = await load(uri);
      const size = fitInside(original, box);
      const isSame = size.width === original.width && size.height === original.height;
      return save(isSame ? original : await ImageManipulator.manipulate(original).resize(size).renderAsync(), encoding);
    },
    async cropPhoto(uri, part, encoding = { format: "JPEG", quality: 100 }) {
      const original = await load(uri);
      const { x, y, width, height } = insidePixels(part, original);
      const context = ImageManipulator.manipulate(original).crop({ originX: x, originY: y, width, height });
      return save(await context.renderAsync(), encoding);
    },
  };
}
