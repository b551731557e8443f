import type { AxiosResponse } from "axios";
import { isRecord } from "@/api/isRecord";
import { ErrorMessage } from "@/api/protocol/records/errorMessage";
import { noticeSessionRefusal, noticeUploadStatus } from "@/api/sessionRefusal";

/** Looks for the end of the user's session in a reply. A batch names the operations that were refused. */
export function noticeSessionRefusals({ data, status, config }: AxiosResponse<unknown>) {
  const errors = isRecord(data) && Array.isArray(data.errors) ? data.errors : [];
  const isRefused = status >= 400 || errors.length > 0;
  if (!isRefused) return;

  const sentToken = String(config.headers.get("authorization") ?? "");
  noticeUploadStatus(status, sentToken);
  for (const entry of errors) {
    if (isRecord(entry) && isRecord(entry.error)) noticeSessionRefusal(ErrorMessage.fromJSON(entry.error), sentToken);
  }
}
