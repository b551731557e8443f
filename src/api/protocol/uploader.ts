import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { string } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external.uploader";

export const UploaderCreatePreSignedUrlRequest_ImageTargetResourceType = enumeration({ CHAT: 0 });
export type UploaderCreatePreSignedUrlRequest_ImageTargetResourceType = ValueOf<
  typeof UploaderCreatePreSignedUrlRequest_ImageTargetResourceType
>;
export const [
  uploaderCreatePreSignedUrlRequest_ImageTargetResourceTypeFromJSON,
  uploaderCreatePreSignedUrlRequest_ImageTargetResourceTypeToJSON,
] = converters(UploaderCreatePreSignedUrlRequest_ImageTargetResourceType);

export const UploaderCreatePreSignedUrlRequest = message("UploaderCreatePreSignedUrlRequest", {
  imageTargetResourceType: [1, UploaderCreatePreSignedUrlRequest_ImageTargetResourceType],
});
export type UploaderCreatePreSignedUrlRequest = RecordOf<typeof UploaderCreatePreSignedUrlRequest>;

export const UploaderCreatePreSignedUrlResult = message("UploaderCreatePreSignedUrlResult", {
  preSignedUrl: [1, string],
  imageId: [2, string],
});
export type UploaderCreatePreSignedUrlResult = RecordOf<typeof UploaderCreatePreSignedUrlResult>;
