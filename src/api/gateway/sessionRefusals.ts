import type { AxiosResponse } from "axios";
import { isRecord } from "@/api/isRecord";
import { ErrorMessage } from "@/api/protocol/records/errorMessage";
import { handleSessionRefusal, handleUploadStatus } from "@/api/sessionRefusal";

/** Checks whether a response says that the user's session has ended. */
export function handleSessionRefusals({ data, status, config }: AxiosResponse<unknown>) {
  const errors = isRecord(data) && Array.isArray(data.errors) ? data.errors : [];
  const isRefused = status >= 400 || errors.length > 0;
  if (!isRefused) return;

  const sentToken = String(config.headers.get("authorization") ?? "");
  handleUploadStatus(status, sentToken);
  for (const entry of errors) {
    if (isRecord(entry) && isRecord(entry.error)) handleSessionRefusal(ErrorMessage.fromJSON(entry.error), sentToken);
  }
}
