/*
 * Describes a stored image as an original and one resized version, both with the same address.
 */
import type { PartOf } from "@/api/gateway/codec";
import type { ImageDto } from "@/api/protocol/records/image";
import { imageAddress, type StoredImage } from "../../world/images";
import type { World } from "../../world/world";

export function imageRecord(world: World, image: StoredImage): PartOf<ImageDto> {
  const source = imageAddress(world.origin, image);
  const subject = world.gallery.subjectOf(image.id);
  // A poster's height is a percentage of its width: 150 gives 1200 by 1800 and 640 by 960. Other
  // images count as square.
  const ratio = subject?.type === "poster" ? (subject.height ?? 100) / 100 : 1;
  return {
    id: image.id,
    origin: { width: 1200, height: 1200 * ratio, source },
    resized: [{ width: 640, height: 640 * ratio, source }],
    createdAt: image.createdAt,
  };
}
