import axios from "axios";
import { appConfig } from "@/config/appConfig";
import { cafeApi, trialBoard } from "@/features/cafe/cafeSettings";
import { readConnection } from "@/platform/network";
import { pause } from "@/ui/timing/pause";

export interface CafeBoard {
  clubId: string;
  menuId: string;
}

interface CafeAnswer {
  message?: { status?: unknown; result?: { articleUrl?: string } };
}

const RETRIES = 5;
const RETRY_DELAY_MS = 1000;

/**
 * Resolves to true when the phone is online, and to false if it stays offline. The post itself is never retried, because
 * the article may exist although the request failed.
 */
async function waitForConnection(): Promise<boolean> {
  for (let retries = 0; (await readConnection()) === "disconnected"; retries++) {
    if (retries === RETRIES) return false;
    await pause(RETRY_DELAY_MS);
  }
  return true;
}

/** Sends a form to the cafe's API. Resolves to undefined if the request fails or is refused. */
export async function sendToCafe(path: string, fields: Record<string, string>, accessToken: string) {
  if (!(await waitForConnection())) return undefined;
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, encodeURI(value));

  const answer = await axios
    .post<CafeAnswer>(`${cafeApi}/v1/cafe/${path}`, form, { headers: { Authorization: `Bearer ${accessToken}` } })
    .catch(() => undefined);
  const message = answer?.data?.message;
  // The status is a string on success and a number on refusal.
  return message?.status === "200" ? message : undefined;
}

/** Posts an article and resolves to its URL. Resolves to undefined if the cafe did not confirm it. */
export async function postToCafe(post: { title: string; contents: string }, board: CafeBoard, accessToken: string) {
  const { clubId, menuId } = appConfig.IS_DEVELOPMENT ? trialBoard : board;
  const fields = { subject: post.title, content: post.contents.replaceAll('"', "'") };
  const answer = await sendToCafe(`${clubId}/menu/${menuId}/articles`, fields, accessToken);
  return answer && (answer.result?.articleUrl ?? "");
}
