import axios, { type AxiosRequestConfig } from "axios";
import { appendFile, readFileBytes } from "@/platform/photos";
import type { UploadFile } from "@/platform/photos/types";
import { pause } from "@/ui/timing/pause";

interface RetryConfig {
  retries: number;
  retryDelay: number;
}

const retryConfig: RetryConfig = { retries: 5, retryDelay: 1000 };
export const momentRetryConfig: RetryConfig = { retries: 5, retryDelay: 2000 };
export const abortTimeout = 210_000;

/** The header for every form upload. The HTTP client adds the boundary. */
export const MULTIPART = { "Content-Type": "multipart/form-data" };

/** The parts of a response that are kept. Excludes the request, because its headers may contain the token. */
export interface UploadReply {
  status: number;
  body: unknown;
}

function makeAbortSignal(): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), abortTimeout);
  return controller.signal;
}

/** Creates a multipart form and keeps the order of the fields. Send it with axios and the header `MULTIPART`. */
export async function buildForm(fields: Record<string, string | UploadFile | undefined>): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === "string") form.append(name, value);
    else if (value) await appendFile(form, name, value);
  }
  return form;
}

/** Retries only if no response arrives. A response with any status is final. All attempts share one timeout. */
async function send(request: AxiosRequestConfig, { retries, retryDelay }: RetryConfig): Promise<UploadReply> {
  const signal = makeAbortSignal();
  for (let retriesLeft = retries; ; retriesLeft--) {
    try {
      const { status, data } = await axios.request({ ...request, signal, validateStatus: null });
      return { status, body: data };
    } catch {
      if (signal.aborted) throw new Error("The upload took too long");
      if (retriesLeft === 0) throw new Error("The upload could not reach the server");
      await pause(retryDelay);
    }
  }
}

interface FormRequest {
  url: string;
  form: FormData;
  headers?: Record<string, string>;
}

export function postForm({ url, form, headers }: FormRequest, retry = retryConfig): Promise<UploadReply> {
  return send({ method: "POST", url, data: form, headers: { ...MULTIPART, ...headers } }, retry);
}

/** Uploads a file to a signed URL. */
export async function putFile(url: string, { uri, type }: UploadFile): Promise<UploadReply> {
  return send({ method: "PUT", url, data: await readFileBytes(uri), headers: { "Content-Type": type } }, retryConfig);
}

export const uploadError = (reply: UploadReply) => new Error(`ImagePicker upload error: ${JSON.stringify(reply)}`);
