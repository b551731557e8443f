import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { UserDto } from "@/api/protocol/records/user";
import type { SellingListRecommendItemsResult_RecommendationList } from "@/api/protocol/selling";
import { BasicTypeItemlist } from "@/features/items/recommended/BasicTypeItemlist";
import { PaginationTypeItemList } from "@/features/items/recommended/PaginationTypeItemList";
import type { Recommendation } from "@/features/product/recommendations/useRecommendations";
import { ThreeColumnContainerLoading } from "@/ui/loading/ThreeColumnContainerLoading";

const amplitudeReferral = EnumAmplitudeReferral.ItemPage;

interface SectionProps {
  recommendation: Recommendation;
  /** The number of skeleton rows. */
  loadingRows: number;
  renderList: (list: SellingListRecommendItemsResult_RecommendationList) => ReactNode;
}

function Section({ recommendation: { loading, recommendItems }, loadingRows, renderList }: SectionProps) {
  if (loading) {
    return (
      <View style={styles.loading}>
        <ThreeColumnContainerLoading numberOfRows={loadingRows} />
      </View>
    );
  }
  return recommendItems?.items.length ? renderList(recommendItems) : null;
}

export const ProductRecommendListSection = memo(function ProductRecommendListSection(props: {
  productRecommend: Recommendation;
}) {
  return (
    <Section
      recommendation={props.productRecommend}
      loadingRows={4}
      renderList={({ items, title, isEnableButton }) => (
        <BasicTypeItemlist
          items={items}
          title={title}
          isEnableButton={isEnableButton}
          amplitudeReferral={amplitudeReferral}
        />
      )}
    />
  );
});

export const CategoryRecommendListSection = memo(function CategoryRecommendListSection(props: {
  categoryRecommend: Recommendation;
}) {
  return (
    <Section
      recommendation={props.categoryRecommend}
      loadingRows={2}
      renderList={({ items, title }) => (
        <PaginationTypeItemList divider items={items} title={title} amplitudeReferral={amplitudeReferral} />
      )}
    />
  );
});

export const SellerRecommendListSection = memo(function SellerRecommendListSection(props: {
  sellerRecommend: Recommendation;
  sellerInfo?: UserDto;
}) {
  return (
    <Section
      recommendation={props.sellerRecommend}
      loadingRows={2}
      renderList={({ items, title }) => (
        <PaginationTypeItemList
          divider
          items={items}
          title={title}
          sellerInfo={props.sellerInfo}
          amplitudeReferral={amplitudeReferral}
        />
      )}
    />
  );
});

/** Puts the skeletons where the cards will be, below the title. */
const styles = StyleSheet.create({ loading: { left: 20, paddingTop: 64, paddingBottom: 32 } });
