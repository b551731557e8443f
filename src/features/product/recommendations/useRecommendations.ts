import { useEffect, useState } from "react";
import { RecommendType, type SellingListRecommendItemsResult_RecommendationList } from "@/api/protocol/selling";
import { onGetSellingListRecommendItems } from "@/features/product/productRequests";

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

/** The recommended lists on an item's page. They load one after another. A list that fails stays empty. */
export function useRecommendations(itemId: string) {
  const [recommendations, setRecommendations] = useState<Record<Section, Recommendation>>(notLoaded);

  useEffect(() => {
    let isActive = true;
    async function load() {
      for (const section of inPageOrder) {
        const { type } = notLoaded[section];
        const recommendItems = await fetchRecommendations(itemId, type).catch(() => undefined);
        if (!isActive) return;
        setRecommendations((all) => ({ ...all, [section]: { type, loading: false, recommendItems } }));
      }
    }
    void load();
    return () => {
      isActive = false;
    };
  }, [itemId]);

  return recommendations;
}

async function fetchRecommendations(itemId: string, type: RecommendType) {
  const { data } = await onGetSellingListRecommendItems({ itemId, type });
  return data.results[0]?.sellingListRecommendItems?.recommendationList[0];
}
