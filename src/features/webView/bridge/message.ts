import { isRecord } from "@/api/isRecord";
import type { PagePermit } from "@/features/webView/page/usePagePermit";

/** A message from a page. Its values can have any type. */
export type Payload = Readonly<Record<string, unknown>>;

/** The action for each message key. */
export type Actions<Host> = Record<string, (host: Host, payload: Payload) => unknown>;

/** Makes each action use up a permit. Without one, it does nothing. */
export const needPermit = <Host extends { permit: PagePermit }>(actions: Actions<Host>): Actions<Host> =>
  Object.fromEntries(
    Object.entries(actions).map(([key, act]) => [key, (host, payload) => host.permit.take() && act(host, payload)]),
  );

export const asPayload = (value: unknown): Payload => (isRecord(value) ? value : {});

export const asText = (value: unknown) => (typeof value === "string" ? value : undefined);

export const asTextOrNumber = (value: unknown) => (typeof value === "number" ? value : asText(value));

function readPayload(text: string): Payload {
  try {
    return asPayload(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Runs the action for the message's key. Ignores texts without a known key. */
export async function dispatchMessage<Host>(text: string, actions: Actions<Host>, host: Host) {
  const payload = readPayload(text);
  const key = asText(payload.key);
  if (key && Object.hasOwn(actions, key)) await actions[key]?.(host, payload);
}
