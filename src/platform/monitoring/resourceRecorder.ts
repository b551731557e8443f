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

type MonitoringHeaders = Map<string, string>;

/** Records every request of the page, and removes the monitoring headers from it. */
export function recordResources(onResource: (resource: RecordedResource) => void): void {
  const record = (resource: RecordedResource) => whenIdle(() => onResource(resource));
  recordXhr(record);
  recordFetch(record);
}

/**
 * Delays a task, because the app has priority, and because the sender sets `requestStringifyData` after the response.
 */
function whenIdle(task: () => void): void {
  if ("requestIdleCallback" in globalThis) requestIdleCallback(task, { timeout: 1000 });
  else setTimeout(task);
}

function recordXhr(onResource: (resource: RecordedResource) => void): void {
  const { open, send, setRequestHeader } = XMLHttpRequest.prototype;
  const requests = new WeakMap<
    XMLHttpRequest,
    { method: string; address: URL; monitoringHeaders: MonitoringHeaders }
  >();

  XMLHttpRequest.prototype.open = function (
    this: XMLHttpRequest,
    method: string,
    url: string | URL,
    ...rest: unknown[]
  ) {
    requests.set(this, { method, address: new URL(url, document.baseURI), monitoringHeaders: new Map() });
    Reflect.apply(open, this, [method, url, ...rest]);
  };
  XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
    const monitoringHeaders = requests.get(this)?.monitoringHeaders;
    if (monitoringHeaders && isMonitoringHeader(name)) monitoringHeaders.set(name.toLowerCase(), value);
    else setRequestHeader.call(this, name, value);
  };
  XMLHttpRequest.prototype.send = function (body) {
    const startedAt = performance.now();
    this.addEventListener("loadend", () => {
      const request = requests.get(this);
      if (!request || isMonitoringRequest(request.address)) return;
      const resource = {
        ...request,
        statusCode: this.status,
        milliseconds: performance.now() - startedAt,
        request: this,
      };
      onResource(toRecordedResource(resource, "xhr"));
    });
    send.call(this, body);
  };
}

function recordFetch(onResource: (resource: RecordedResource) => void): void {
  const { fetch } = window;
  window.fetch = async (input, init) => {
    const request = input instanceof Request ? input : undefined;
    const address = new URL(request?.url ?? String(input), document.baseURI);
    if (isMonitoringRequest(address)) return fetch(input, init);

    const headers = new Headers(init?.headers ?? request?.headers);
    const monitoringHeaders: MonitoringHeaders = new Map([...headers].filter(([name]) => isMonitoringHeader(name)));
    for (const name of monitoringHeaders.keys()) headers.delete(name);

    const method = init?.method ?? request?.method ?? "GET";
    const startedAt = performance.now();
    const finish = (statusCode: number) =>
      onResource(
        toRecordedResource(
          { method, address, monitoringHeaders, statusCode, milliseconds: performance.now() - startedAt },
          "fetch",
        ),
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

const isMonitoringHeader = (header: string) =>
  [OPERATION_TYPE, OPERATION_NAME, VARIABLES].includes(header.toLowerCase());

/** Recording the reports themselves would cause an endless loop. */
const isMonitoringRequest = (address: URL) => address.href.startsWith(OUTSIDE_URL);

interface FinishedRequest {
  method: string;
  address: URL;
  monitoringHeaders: MonitoringHeaders;
  statusCode: number;
  milliseconds: number;
  request?: XMLHttpRequest;
}

function toRecordedResource(finished: FinishedRequest, kind: string): RecordedResource {
  const { method, address, monitoringHeaders, statusCode, milliseconds, request } = finished;
  return {
    method,
    address: address.origin + address.pathname,
    statusCode,
    milliseconds: Math.round(milliseconds),
    operationType: monitoringHeaders.get(OPERATION_TYPE),
    operationName: monitoringHeaders.get(OPERATION_NAME),
    event: { statusCode, kind, request, graphqlVariables: readableJson(monitoringHeaders.get(VARIABLES)), context: {} },
  };
}

/** Removes the escapes that `variablesHeader` has added. */
function readableJson(text: string | undefined): string | undefined {
  return text && JSON.stringify(JSON.parse(text));
}
