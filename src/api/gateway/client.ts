import axios, { type AxiosResponse, isAxiosError } from "axios";
import axiosRetry from "axios-retry";
import { Platform } from "react-native";
import {
  type GatewayBatchRequest_Request,
  GatewayBatchResult,
  type GatewayBatchResult_Result,
} from "@/api/protocol/gateway";
import { appConfig, buildSettings } from "@/config/appConfig";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { watchSession } from "@/session/watchSession";
import type { PartOf } from "./codec";
import { hasOnly, type OperationKey } from "./operationKinds";
import { newRequestId } from "./requestId";
import { noticeSessionRefusals } from "./sessionRefusals";

export type { OperationKey };

/** A request under its operation's key. It is sent as built: enumerations as numbers, what has no value left out. */
export type BatchEntry = PartOf<GatewayBatchRequest_Request>;
export type RequestOf<Key extends OperationKey> = NonNullable<BatchEntry[Key]>;

/** Browsers set this header themselves and refuse another. */
const referer = Platform.select<string>(buildSettings.gatewayReferer);

export const api = axios.create({
  baseURL: appConfig.GATEWAY_SERVER_URL,
  // For all attempts of a request together.
  timeout: 60_000,
  headers: { "Content-Type": "application/json", ...(referer && { Referer: referer }) },
});

axiosRetry(api, { retries: 3, retryCondition: () => true, retryDelay: axiosRetry.exponentialDelay });

// Runs for every attempt, so that a retry sees a sign-in or a sign-out that happened meanwhile.
api.interceptors.request.use((request) => {
  request.headers.set("X_REQUEST_ID", newRequestId());
  const token = VeskStorage.getString(VeskStorageIds.AccessToken);
  if (token) request.headers.set("authorization", token);
  else request.headers.delete("authorization");
  return request;
});

/** Monitoring reads from the platform's request object which operation it was. */
function attachFirstEntry({ config, request }: AxiosResponse) {
  try {
    request.requestStringifyData = JSON.stringify(JSON.parse(config.data ?? "{}").requests[0]);
  } catch {
    // An upload holds no batch.
  }
}

api.interceptors.response.use(
  (response) => {
    attachFirstEntry(response);
    return response;
  },
  (error) => {
    if (isAxiosError(error) && error.response) noticeSessionRefusals(error.response);
    throw error;
  },
);

/**
 * Posts a batch. When another session has begun or ended before the answer came, a read is sent again as the present
 * user, and a write fails: its answer belongs to nobody who could see it.
 */
export async function apis(entries: readonly BatchEntry[]): Promise<AxiosResponse<unknown>> {
  const isSameSession = watchSession();
  const isRead = hasOnly(["read"], entries);
  const isRepeatable = hasOnly(["read", "repeatable"], entries);
  const retryCondition = (error: unknown) =>
    isRead || (isSameSession() && (isRepeatable || !mayHaveTakenEffect(error)));

  const response = await api.post("", { requests: entries }, { "axios-retry": { retryCondition } });
  if (!isSameSession()) {
    if (isRead) return apis(entries);
    throw new Error("The session changed before the gateway's answer came");
  }

  const { data } = response;
  // Such as the sign-in page of a hotel's network, which would read as an answer with nothing in it.
  if (typeof data !== "object" || data === null || Array.isArray(data))
    throw new Error("The reply is not the gateway's");
  noticeSessionRefusals(response);
  return response;
}

/**
 * Whether a request that failed with this error may have reached the server and changed something there. False only
 * after the server's own refusal.
 */
export function mayHaveTakenEffect(error: unknown): boolean {
  if (isAxiosError(error) && error.response) return error.response.status >= 500;
  // A refused operation throws the server's `ErrorMessage`, a plain record.
  return error instanceof Error;
}

/** Posts a batch. Operations that failed are told in `data.errors`; the call itself succeeds. */
export async function onGetApiData(entries: readonly BatchEntry[]) {
  const { data, status } = await apis(entries);
  return { ok: true, data: GatewayBatchResult.fromJSON(data), status };
}

/** Posts one entry and gives its answer, found under the operation's key. A failed operation throws its `ErrorMessage`. */
export async function onGetApiDataSingle<Key extends OperationKey>(
  entry: Pick<BatchEntry, Key>,
): Promise<{ [Name in Key]?: GatewayBatchResult_Result[Name] } | undefined> {
  const { data } = await apis([entry]);
  const { results, errors } = GatewayBatchResult.fromJSON(data);
  // A plain record, thrown whatever its code: 0 is a failure too.
  if (errors[0]?.error) throw errors[0].error;
  return results[0];
}

/**
 * The answer to one operation, where having none is a failure: a reply without answer and without error reads as an
 * empty one, which must not pass for done.
 */
export function requireAnswer<Key extends OperationKey>(
  result: { [Name in Key]?: GatewayBatchResult_Result[Name] } | undefined,
  operation: Key,
): NonNullable<GatewayBatchResult_Result[Key]> {
  const answer = result?.[operation];
  if (!answer) throw new Error(`The gateway did not answer ${operation}`);
  return answer;
}

/** One operation and its answer. A refusal is thrown, and so is a reply without an answer. */
export async function askGateway<Key extends OperationKey>(operation: Key, request: RequestOf<Key>) {
  const entry = { [operation]: request } as Pick<BatchEntry, Key>;
  return requireAnswer(await onGetApiDataSingle(entry), operation);
}

export function onGetDiscoverySearchItems(discoverySearchItems: RequestOf<"discoverySearchItems">) {
  return onGetApiData([{ discoverySearchItems }]);
}

export function onGetDiscoveryListRecommendedItems(
  discoveryListRecommendedItems: RequestOf<"discoveryListRecommendedItems">,
) {
  return onGetApiData([{ discoveryListRecommendedItems }]);
}
