import { type Device, OPERATOR_ORIGIN } from "./device";
import { SharedObject } from "./expoClasses";
import { PHOTO_BYTES } from "./photos";

type HeaderList = [string, string][] | Record<string, string>;

interface RequestData {
  method: string;
  headers?: HeaderList;
  body?: BodyInit;
}

interface ResponseData {
  url: string;
  status: number;
  headers: [string, string][];
  bytes: Buffer;
}

/** Expected errors: the app requests the user's data even if nobody is signed in. */
const NOT_SIGNED_IN = /AUTHORIZATION_REQUIRED|No auth token/;

/** Returns the errors in an answer, because GraphQL and the gateway report them with the status 200. */
function findErrorText({ bytes }: ResponseData): string | undefined {
  return /"errors":\[\{.{0,300}/.exec(bytes.toString())?.[0];
}

async function fetchAnswer(device: Device, url: string, requestData: RequestData): Promise<ResponseData> {
  if (url.startsWith("file:")) return { url, status: 200, headers: [], bytes: PHOTO_BYTES };
  if (!url.startsWith(OPERATOR_ORIGIN)) throw new Error("Only the operator can be reached.");

  const address = url.replace(OPERATOR_ORIGIN, device.operator.address);
  const response = await fetch(address, { ...requestData, redirect: "manual" });
  const bytes = Buffer.from(await response.arrayBuffer());
  const next = response.headers.get("location");
  if (next) return fetchAnswer(device, new URL(next, url).href, { method: "GET" });
  return { url, status: response.status, headers: [...response.headers], bytes };
}

/** Returns the entry whose key is a text in the request. */
function findByText<Value>(entries: Map<string, Value>, { body }: RequestData): Value | undefined {
  return [...entries].find(([text]) => String(body).includes(text))?.[1];
}

function findFakeAnswer(device: Device, url: string, requestData: RequestData): ResponseData | undefined {
  const json = findByText(device.fakeAnswers, requestData);
  const headers: ResponseData["headers"] = [["content-type", "application/json"]];
  return json && { url, status: 200, headers, bytes: Buffer.from(JSON.stringify(json)) };
}

/** Sends a request to the operator. Records a fault if it fails or is refused. */
export async function fetchFromOperator(device: Device, url: string, requestData: RequestData): Promise<ResponseData> {
  const reportFailure = (reason: unknown) => device.faults.push(`Refused: ${requestData.method} ${url}: ${reason}`);
  const token = new Headers(requestData.headers).get("authorization");
  if (token) device.tokens.add(token.replace(/^Bearer /, ""));
  const barrier = findByText(device.barriers, requestData);
  if (barrier) await barrier;
  const fakeAnswer = findFakeAnswer(device, url, requestData);
  if (fakeAnswer) return device.clock.hold(Promise.resolve(fakeAnswer));
  try {
    const answer = await device.clock.hold(fetchAnswer(device, url, requestData));
    const errorText =
      answer.status >= 400 ? `${answer.status} ${answer.bytes.subarray(0, 300)}` : findErrorText(answer);
    if (errorText && (device.launch.stored || !NOT_SIGNED_IN.test(errorText))) reportFailure(errorText);
    return answer;
  } catch (error) {
    reportFailure(error);
    throw error;
  }
}

interface FormPart {
  fieldName: string;
  string?: string;
  name?: string;
  type?: string;
}

interface Payload {
  string?: string;
  base64?: string;
  uri?: string;
  formData?: FormPart[];
}

function createFormData(parts: FormPart[]) {
  const form = new FormData();
  for (const { fieldName, string, name, type } of parts) {
    form.append(fieldName, string ?? new File([PHOTO_BYTES], name ?? "", { type }));
  }
  return form;
}

function createRequestData(
  method: string,
  headerList: HeaderList,
  { string, base64, uri, formData }: Payload = {},
): RequestData {
  const headers = new Headers(headerList);
  // `fetch` sets this header itself, with the boundary between the parts.
  if (formData) headers.delete("content-type");
  const body =
    string ??
    (formData && createFormData(formData)) ??
    (base64 && Buffer.from(base64, "base64")) ??
    (uri && PHOTO_BYTES);
  return { method, headers: [...headers], body };
}

/** The native module of XMLHttpRequest. On Android the app chooses the request's id, on iOS the native side does. */
export function networkingModule(device: Device) {
  async function send(method: string, url: string, id: number, headers: HeaderList, payload: Payload, type: string) {
    const answer = await fetchFromOperator(device, url, createRequestData(method, headers, payload)).catch(
      () => undefined,
    );
    if (!answer) return device.emit("didCompleteNetworkResponse", [id, "Network request failed"]);
    device.emit("didReceiveNetworkResponse", [id, answer.status, Object.fromEntries(answer.headers), url]);
    device.emit("didReceiveNetworkData", [id, answer.bytes.toString(type === "base64" ? "base64" : "utf8")]);
    device.emit("didCompleteNetworkResponse", [id, null]);
  }

  let lastId = 0;
  function sendNumbered(
    request: { method: string; url: string; headers: HeaderList; data: Payload; responseType: string },
    onCreated: (id: number) => void,
  ) {
    onCreated(++lastId);
    return send(request.method, request.url, lastId, request.headers, request.data, request.responseType);
  }

  return { sendRequest: device.isAndroid ? send : sendNumbered };
}

/** The native module of `fetch`. */
export function fetchModule(device: Device) {
  // The app's response class inherits these getters.
  class NativeResponse extends SharedObject {
    answer: ResponseData = { url: "", status: 0, headers: [], bytes: Buffer.alloc(0) };

    get status() {
      return this.answer.status;
    }
    get statusText() {
      return "";
    }
    get url() {
      return this.answer.url;
    }
    get redirected() {
      return false;
    }
    get _rawHeaders() {
      return device.copyToApp(this.answer.headers);
    }
    async text() {
      return this.answer.bytes.toString();
    }
    async arrayBuffer() {
      return new device.app.Uint8Array(this.answer.bytes).buffer;
    }
    async startStreaming() {
      return new device.app.Uint8Array(this.answer.bytes);
    }
    cancelStreaming() {}
  }

  class NativeRequest {
    constructor(private readonly response: NativeResponse) {}

    async start(url: string, { method, headers }: RequestData, body?: Uint8Array | null) {
      this.response.answer = await fetchFromOperator(device, url, {
        method,
        headers,
        body: body ? Buffer.from(body) : undefined,
      });
    }
    cancel() {}
  }

  return { NativeResponse, NativeRequest };
}
