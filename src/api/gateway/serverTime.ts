import { onGetApiDataSingle } from "@/api/gateway/client";

/** The server's clock, in `now`. Rejects like any call of the gateway. */
export async function getCurrentServerTime(request = {}) {
  const result = await onGetApiDataSingle({ gatewayGetInstanceTime: request });
  return result?.gatewayGetInstanceTime;
}
