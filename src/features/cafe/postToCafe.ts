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
const RETRY_MS = 1000;

/** Only a post that cannot have left the phone is tried again: after any other failure the article may be there. */
async function awaitConnection(): Promise<boolean> {
  for (let retries = 0; (await readConnection()) === "disconnected"; retries++) {
    if (retries === RETRIES) return false;
    await pause(RETRY_MS);
  }
  return true;
}

/** Sends a form to the cafe's open interface. Gives its answer, or nothing when it did not say yes. */
export async function sendToCafe(path: string, fields: Record<string, string>, accessToken: string) {
  if (!(await awaitConnection())) return undefined;
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, encodeURI(value));

  const answer = await axios
    .post<CafeAnswer>(`${cafeApi}/v1/cafe/${path}`, form, { headers: { Authorization: `Bearer ${accessToken}` } })
    .catch(() => undefined);
  const message = answer?.data?.message;
  // A refusal bears its status as a number.
  return message?.status === "200" ? message : undefined;
}

/** Posts an article. Gives its address, or nothing when the cafe did not say that it took it. */
export async function postToCafe(post: { title: string; contents: string }, board: CafeBoard, accessToken: string) {
  const { clubId, menuId } = appConfig.IS_DEVELOPMENT ? trialBoard : board;
  const fields = { subject: post.title, content: post.contents.replaceAll('"', "'") };
  const answer = await sendToCafe(`${clubId}/menu/${menuId}/articles`, fields, accessToken);
  return answer && (answer.result?.articleUrl ?? "");
}
