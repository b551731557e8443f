import { PcImageTypeEnum } from "@/api/graphql/communityEnums";
import { isRecord } from "@/api/isRecord";
import { handleUploadStatus } from "@/api/sessionRefusal";
import { appConfig } from "@/config/appConfig";
import { getFileObjSns } from "@/features/photos/upload/imageFiles";
import { buildForm, momentRetryConfig, postForm, uploadError } from "@/features/photos/upload/transfer";
import { showAlert } from "@/platform/alert";
import { cropPhoto } from "@/platform/photos";
import type { SquareCrop } from "@/platform/photos/types";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";

/** The target of an uploaded image. Images of reviews also use `Post`. */
const ContentTargetTypeEnum = {
  Category: "CATEGORY",
  Comment: "COMMENT",
  Designer: "DESIGNER",
  Item: "ITEM",
  Post: "POST",
  Product: "PRODUCT",
  Review: "REVIEW",
  User: "USER",
} as const;

export interface MomentUploadResult {
  imageId: string;
  url: string;
}

function isUploadResult(body: unknown): body is MomentUploadResult {
  return isRecord(body) && typeof body.imageId === "string" && typeof body.url === "string";
}

const NOT_UPLOADED = "사진을 올리지 못했습니다. 네트워크 연결을 확인해 주세요.";

async function createUploadForm(uri: string, crop: SquareCrop | undefined) {
  if (!crop) throw new Error("The photo could not be framed");
  const square = await cropPhoto(uri, { x: crop.offsetX, y: crop.offsetY, width: crop.width, height: crop.height });
  const { file } = await getFileObjSns(square.uri, "JPEG");
  return buildForm({ targetType: ContentTargetTypeEnum.Post, imageType: PcImageTypeEnum.Thumbnail, file });
}

/**
 * Crops a photo and uploads it to the community service. After a failure, shows a message and rejects. `name` is the
 * photo's name in the message.
 */
export async function uploadMomentImage(
  uri: string,
  crop: SquareCrop | undefined,
  name: string,
): Promise<MomentUploadResult> {
  const token = VeskStorage.getString(VeskStorageIds.AccessToken);
  if (!token) {
    showRequestFailedToast();
    throw new Error("No access token");
  }

  const form = await createUploadForm(uri, crop).catch((error) => {
    handleOpenToastMessage(`${name}을 읽을 수 없습니다. 다른 사진을 선택해 주세요.`);
    throw error;
  });
  const reply = await postForm(
    { url: appConfig.PC_JPG_URL, form, headers: { Authorization: token } },
    momentRetryConfig,
  ).catch((error) => {
    handleOpenToastMessage(NOT_UPLOADED);
    throw error;
  });

  handleUploadStatus(reply.status, token);
  if (reply.status === 201 && isUploadResult(reply.body)) return { imageId: reply.body.imageId, url: reply.body.url };
  const reason =
    reply.status === 413 ? "용량이 큰 사진이 있습니다." : "알 수 없는 오류로 오류가 발생했습니다. 다시 시도해주세요";
  // After a 401, the sign-in opens instead.
  if (reply.status !== 401) showAlert("이미지 업로드 실패", reason);
  throw uploadError(reply);
}

/** Returns the name of a selected photo for messages. With several photos, it contains the number on the photo. */
export const nameSelectedPhoto = (index: number, count: number) => (count > 1 ? `${index + 1}번 사진` : "사진");
