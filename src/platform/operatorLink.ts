import { OPERATOR_URL } from "@/config/appConfig";
import { openStore } from "@/platform/storage";

/** In the browser, the local operator replaces the outside services at this address. */
export const OUTSIDE_URL = `${OPERATOR_URL}/outside`;

const BATCH_MS = 100;
/** After a page load, reports wait this long, because the first screen needs the connection. */
const FIRST_BATCH_MS = 2000;

let cachedDeviceId: string | undefined;

/** Identifies this browser to the outside services. Stored, so that it survives a reload. */
export function deviceId(): string {
  cachedDeviceId ??= readOrCreateDeviceId();
  return cachedDeviceId;
}

function readOrCreateDeviceId(): string {
  const store = openStore({ id: "outsideServices" });
  const id = store.getString("deviceId") ?? `web-${Math.random().toString(36).slice(2, 12)}`;
  store.set("deviceId", id);
  return id;
}

export function outsideServiceUrl(path: string, query: Record<string, string> = {}): string {
  return `${OUTSIDE_URL}/${path}?${new URLSearchParams({ device: deviceId(), ...query })}`;
}

export async function requestOutsideService(
  path: string,
  init?: RequestInit,
  query?: Record<string, string>,
): Promise<Response> {
  const response = await fetch(outsideServiceUrl(path, query), init);
  if (!response.ok && response.status !== 404) throw new Error(`${path} answered ${response.status}`);
  return response;
}

export type Sink =
  "analytics" | "performance" | "monitoring" | "marketing" | "attribution" | "facebook" | "push" | "customerChat";

let pendingReports: Partial<Record<Sink, object[]>> | undefined;

/** Queues a report for the next batch. */
export function report(sink: Sink, content: object): void {
  if (!pendingReports) {
    pendingReports = {};
    setTimeout(sendReports, Math.max(BATCH_MS, FIRST_BATCH_MS - performance.now()));
    globalThis.addEventListener?.("pagehide", sendReports, { once: true });
  }
  pendingReports[sink] ??= [];
  pendingReports[sink].push({ at: Date.now(), ...content });
}

function sendReports(): void {
  for (const [sink, contents] of Object.entries(pendingReports ?? {})) {
    const body = JSON.stringify(contents);
    // Browsers allow `keepalive` only for small requests.
    requestOutsideService(`reports/${sink}`, { method: "POST", body, keepalive: body.length < 30_000 }).catch(
      () => undefined,
    );
  }
  pendingReports = undefined;
}

let stream: EventSource | undefined;

/** Events that arrived before the app subscribed to them. The first subscriber receives them, as on phones. */
const earlyEvents = new Map<string, MessageEvent<string>[]>([
  ["opened-push", []],
  ["marketing-push", []],
  ["attribution-link", []],
]);

function openStream(): EventSource {
  const source = new EventSource(outsideServiceUrl("events"));
  for (const type of earlyEvents.keys())
    source.addEventListener(type, (message) => earlyEvents.get(type)?.push(message));
  return source;
}

/** Subscribes to events that the outside services send to the app. All subscriptions share one connection. */
export function onOutsideServiceEvent<Event>(type: string, handler: (event: Event) => void): () => void {
  stream ??= openStream();
  const source = stream;
  const listener = (message: MessageEvent<string>) => handler(JSON.parse(message.data));
  source.addEventListener(type, listener);
  earlyEvents.get(type)?.forEach(listener);
  earlyEvents.delete(type);
  return () => source.removeEventListener(type, listener);
}
