import { OPERATOR_URL } from "@/config/appConfig";
import { openStore } from "@/platform/storage";

/** In the browser the local operator stands in for the outside services. Everything that passes to them goes here. */
export const OUTSIDE_URL = `${OPERATOR_URL}/outside`;

const REPORT_DELAY = 100;
/** Until then after the page was opened, the first screen has the connection to itself. */
const QUIET_START = 2000;

let ownId: string | undefined;

/** Names this browser to the outside services, across restarts. */
export function deviceId(): string {
  ownId ??= storedId();
  return ownId;
}

function storedId(): string {
  const store = openStore({ id: "outsideServices" });
  const id = store.getString("deviceId") ?? `web-${Math.random().toString(36).slice(2, 12)}`;
  store.set("deviceId", id);
  return id;
}

export function outsideAddress(path: string, query: Record<string, string> = {}): string {
  return `${OUTSIDE_URL}/${path}?${new URLSearchParams({ device: deviceId(), ...query })}`;
}

export async function askOutside(path: string, init?: RequestInit, query?: Record<string, string>): Promise<Response> {
  const response = await fetch(outsideAddress(path, query), init);
  if (!response.ok && response.status !== 404) throw new Error(`${path} answered ${response.status}`);
  return response;
}

export type Sink =
  "analytics" | "performance" | "monitoring" | "marketing" | "attribution" | "facebook" | "push" | "customerChat";

let waiting: Partial<Record<Sink, object[]>> | undefined;

/** Takes word of what happened and returns at once; what is said in one moment travels together. */
export function report(sink: Sink, content: object): void {
  if (!waiting) {
    waiting = {};
    setTimeout(sendReports, Math.max(REPORT_DELAY, QUIET_START - performance.now()));
    globalThis.addEventListener?.("pagehide", sendReports, { once: true });
  }
  waiting[sink] ??= [];
  waiting[sink].push({ at: Date.now(), ...content });
}

function sendReports(): void {
  for (const [sink, contents] of Object.entries(waiting ?? {})) {
    const body = JSON.stringify(contents);
    // A browser lets only small requests outlive their page.
    askOutside(`reports/${sink}`, { method: "POST", body, keepalive: body.length < 30_000 }).catch(() => undefined);
  }
  waiting = undefined;
}

let stream: EventSource | undefined;

/** What arrives while the app is still starting waits for it, as it does on phones. */
const early = new Map<string, MessageEvent<string>[]>([
  ["opened-push", []],
  ["marketing-push", []],
  ["attribution-link", []],
]);

function openStream(): EventSource {
  const source = new EventSource(outsideAddress("events"));
  for (const type of early.keys()) source.addEventListener(type, (message) => early.get(type)?.push(message));
  return source;
}

/** Hears what the outside services send to the app, over one connection for all. */
export function onOutsideEvent<Event>(type: string, handler: (event: Event) => void): () => void {
  stream ??= openStream();
  const source = stream;
  const listener = (message: MessageEvent<string>) => handler(JSON.parse(message.data));
  source.addEventListener(type, listener);
  early.get(type)?.forEach(listener);
  early.delete(type);
  return () => source.removeEventListener(type, listener);
}
