import axios from "axios";
import { appConfig } from "@/config/appConfig";
import { cafeApi, trialBoard } from "@/features/cafe/cafeSettings";
import { readConnection } from "@/platform/network";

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
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  }
  return true;
}

/** Posts an article. Gives its address, or nothing when the cafe did not say that it took it. */
export async function postToCafe(post: { title: string; contents: string }, board: CafeBoard, accessToken: string) {
  if (!(await awaitConnection())) return undefined;

  const { clubId, menuId } = appConfig.IS_DEVELOPMENT ? trialBoard : board;
  const form = new FormData();
  form.append("subject", encodeURI(post.title));
  form.append("content", encodeURI(post.contents.replaceAll('"', "'")));

  const answer = await axios
    .post<CafeAnswer>(`${cafeApi}/v1/cafe/${clubId}/menu/${menuId}/articles`, form, {
      headers: { Authorization: `Bearer ${accessToken}` },
    })
    .catch(() => undefined);
  const message = answer?.data?.message;
  // A refusal bears its status as a number.
  return message?.status === "200" ? (message.result?.articleUrl ?? "") : undefined;
}
