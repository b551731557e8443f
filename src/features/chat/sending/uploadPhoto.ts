import { callGateway } from "@/api/gateway/client";
import { UploaderCreatePreSignedUrlRequest_ImageTargetResourceType as Target } from "@/api/protocol/uploader";
import { getFileObjV2 } from "@/features/photos/upload/imageFiles";
import { putFile } from "@/features/photos/upload/transfer";

function getPresignedURL(imageTargetResourceType: Target = Target.CHAT) {
  return callGateway("uploaderCreatePreSignedUrl", { imageTargetResourceType });
}

/** Uploads a photo. Returns its id and address on the server, or undefined if the upload failed. */
export async function onUploadImageWithPresignedUrl(imageUrl: string) {
  try {
    const { preSignedUrl, imageId } = await getPresignedURL();
    const { file } = await getFileObjV2(imageUrl, "JPEG");
    const { status } = await putFile(preSignedUrl, file);
    return imageId && status >= 200 && status < 300 ? { imageId, url: preSignedUrl } : undefined;
  } catch {
    return undefined;
  }
}
