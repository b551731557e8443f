import axios, { type AxiosResponse, isAxiosError } from "axios";
import axiosRetry from "axios-retry";
import { Platform } from "react-native";
import { isRecord } from "@/api/isRecord";
import {
  type GatewayBatchRequest_Request,
  GatewayBatchResult,
  type GatewayBatchResult_Result,
} from "@/api/protocol/gateway";
import { ErrorMessage_ErrorCode } from "@/api/protocol/records/errorMessage";
import { watchServer } from "@/api/recovery";
import { readServerError } from "@/api/serverError";
import { appConfig, buildSettings } from "@/config/appConfig";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { watchSession } from "@/session/watchSession";
import type { PartOf } from "./codec";
import { areAllOfKind, type OperationKey } from "./operationKinds";
import { newRequestId } from "./requestId";
import { handleSessionRefusals } from "./sessionRefusals";

export type { OperationKey };

/** A request by its operation's key. It is sent unchanged: enums as numbers, without undefined fields. */
export type BatchEntry = PartOf<GatewayBatchRequest_Request>;
export type RequestOf<Key extends OperationKey> = NonNullable<BatchEntry[Key]>;

/** Undefined in browsers, because they do not allow this header to be set. */
const referer = Platform.select<string>(buildSettings.gatewayReferer);

export const api = axios.create({
  baseURL: appConfig.GATEWAY_SERVER_URL,
  // The limit for all attempts of a request together.
  timeout: 60_000,
  headers: { "Content-Type": "application/json", ...(referer && { Referer: referer }) },
});

const MAX_RETRIES = 3;
axiosRetry(api, { retries: MAX_RETRIES, retryCondition: () => true, retryDelay: axiosRetry.exponentialDelay });

// Runs for every attempt, so that a retry uses the current token.
api.interceptors.request.use((request) => {
  request.headers.set("X_REQUEST_ID", newRequestId());
  const token = VeskStorage.getString(VeskStorageIds.AccessToken);
  if (token) request.headers.set("authorization", token);
  else request.headers.delete("authorization");
  return request;
});

/** Attaches the first entry to the platform's request object, where monitoring reads the operation. */
function attachFirstEntry({ config, request }: AxiosResponse) {
  try {
    request.requestStringifyData = JSON.stringify(JSON.parse(config.data ?? "{}").requests[0]);
  } catch {
    // An upload has no JSON body.
  }
}

api.interceptors.response.use(
  (response) => {
    attachFirstEntry(response);
    return response;
  },
  (error) => {
    if (isAxiosError(error) && error.response) handleSessionRefusals(error.response);
    throw error;
  },
);

async function ping(): Promise<void> {
  const requests = [{ gatewayGetInstanceTime: {} }];
  try {
    const { data } = await api.post("", { requests }, { "axios-retry": { retries: 0 } });
    if (hasServerFailed(requests, readResponse(data))) throw new Error("The gateway did not answer the ping");
  } catch (error) {
    if (mayHaveTakenEffect(error)) throw error;
  }
}

const { waitForRecovery, isDown } = watchServer(ping);

/** The codes of errors that the same request would cause again, until the user signs in or updates the app. */
const refusalCodes: readonly number[] = [
  ErrorMessage_ErrorCode.UPGRADE_REQUIRED,
  ErrorMessage_ErrorCode.AUTHORIZATION_REQUIRED,
  ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN,
  ErrorMessage_ErrorCode.UNMATCHED_APP_REVISION,
  ErrorMessage_ErrorCode.BAD_REQUEST,
];

/** True when an operation has neither a result nor a refusal. */
function hasServerFailed(entries: readonly BatchEntry[], { results, errors }: GatewayBatchResult): boolean {
  const answers = results.filter((result) => Object.values(result).some(Boolean));
  const refusals = errors.filter(({ error }) => error && refusalCodes.includes(error.code));
  return answers.length + refusals.length < entries.length;
}

const TOO_MANY_REQUESTS = 429;

/**
 * Posts a batch. If the user has signed in or out before the response arrives, reads are sent again with the current
 * token. Writes fail, because their response belongs to the previous user.
 */
export async function apis(entries: readonly BatchEntry[]): Promise<AxiosResponse<unknown>> {
  try {
    return await postBatch(entries);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    if (mayHaveTakenEffect(error) || status === TOO_MANY_REQUESTS) void waitForRecovery(status ? "error" : "no answer");
    throw error;
  }
}

async function postBatch(entries: readonly BatchEntry[]): Promise<AxiosResponse<unknown>> {
  const isSameSession = watchSession();
  const isRead = areAllOfKind(["read"], entries);
  const isRepeatable = areAllOfKind(["read", "repeatable"], entries);
  const retryCondition = (error: unknown) =>
    isRead || (isSameSession() && (isRepeatable || !mayHaveTakenEffect(error)));

  // During an outage, the recovery repeats a read. Further attempts would only add to the load.
  const retries = isRead && isDown() ? 0 : MAX_RETRIES;
  const response = await api.post("", { requests: entries }, { "axios-retry": { retries, retryCondition } });
  if (!isSameSession()) {
    if (isRead) return postBatch(entries);
    throw new Error("The session changed before the gateway responded");
  }

  const { data } = response;
  // Rejects other content, such as the sign-in page of a public Wi-Fi, which would be parsed as an empty result.
  if (typeof data !== "object" || data === null || Array.isArray(data))
    throw new Error("The response is not from the gateway");
  handleSessionRefusals(response);
  return response;
}

/**
 * True when a request that failed with this error may still have changed something on the server. False only when the
 * server has refused it.
 */
export function mayHaveTakenEffect(error: unknown): boolean {
  if (isAxiosError(error) && error.response) return error.response.status >= 500;
  // A failed operation throws the server's `ErrorMessage`, a plain record. UNKNOWN is the code of the server's own errors.
  return error instanceof Error || readServerError(error).code === ErrorMessage_ErrorCode.UNKNOWN;
}

/** Removes null from all lists, because one missing record would make the whole response unreadable. */
function removeNullEntries(json: Record<string, unknown>) {
  for (const [name, member] of Object.entries(json)) {
    if (!isRecord(member)) continue;
    if (Array.isArray(member)) json[name] = member.filter((entry) => entry !== null);
    removeNullEntries(member);
  }
}

function readResponse(data: unknown) {
  if (isRecord(data)) removeNullEntries(data);
  return GatewayBatchResult.fromJSON(data);
}

/**
 * Posts a batch. Failed operations do not throw, but are listed in `data.errors`. If a read has failed, `onRecovery`
 * notifies when it can be sent again.
 */
export async function onGetApiData(entries: readonly BatchEntry[]) {
  const response = await apis(entries);
  const data = readResponse(response.data);
  if (areAllOfKind(["read"], entries) && hasServerFailed(entries, data)) void waitForRecovery("error");
  return { ok: true, data, status: response.status };
}

/** Posts one entry and returns the result by the operation's key. A failed operation throws its `ErrorMessage`. */
export async function onGetApiDataSingle<Key extends OperationKey>(
  entry: Pick<BatchEntry, Key>,
): Promise<{ [Name in Key]?: GatewayBatchResult_Result[Name] } | undefined> {
  const { results, errors } = (await onGetApiData([entry])).data;
  // Throws for every code, because 0 is an error code too.
  if (errors[0]?.error) throw errors[0].error;
  return results[0];
}

/**
 * Returns the result of one operation, or throws if it is missing, because a response with neither a result nor an error
 * must not count as a success.
 */
export function requireAnswer<Key extends OperationKey>(
  result: { [Name in Key]?: GatewayBatchResult_Result[Name] } | undefined,
  operation: Key,
): NonNullable<GatewayBatchResult_Result[Key]> {
  const answer = result?.[operation];
  if (!answer) throw new Error(`The gateway did not answer ${operation}`);
  return answer;
}

/** Sends one operation and returns its result. Throws if the server refuses it or returns no result. */
export async function callGateway<Key extends OperationKey>(operation: Key, request: RequestOf<Key>) {
  const entry = { [operation]: request } as Pick<BatchEntry, Key>;
  return requireAnswer(await onGetApiDataSingle(entry), operation);
}

/** True when the server refuses to show a record, because it does not exist, or no longer. */
export const isGone = (error: unknown) => readServerError(error).code === ErrorMessage_ErrorCode.BAD_REQUEST;

/** Reads a record that may be gone, such as that of an old link. Returns undefined then. */
export async function findInGateway<Key extends OperationKey>(operation: Key, request: RequestOf<Key>) {
  try {
    return await callGateway(operation, request);
  } catch (error) {
    if (isGone(error)) return undefined;
    throw error;
  }
}

export function onGetDiscoverySearchItems(discoverySearchItems: RequestOf<"discoverySearchItems">) {
  return onGetApiData([{ discoverySearchItems }]);
}

export function onGetDiscoveryListRecommendedItems(
  discoveryListRecommendedItems: RequestOf<"discoveryListRecommendedItems">,
) {
  return onGetApiData([{ discoveryListRecommendedItems }]);
}
