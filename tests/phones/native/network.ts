import { type Device, OPERATOR_ORIGIN } from "./device";
import { SharedObject } from "./expoClasses";
import { PHOTO_BYTES } from "./photos";

type HeaderList = [string, string][] | Record<string, string>;

interface Question {
  method: string;
  headers?: HeaderList;
  body?: BodyInit;
}

interface Answer {
  url: string;
  status: number;
  headers: [string, string][];
  bytes: Buffer;
}

/** The app asks who is signed in before it knows that nobody is. */
const NOT_SIGNED_IN = /AUTHORIZATION_REQUIRED|No auth token/;

/** The part of an answer by which GraphQL and the gateway refuse, though their status says that all is well. */
function refusalIn({ bytes }: Answer): string | undefined {
  return /"errors":\[\{.{0,300}/.exec(bytes.toString())?.[0];
}

async function fetchAnswer(device: Device, url: string, question: Question): Promise<Answer> {
  if (url.startsWith("file:")) return { url, status: 200, headers: [], bytes: PHOTO_BYTES };
  if (!url.startsWith(OPERATOR_ORIGIN)) throw new Error("Only the operator can be reached.");

  const address = url.replace(OPERATOR_ORIGIN, device.operator.address);
  const response = await fetch(address, { ...question, redirect: "manual" });
  const bytes = Buffer.from(await response.arrayBuffer());
  const next = response.headers.get("location");
  if (next) return fetchAnswer(device, new URL(next, url).href, { method: "GET" });
  return { url, status: response.status, headers: [...response.headers], bytes };
}

function falseAnswer(device: Device, url: string, { body }: Question): Answer | undefined {
  const [, json] = [...device.falseAnswers].find(([text]) => String(body).includes(text)) ?? [];
  const headers: Answer["headers"] = [["content-type", "application/json"]];
  return json && { url, status: 200, headers, bytes: Buffer.from(JSON.stringify(json)) };
}

/** Asks the operator. A request that fails or is refused is a fault. */
export async function ask(device: Device, url: string, question: Question): Promise<Answer> {
  const refused = (reason: unknown) => device.faults.push(`Refused: ${question.method} ${url}: ${reason}`);
  const token = new Headers(question.headers).get("authorization");
  if (token) device.tokens.add(token.replace(/^Bearer /, ""));
  const instead = falseAnswer(device, url, question);
  if (instead) return device.clock.hold(Promise.resolve(instead));
  try {
    const answer = await device.clock.hold(fetchAnswer(device, url, question));
    const refusal = answer.status >= 400 ? `${answer.status} ${answer.bytes.subarray(0, 300)}` : refusalIn(answer);
    if (refusal && (device.launch.stored || !NOT_SIGNED_IN.test(refusal))) refused(refusal);
    return answer;
  } catch (error) {
    refused(error);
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

function formOf(parts: FormPart[]) {
  const form = new FormData();
  for (const { fieldName, string, name, type } of parts) {
    form.append(fieldName, string ?? new File([PHOTO_BYTES], name ?? "", { type }));
  }
  return form;
}

function questionOf(method: string, given: HeaderList, { string, base64, uri, formData }: Payload = {}): Question {
  const headers = new Headers(given);
  // The native side writes it anew, with the boundary between the parts.
  if (formData) headers.delete("content-type");
  const body =
    string ?? (formData && formOf(formData)) ?? (base64 && Buffer.from(base64, "base64")) ?? (uri && PHOTO_BYTES);
  return { method, headers: [...headers], body };
}

/** What XMLHttpRequest stands on. Android is told a request's number, iOS tells it. */
export function networkingModule(device: Device) {
  async function send(method: string, url: string, id: number, headers: HeaderList, payload: Payload, type: string) {
    const answer = await ask(device, url, questionOf(method, headers, payload)).catch(() => undefined);
    if (!answer) return device.emit("didCompleteNetworkResponse", [id, "Network request failed"]);
    device.emit("didReceiveNetworkResponse", [id, answer.status, Object.fromEntries(answer.headers), url]);
    device.emit("didReceiveNetworkData", [id, answer.bytes.toString(type === "base64" ? "base64" : "utf8")]);
    device.emit("didCompleteNetworkResponse", [id, null]);
  }

  let lastId = 0;
  function sendNumbered(
    request: { method: string; url: string; headers: HeaderList; data: Payload; responseType: string },
    tell: (id: number) => void,
  ) {
    tell(++lastId);
    return send(request.method, request.url, lastId, request.headers, request.data, request.responseType);
  }

  return { sendRequest: device.isAndroid ? send : sendNumbered };
}

/** What `fetch` stands on. */
export function fetchModule(device: Device) {
  // The script's own response class inherits these getters.
  class NativeResponse extends SharedObject {
    answer: Answer = { url: "", status: 0, headers: [], bytes: Buffer.alloc(0) };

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
      return device.inside(this.answer.headers);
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

    async start(url: string, { method, headers }: Question, body?: Uint8Array | null) {
      this.response.answer = await ask(device, url, { method, headers, body: body ? Buffer.from(body) : undefined });
    }
    cancel() {}
  }

  return { NativeResponse, NativeRequest };
}
