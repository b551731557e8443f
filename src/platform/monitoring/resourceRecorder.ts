import { OUTSIDE_URL } from "../operatorLink";
import type { ResourceEvent } from "./types";

export const OPERATION_TYPE = "x-monitored-operation-type";
export const OPERATION_NAME = "x-monitored-operation-name";
export const VARIABLES = "x-monitored-variables";

export interface RecordedResource {
  method: string;
  /** Without its query, which may hold keys. */
  address: string;
  statusCode: number;
  milliseconds: number;
  operationType?: string;
  operationName?: string;
  event: ResourceEvent;
}

type Notes = Map<string, string>;

/** Watches every request of the page. Headers meant for monitoring are noted and do not leave. */
export function recordResources(onResource: (resource: RecordedResource) => void): void {
  const record = (resource: RecordedResource) => whenIdle(() => onResource(resource));
  recordXhr(record);
  recordFetch(record);
}

/** The app comes first. Whoever sent the request may also still leave word on it while it handles the reply. */
function whenIdle(task: () => void): void {
  if ("requestIdleCallback" in globalThis) requestIdleCallback(task, { timeout: 1000 });
  else setTimeout(task);
}

function recordXhr(onResource: (resource: RecordedResource) => void): void {
  const { open, send, setRequestHeader } = XMLHttpRequest.prototype;
  const requests = new WeakMap<XMLHttpRequest, { method: string; address: URL; notes: Notes }>();

  XMLHttpRequest.prototype.open = function (
    this: XMLHttpRequest,
    method: string,
    url: string | URL,
    ...rest: unknown[]
  ) {
    requests.set(this, { method, address: new URL(url, document.baseURI), notes: new Map() });
    Reflect.apply(open, this, [method, url, ...rest]);
  };
  XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
    const notes = requests.get(this)?.notes;
    if (notes && isNote(name)) notes.set(name.toLowerCase(), value);
    else setRequestHeader.call(this, name, value);
  };
  XMLHttpRequest.prototype.send = function (body) {
    const startedAt = performance.now();
    this.addEventListener("loadend", () => {
      const request = requests.get(this);
      if (!request || isOwn(request.address)) return;
      const resource = {
        ...request,
        statusCode: this.status,
        milliseconds: performance.now() - startedAt,
        request: this,
      };
      onResource(describe(resource, "xhr"));
    });
    send.call(this, body);
  };
}

function recordFetch(onResource: (resource: RecordedResource) => void): void {
  const { fetch } = window;
  window.fetch = async (input, init) => {
    const request = input instanceof Request ? input : undefined;
    const address = new URL(request?.url ?? String(input), document.baseURI);
    if (isOwn(address)) return fetch(input, init);

    const headers = new Headers(init?.headers ?? request?.headers);
    const notes: Notes = new Map([...headers].filter(([name]) => isNote(name)));
    for (const name of notes.keys()) headers.delete(name);

    const method = init?.method ?? request?.method ?? "GET";
    const startedAt = performance.now();
    const finish = (statusCode: number) =>
      onResource(
        describe({ method, address, notes, statusCode, milliseconds: performance.now() - startedAt }, "fetch"),
      );
    try {
      const response = await fetch(input, { ...init, headers });
      finish(response.status);
      return response;
    } catch (error) {
      finish(0);
      throw error;
    }
  };
}

const isNote = (header: string) => [OPERATION_TYPE, OPERATION_NAME, VARIABLES].includes(header.toLowerCase());

/** Reports about the reports would never end. */
const isOwn = (address: URL) => address.href.startsWith(OUTSIDE_URL);

interface FinishedRequest {
  method: string;
  address: URL;
  notes: Notes;
  statusCode: number;
  milliseconds: number;
  request?: XMLHttpRequest;
}

function describe(finished: FinishedRequest, kind: string): RecordedResource {
  const { method, address, notes, statusCode, milliseconds, request } = finished;
  return {
    method,
    address: address.origin + address.pathname,
    statusCode,
    milliseconds: Math.round(milliseconds),
    operationType: notes.get(OPERATION_TYPE),
    operationName: notes.get(OPERATION_NAME),
    event: { statusCode, kind, request, graphqlVariables: readableJson(notes.get(VARIABLES)), context: {} },
  };
}

/** Undoes the escapes that let the text travel in a header. */
function readableJson(text: string | undefined): string | undefined {
  return text && JSON.stringify(JSON.parse(text));
}
