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

/** The lists under an item, asked for one after another. One that fails stays empty and holds up no other. */
export function useRecommendations(itemId: string) {
  const [recommendations, setRecommendations] = useState<Record<Section, Recommendation>>(notLoaded);

  useEffect(() => {
    let isOpen = true;
    async function load() {
      for (const section of inPageOrder) {
        const { type } = notLoaded[section];
        const recommendItems = await recommend(itemId, type).catch(() => undefined);
        if (!isOpen) return;
        setRecommendations((all) => ({ ...all, [section]: { type, loading: false, recommendItems } }));
      }
    }
    void load();
    return () => {
      isOpen = false;
    };
  }, [itemId]);

  return recommendations;
}

async function recommend(itemId: string, type: RecommendType) {
  const { data } = await onGetSellingListRecommendItems({ itemId, type });
  return data.results[0]?.sellingListRecommendItems?.recommendationList[0];
}
