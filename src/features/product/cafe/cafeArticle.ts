import { loadWire } from "@/api/gateway/wire";
import { isRecord } from "@/api/isRecord";
import { onUpsertSellingExternalItemDetail } from "@/features/product/productRequests";

/** What the app reads of an article's data; the rest travels to the server as it came. */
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

/** Fails when there is no article to be read. */
export async function readCafeArticle(crawlUrl: string): Promise<CafeAnswer> {
  const answer: unknown = await (await fetch(crawlUrl)).json();
  if (!isCafeAnswer(answer) || answer.result.errorCode != null) throw new Error("The article cannot be read");
  return answer;
}

/** Hands the server a copy of what the phone has read. It takes the article's own markup in Base64. */
export async function keepCopy(externalItemId: string, crawledUrl: string, { result, ...answer }: CafeAnswer) {
  const contentHtml = result.article?.contentHtml;
  if (contentHtml === undefined) return;
  const { base64Encode } = loadWire();
  const article = { ...result.article, contentHtml: base64Encode(new TextEncoder().encode(contentHtml)) };
  const crawledOriginContents = JSON.stringify({ ...answer, result: { ...result, article } });
  await onUpsertSellingExternalItemDetail({ externalItemId, crawledOriginContents, crawledUrl });
}
