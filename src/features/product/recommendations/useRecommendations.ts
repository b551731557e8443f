import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { mayHaveTakenEffect } from "@/api/gateway/client";
import { RecommendType, type SellingListRecommendItemsResult_RecommendationList } from "@/api/protocol/selling";
import { loadUntilDone } from "@/api/recovery";
import { onGetSellingListRecommendItems } from "@/features/product/productRequests";
import { userVar } from "@/state/user/session";

export interface Recommendation {
  type: RecommendType;
  loading: boolean;
  recommendItems?: SellingListRecommendItemsResult_RecommendationList;
}

const notLoaded = {
  productRecommend: { type: RecommendType.PRODUCT_RECOMMEND, loading: true },
  categoryRecommend: { type: RecommendType.CATEGORY_RECOMMEND, loading: true },
  sellerRecommend: { type: RecommendType.SELLER_RECOMMEND, loading: true },
} satisfies Record<string, Recommendation>;

type Section = keyof typeof notLoaded;

const inPageOrder: Section[] = ["productRecommend", "categoryRecommend", "sellerRecommend"];

/**
 * The recommended lists on an item's page. They load one after another. A list that fails keeps its loading state until
 * it has loaded after an outage. After a sign-in, all load again with the user's likes.
 */
export function useRecommendations(itemId: string) {
  const [recommendations, setRecommendations] = useState<Record<Section, Recommendation>>(notLoaded);
  const userId = useReactiveVar(userVar)?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the likes in the lists belong to the user
  useEffect(() => {
    const missing = new Set(inPageOrder);
    let isActive = true;
    async function load() {
      for (const section of missing) {
        const { type } = notLoaded[section];
        const answer = await fetchRecommendations(itemId, type).catch(failedUnlessRefused);
        if (!isActive) return;
        if (answer === "failed") continue;
        missing.delete(section);
        setRecommendations((all) => ({ ...all, [section]: { type, loading: false, recommendItems: answer } }));
      }
      if (missing.size > 0) throw new Error("Some recommendations have not loaded");
    }
    const stop = loadUntilDone(load);
    return () => {
      isActive = false;
      stop();
    };
  }, [itemId, userId]);

  return recommendations;
}

async function fetchRecommendations(itemId: string, type: RecommendType) {
  return (await onGetSellingListRecommendItems({ itemId, type })).recommendationList[0];
}

/** The section of a refused list is hidden, because it would be refused again. */
const failedUnlessRefused = (error: unknown) => (mayHaveTakenEffect(error) ? "failed" : undefined);
