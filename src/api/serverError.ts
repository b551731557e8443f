import { isRecord } from "@/api/isRecord";

/** The GraphQL services' error message for a request that needs a signed-in user. */
export const NOT_SIGNED_IN = "No auth token";

export interface ServerError {
  title: string;
  message: string;
  code?: string | number;
}

/**
 * Reads the server's message from an error. GraphQL services send a text, or an object with title and alert, sometimes as
 * JSON text. The gateway sends lines. Returns empty texts for an error that is not from a server, such as a lost
 * connection. The screen then shows its own message.
 */
export function readServerError(error: unknown): ServerError {
  const body = readErrorBody(error);
  if (typeof body === "string") return { title: "", message: body };
  if (!isRecord(body)) return { title: "", message: "" };
  return {
    title: toText(body.title ?? body.titleLines),
    message: toText(body.alert ?? body.messageLines),
    ...((typeof body.code === "string" || typeof body.code === "number") && { code: body.code }),
  };
}

/** True when the server sent an object with a title or message, not only a text. */
export function hasErrorRecord(error: unknown): boolean {
  const { title, message } = readServerError(error);
  return isRecord(readErrorBody(error)) && (title !== "" || message !== "");
}

const KOREAN = /[가-힣]/;

/** True when the server's message is in Korean. Its messages for developers are in English. */
export function isMessageForUser(error: unknown): boolean {
  const { title, message } = readServerError(error);
  return KOREAN.test(title + message);
}

function readErrorBody(error: unknown): unknown {
  return parseIfRecord(isRecord(error) && Array.isArray(error.errors) ? error.errors[0]?.message : error);
}

function parseIfRecord(message: unknown): unknown {
  if (typeof message !== "string" || !message.startsWith("{")) return message;
  try {
    return JSON.parse(message);
  } catch {
    return message;
  }
}

function toText(text: unknown): string {
  if (Array.isArray(text)) return text.join("\n");
  return typeof text === "string" ? text : "";
}
