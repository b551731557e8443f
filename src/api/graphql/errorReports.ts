import { CombinedGraphQLErrors, ServerError } from "@apollo/client";
import type { AxiosError } from "axios";
import { isRecord } from "@/api/isRecord";
import { appConfig } from "@/config/appConfig";
import { reportError, writeLog } from "@/platform/monitoring";
import { removePrivateData } from "@/platform/monitoring/removePrivateData";
import type { Attributes, ErrorSource, LogLevel } from "@/platform/monitoring/types";
import { EnumResolverName } from "./resolverNames";

interface ErrorTrack {
  error?: unknown;
  message?: string;
  source?: ErrorSource;
  context?: Attributes;
}

/** Removes private data. Returns a text for a value that JSON cannot hold, because creating a report must never fail. */
function reportable(value: unknown): unknown {
  try {
    return value === undefined ? value : removePrivateData(JSON.parse(JSON.stringify(value)));
  } catch {
    return String(value);
  }
}

const json = (value: unknown): string | undefined => JSON.stringify(reportable(value));

function reportableAttributes(attributes: Attributes = {}): Attributes {
  const copy = reportable(attributes);
  return typeof copy === "object" ? { ...copy } : {};
}

const reportedErrors = new WeakSet<object>();

/** True from the second call with the same error, so that an error that is reported and thrown again counts once. */
function wasReported(error: unknown): boolean {
  if (typeof error !== "object" || error === null) return false;
  if (reportedErrors.has(error)) return true;
  reportedErrors.add(error);
  return false;
}

/** Reports a caught error to monitoring, in development builds too. */
export function trackErrorBase({ error, message, source, context }: ErrorTrack) {
  if (wasReported(error)) return;
  // Native modules and the store reject with plain objects that have a name and a message.
  const details = error instanceof Error ? error : reportable(error);
  const { name, message: errorMessage } = isRecord(details) ? details : {};
  const errorStack = error instanceof Error ? reportable(error.stack) : details;
  const lines = [
    message && `message: ${message}`,
    `    ${name ? `errorName: ${name}` : ""}`,
    `    ${errorMessage ? `errorMessage: ${errorMessage}` : ""}`,
    `    context: ${json(context)}`,
    "    ",
  ];
  void reportError({
    message: lines.join("\n"),
    source,
    attributes: { ...reportableAttributes(context), errorStack },
  });
}

/** Runs work that may fail without further consequences. Resolves to undefined after a failure, which is reported. */
export async function runAndReportErrors<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await work();
  } catch (error) {
    trackErrorBase({ error });
    return undefined;
  }
}

export function trackLogBase({ type, message, context }: { type: LogLevel; message: string; context: Attributes }) {
  void writeLog(type, message, reportableAttributes(context));
}

const resolverLines = (resolver: EnumResolverName, error: string | undefined) =>
  `Resolver Name => ${resolver}\n Error Message =>${error}`;

/** Reports a failed GraphQL operation under the name of its field. Development builds report nothing. */
export function sendError(resolver: EnumResolverName, error: unknown) {
  if (appConfig.IS_DEVELOPMENT) return;
  trackErrorBase({ message: resolverLines(resolver, json(error)), error });
}

/** Returns a function for `.catch` that reports the failure of a GraphQL operation, and throws it again. */
export function reportAndRethrow(resolver: EnumResolverName) {
  return (error: unknown): never => {
    sendError(resolver, error);
    throw error;
  };
}

/** `sendError` for a failed fetch of the signed-in user, with what the server answered. */
export function sendAccessTokenError(error: Error) {
  if (appConfig.IS_DEVELOPMENT) return;
  let message = resolverLines(EnumResolverName.userGetUser, error.message);
  try {
    message += CombinedGraphQLErrors.is(error)
      ? `\n::graphQLErrors::\n${JSON.stringify(error.errors)}`
      : `\n::networkError::\n${readFirstError(error)}`;
  } catch (unreadable) {
    trackErrorBase({ error: unreadable });
  }
  trackErrorBase({ message, error });
}

/** Throws when there was no answer, or one that is not JSON. */
function readFirstError(error: Error): string {
  const reply = JSON.parse(ServerError.is(error) ? error.bodyText : "");
  return JSON.stringify(reply.errors[0]);
}

function reportableBody(body: unknown): string | undefined {
  return typeof body === "string" ? json(JSON.parse(body)) : undefined;
}

/**
 * A failed request to the gateway.
 * @notUsedYet
 */
export function sendJVMAccessTokenError(error: AxiosError) {
  if (appConfig.IS_DEVELOPMENT) return;
  const message = [
    "JVM API Error Occured",
    `URL:${reportableBody(error.config?.data)}`,
    `Status: ${error.response?.status}`,
    `Code: ${error.code}`,
    `Request ID: ${error.config?.headers.X_REQUEST_ID} `,
  ].join("\n");
  trackErrorBase({ message, error });
}

/** `trackErrorBase` as a callback for `catch`. Development builds report nothing. */
export function sendErrorExceptApollo(error: unknown) {
  if (appConfig.IS_DEVELOPMENT) return;
  trackErrorBase({ error });
}

/** The popup after a failed consignment. */
export function getErrorPopUpFormet(subTitle: string) {
  return {
    open: true,
    title: "등록한 정보를 다시 확인해주세요.",
    subTitle,
    okText: "확인",
    category: "Popup",
  } as const;
}
