import graphqlClient from "@/api/graphql/client";
import { USER_CREATE_IMAGE_SIGNED_URL } from "@/api/graphql/documents/image";
import { getFileObj, resizeImage } from "@/features/photos/upload/imageFiles";
import { buildForm, postForm, uploadError } from "@/features/photos/upload/transfer";
import { cameraVar } from "@/state/user/myPage";

const PREVIEW_SIDE = 200;

/** Uploads the image for the target in `cameraVar`. The user's profile changes only when it is saved. */
export async function uploadProfileImage(uri: string): Promise<{ imageId: string; uri: string }> {
  const { createImageSignedUrlInput } = cameraVar();
  if (!createImageSignedUrlInput) throw new Error("An image type should have been specified, but it was not");

  const { data } = await graphqlClient.mutate({
    mutation: USER_CREATE_IMAGE_SIGNED_URL,
    variables: { createImageSignedUrlInput },
  });
  const signed = data?.userCreateImageSignedUrl;
  if (!signed) throw new Error("Tried to access signed image url data, but there was nothing there");

  const form = await buildForm({
    key: signed.key,
    "Content-Type": signed.contentType,
    "X-Amz-Algorithm": signed.xAmzAlgorithm,
    "X-Amz-Credential": signed.xAmzCredential,
    "X-Amz-Date": signed.xAmzDate,
    Policy: signed.policy,
    "X-Amz-Signature": signed.xAmzSignature,
    file: await getFileObj(uri, createImageSignedUrlInput.imageType),
  });
  const reply = await postForm({ url: signed.url, form });
  if (reply.status !== 204) throw uploadError(reply);

  const preview = await resizeImage(uri, PREVIEW_SIDE, PREVIEW_SIDE, "JPEG");
  return { imageId: signed.id, uri: preview.uri };
}
