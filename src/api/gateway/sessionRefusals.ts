import type { AxiosResponse } from "axios";
import { isRecord } from "@/api/isRecord";
import { ErrorMessage, ErrorMessage_ErrorCode } from "@/api/protocol/records/errorMessage";
import { noticeSessionRefusal } from "@/api/sessionRefusal";

/** A batch names the operations that were refused. An upload is refused as a whole, by its status. */
function refusalsIn({ data, status }: AxiosResponse<unknown>): unknown[] {
  if (status === 401) return [{ code: ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN }];
  const errors = isRecord(data) && Array.isArray(data.errors) ? data.errors : [];
  return errors.flatMap((entry) =>
    isRecord(entry) && isRecord(entry.error) ? [ErrorMessage.fromJSON(entry.error)] : [],
  );
}

/** Looks for the end of the user's session in a reply. */
export function noticeSessionRefusals(response: AxiosResponse<unknown>) {
  for (const refusal of refusalsIn(response)) {
    const sentToken = response.config.headers.get("authorization");
    noticeSessionRefusal(refusal, String(sentToken ?? ""));
  }
}
