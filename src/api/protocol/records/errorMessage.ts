import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { string } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const ErrorMessage_ErrorCode = enumeration({
  UNKNOWN: 0,
  UPGRADE_REQUIRED: 1000,
  AUTHORIZATION_REQUIRED: 3000,
  INVALID_ACCESS_TOKEN: 3001,
  UNMATCHED_APP_REVISION: 3002,
  BAD_REQUEST: 9000,
});
export type ErrorMessage_ErrorCode = ValueOf<typeof ErrorMessage_ErrorCode>;
export const [errorMessage_ErrorCodeFromJSON, errorMessage_ErrorCodeToJSON] = converters(ErrorMessage_ErrorCode);

export const ErrorMessage_Extra_ExtraKey = enumeration({ UNSPECIFIED: 0 });
export type ErrorMessage_Extra_ExtraKey = ValueOf<typeof ErrorMessage_Extra_ExtraKey>;
export const [errorMessage_Extra_ExtraKeyFromJSON, errorMessage_Extra_ExtraKeyToJSON] =
  converters(ErrorMessage_Extra_ExtraKey);

export const ErrorMessage_Extra = message("ErrorMessage_Extra", {
  key: [1, ErrorMessage_Extra_ExtraKey],
  value: [2, string],
});
export type ErrorMessage_Extra = RecordOf<typeof ErrorMessage_Extra>;

export const ErrorMessage = message("ErrorMessage", {
  code: [1, ErrorMessage_ErrorCode],
  titleLines: [2, repeated(string)],
  messageLines: [3, repeated(string)],
  extras: [4, repeated(ErrorMessage_Extra)],
});
export type ErrorMessage = RecordOf<typeof ErrorMessage>;
