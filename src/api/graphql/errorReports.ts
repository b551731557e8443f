import { CombinedGraphQLErrors, ServerError } from "@apollo/client";
import type { AxiosError } from "axios";
import { isRecord } from "@/api/isRecord";
import { appConfig } from "@/config/appConfig";
import { reportError, writeLog } from "@/platform/monitoring";
import type { Attributes, ErrorSource, LogLevel } from "@/platform/monitoring/types";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import { EnumResolverName } from "./resolverNames";

interface ErrorTrack {
  error?: unknown;
  message?: string;
  source?: ErrorSource;
  context?: Attributes;
}

/** Reports are written where something else has failed already: a value that JSON cannot hold must not add to it. */
function reportable(value: unknown): unknown {
  try {
    return value === undefined ? value : withoutCredentials(JSON.parse(JSON.stringify(value)));
  } catch {
    return String(value);
  }
}

const json = (value: unknown): string | undefined => JSON.stringify(reportable(value));

function reportableAttributes(attributes: Attributes = {}): Attributes {
  const kept = reportable(attributes);
  return typeof kept === "object" ? { ...kept } : {};
}

/** Reports in every build. The forms below it keep quiet while the app is being developed. */
export function trackErrorBase({ error, message, source, context }: ErrorTrack) {
  // The store and the native modules fail with plain records, which have a name and a message too.
  const told = error instanceof Error ? error : reportable(error);
  const { name, message: errorMessage } = isRecord(told) ? told : {};
  const errorStack = error instanceof Error ? reportable(error.stack) : told;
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

/** For work whose failure is reported and has no other consequence. */
export async function reportingFailure<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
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

/** A failed GraphQL operation, under the name of the field that failed. */
export function sendError(resolver: EnumResolverName, error: unknown) {
  if (appConfig.IS_DEVELOPMENT) return;
  trackErrorBase({ message: resolverLines(resolver, json(error)), error });
}

/** A failed fetch of the signed-in person, while a token is stored. */
export function sendAccessTokenError(error: Error) {
  if (appConfig.IS_DEVELOPMENT) return;
  let message = resolverLines(EnumResolverName.userGetUser, error.message);
  try {
    message += CombinedGraphQLErrors.is(error)
      ? `\n::graphQLErrors::\n${JSON.stringify(error.errors)}`
      : `\n::networkError::\n${firstErrorOfReply(error)}`;
  } catch (unreadable) {
    trackErrorBase({ error: unreadable });
  }
  trackErrorBase({ message, error });
}

/** Throws when there was no reply, or none that can be read. */
function firstErrorOfReply(error: Error): string {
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

/** Any other caught exception. */
export function sendErrorExceptApollo(error: unknown) {
  if (appConfig.IS_DEVELOPMENT) return;
  trackErrorBase({ error });
}

/** What the popup over a failed consignment shows. */
export function getErrorPopUpFormet(subTitle: string) {
  return {
    open: true,
    title: "등록한 정보를 다시 확인해주세요.",
    subTitle,
    okText: "확인",
    category: "Popup",
  } as const;
}
