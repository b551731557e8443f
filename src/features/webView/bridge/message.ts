import { isRecord } from "@/api/isRecord";

/** What a page has sent. Nothing of it is known to have the form that it should. */
export type Payload = Readonly<Record<string, unknown>>;

/** What each key makes the app do. */
export type Actions<Host> = Record<string, (host: Host, payload: Payload) => unknown>;

export const asPayload = (value: unknown): Payload => (isRecord(value) ? value : {});

export const asText = (value: unknown) => (typeof value === "string" ? value : undefined);

export const asPlain = (value: unknown) => (typeof value === "number" ? value : asText(value));

function readPayload(text: string): Payload {
  try {
    return asPayload(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Runs the action that a text names. Any other text is ignored. */
export async function dispatchMessage<Host>(text: string, actions: Actions<Host>, host: Host) {
  const payload = readPayload(text);
  const key = asText(payload.key);
  if (key && Object.hasOwn(actions, key)) await actions[key]?.(host, payload);
}
