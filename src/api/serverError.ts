import { isRecord } from "@/api/isRecord";

/** What the GraphQL services answer a request that needs a signed-in person and comes from none. */
export const NOT_SIGNED_IN = "No auth token";

export interface ServerError {
  title: string;
  message: string;
  code?: string | number;
}

/**
 * What the server has to say about a failure, for the user to read. GraphQL services send a text or a record
 * with title and alert, sometimes as JSON text; the gateway sends lines. All is empty when no server spoke,
 * as without a network: the screen then uses words of its own.
 */
export function readServerError(error: unknown): ServerError {
  const said = saidIn(error);
  if (typeof said === "string") return { title: "", message: said };
  if (!isRecord(said)) return { title: "", message: "" };
  return {
    title: textOf(said.title ?? said.titleLines),
    message: textOf(said.alert ?? said.messageLines),
    ...((typeof said.code === "string" || typeof said.code === "number") && { code: said.code }),
  };
}

/** Whether the server sent a record with words in it, and not a bare text. */
export function hasSentRecord(error: unknown): boolean {
  const { title, message } = readServerError(error);
  return isRecord(saidIn(error)) && (title !== "" || message !== "");
}

const KOREAN = /[가-힣]/;

/** Whether what the server said is meant for users. Its texts for developers are in English. */
export function isWordedForUser(error: unknown): boolean {
  const { title, message } = readServerError(error);
  return KOREAN.test(title + message);
}

function saidIn(error: unknown): unknown {
  return unpacked(isRecord(error) && Array.isArray(error.errors) ? error.errors[0]?.message : error);
}

function unpacked(said: unknown): unknown {
  if (typeof said !== "string" || !said.startsWith("{")) return said;
  try {
    return JSON.parse(said);
  } catch {
    return said;
  }
}

function textOf(text: unknown): string {
  if (Array.isArray(text)) return text.join("\n");
  return typeof text === "string" ? text : "";
}
