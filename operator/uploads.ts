/*
 * Receives pictures from the app and stores them in the world. The image-uploader routes need an
 * access token; they create the upload entry themselves, store the file, and let a callback shape
 * the answer. `POST /uploads` instead looks up an entry that already exists and adds the file to
 * it. Both ways meet in storeUploadedFile.
 */
import type { ImageTypeEnum, MediaTargetTypeEnum } from "@/api/graphql/enums";
import { readForm } from "./http/form";
import { json, type RouteContext, type Routes } from "./http/router";
import { newId } from "./world/ids";
import { imageAddress, type StoredImage } from "./world/images";
import { userOfToken } from "./world/sessions";
import { attachPicture, storePicture, type Upload } from "./world/uploads";
import type { World } from "./world/world";

/**
 * Gives undefined when the form has no `file` or when that field is plain text, and the callers
 * turn this into an error response.
 */
async function storeUploadedFile(
  world: World,
  upload: Upload,
  form: Map<string, string | Blob>,
): Promise<StoredImage | undefined> {
  const file = form.get("file");
  if (!(file instanceof Blob)) return undefined;
  return storePicture(world, upload, file, new Uint8Array(await file.arrayBuffer()));
}

const errorResponse = (message: string, status: number) => json({ message }, { status });

/** Stores a picture that the app sends as a form, with its access token. */
async function uploadWithSession({ request, world }: RouteContext, complete: (upload: Upload) => Response) {
  const owner = userOfToken(world, request.headers.get("authorization"));
  if (!owner) return errorResponse("로그인이 필요합니다.", 401);
  const form = await readForm(request);
  // A missing field becomes an empty string, which is why the defaults below use `||`: `??` would
  // let the empty string through.
  const text = (name: string) => String(form.get(name) ?? "");
  const upload = world.uploads.add({
    id: newId("IM"),
    ownerId: owner.id,
    imageType: (text("imageType") || "ITEM_EXTRA") as ImageTypeEnum,
    targetType: (text("targetType") || "REVIEW") as MediaTargetTypeEnum,
    targetId: text("targetId"),
  });
  const image = await storeUploadedFile(world, upload, form);
  if (!image) return errorResponse("사진이 없습니다.", 400);
  image.clientId = text("clientId") || undefined;
  // The callback runs last, so it can rely on a stored picture with its `clientId` set.
  return complete(upload);
}

const uploadItemPicture = (context: RouteContext) =>
  uploadWithSession(context, ({ id, ownerId }) => {
    const { clientId } = attachPicture(context.world, context.world.users.getOrThrow(ownerId), id);
    return json({ clientId, imageId: id });
  });

export const uploadRoutes: Routes = {
  /** The target of signed upload addresses. It needs no token: the `key` field identifies the upload. */
  async "POST /uploads"({ request, world }) {
    const form = await readForm(request);
    const upload = world.uploads.get(String(form.get("key")));
    const image = upload && (await storeUploadedFile(world, upload, form));
    // An unknown key and a form without a file both leave `image` undefined and end in the 403.
    return image ? new Response(null, { status: 204 }) : errorResponse("The form is not signed.", 403);
  },

  "POST /pd/image-uploader/png": uploadItemPicture,
  "POST /pd/image-uploader/jpg": uploadItemPicture,
  "POST /pc/image-uploader/jpg": (context) =>
    uploadWithSession(context, ({ id, image }) =>
      json({ imageId: id, url: image && imageAddress(context.world.origin, image) }, { status: 201 }),
    ),
};
