import { loadWire } from "@/api/gateway/wire";
import { isRecord } from "@/api/isRecord";
import { onUpsertSellingExternalItemDetail } from "@/features/product/productRequests";

/** The fields that the app reads. All others are sent to the server unchanged. */
interface CafeAnswer {
  result: {
    errorCode?: string | number | null;
    article?: { contentHtml?: string };
    saleInfo?: { isOnSale?: boolean };
  };
}

function isCafeAnswer(json: unknown): json is CafeAnswer {
  return isRecord(json) && isRecord(json.result);
}

/** Throws if the article cannot be read. */
export async function readCafeArticle(crawlUrl: string): Promise<CafeAnswer> {
  const answer: unknown = await (await fetch(crawlUrl)).json();
  if (!isCafeAnswer(answer) || answer.result.errorCode != null) throw new Error("The article cannot be read");
  return answer;
}

/** Sends a copy of the article to the server, which expects `contentHtml` in Base64. */
export async function uploadArticle(externalItemId: string, crawledUrl: string, { result, ...answer }: CafeAnswer) {
  const contentHtml = result.article?.contentHtml;
  if (contentHtml === undefined) return;
  const { base64Encode } = loadWire();
  const article = { ...result.article, contentHtml: base64Encode(new TextEncoder().encode(contentHtml)) };
  const crawledOriginContents = JSON.stringify({ ...answer, result: { ...result, article } });
  await onUpsertSellingExternalItemDetail({ externalItemId, crawledOriginContents, crawledUrl });
}
