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

/** Whoever sends a form names its kind; the transport adds the boundary. */
export const MULTIPART = { "Content-Type": "multipart/form-data" };

/** All that is kept of an answer. The request, whose headers may hold the token, is not. */
export interface UploadReply {
  status: number;
  body: unknown;
}

function makeAbortSignal(): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), abortTimeout);
  return controller.signal;
}

/** A multipart form with the fields in the order given. Send it with axios, under the header `MULTIPART`. */
export async function buildForm(fields: Record<string, string | UploadFile | undefined>): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === "string") form.append(name, value);
    else if (value) await appendFile(form, name, value);
  }
  return form;
}

/** An answer of any status is final. Only a request that got none is repeated, and all within one time limit. */
async function send(request: AxiosRequestConfig, { retries, retryDelay }: RetryConfig): Promise<UploadReply> {
  const signal = makeAbortSignal();
  for (let left = retries; ; left--) {
    try {
      const { status, data } = await axios.request({ ...request, signal, validateStatus: null });
      return { status, body: data };
    } catch {
      if (signal.aborted) throw new Error("The upload took too long");
      if (left === 0) throw new Error("The upload could not reach the server");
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

/** Puts a file at an address that was signed for it. */
export async function putFile(url: string, { uri, type }: UploadFile): Promise<UploadReply> {
  return send({ method: "PUT", url, data: await readFileBytes(uri), headers: { "Content-Type": type } }, retryConfig);
}

export const uploadError = (reply: UploadReply) => new Error(`ImagePicker upload error: ${JSON.stringify(reply)}`);
