import { onGetApiDataSingle } from "@/api/gateway/client";

/** Returns the server's time in `now`. */
export async function getCurrentServerTime(request = {}) {
  const result = await onGetApiDataSingle({ gatewayGetInstanceTime: request });
  return result?.gatewayGetInstanceTime;
}
