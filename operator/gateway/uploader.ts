/*
 * Registers a pending chat image for the user and returns its id, with its image address as the
 * upload address.
 */
import { newId } from "../world/ids";
import { imageAddress } from "../world/images";
import type { Operations } from "./context";

export const uploaderOperations = {
  uploaderCreatePreSignedUrl(_request, { world, user }) {
    const image = world.gallery.add("PM/CHAT", newId("IM"), { type: "pendingUpload", senderId: user.id });
    return { imageId: image.id, preSignedUrl: imageAddress(world.origin, image) };
  },
} satisfies Operations;
