import axios from "axios";
import axiosRetry from "axios-retry";
import { appConfig } from "@/config/appConfig";
import { cafeApi, trialBoard } from "@/features/cafe/cafeSettings";

export interface CafeBoard {
  clubId: string;
  menuId: string;
}

const client = axios.create({ baseURL: cafeApi });
axiosRetry(client, { retries: 5, retryCondition: () => true, retryDelay: () => 1000 });

interface CafeAnswer {
  message?: { status?: unknown; result?: { articleUrl?: string } };
}

/** Posts an article. Gives its address, or nothing when the cafe did not take it. */
export async function postToCafe(post: { title: string; contents: string }, board: CafeBoard, accessToken: string) {
  const { clubId, menuId } = appConfig.IS_DEVELOPMENT ? trialBoard : board;
  const form = new FormData();
  form.append("subject", encodeURI(post.title));
  form.append("content", encodeURI(post.contents.replaceAll('"', "'")));

  const { data } = await client.post<CafeAnswer>(`/v1/cafe/${clubId}/menu/${menuId}/articles`, form, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  // A refusal bears its status as a number.
  return data?.message?.status === "200" ? (data.message.result?.articleUrl ?? "") : undefined;
}
