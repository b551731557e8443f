import { ScrollView, StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumScreenNames } from "@/config/screenNames";
import { onSelectBrand } from "@/features/community/filter/brand/useMomentFilterBrand";
import { BlockHeader } from "@/features/items/recommended/BlockHeader";
import { useGetMomentList } from "@/features/product/posts/useGetMomentList";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const MIN_POSTS = 3;

/** Community posts that are related to the item. */
export function CardMomentList({ product }: { product?: ItemDto }) {
  const { momentList } = useGetMomentList(product?.id);
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  if (!product || momentList.length < MIN_POSTS) return null;

  const { designer } = product;

  function openFeed() {
    if (!designer) return;
    onSelectBrand(designer.id);
    navigate(EnumScreenNames.StackForMoment, {});
    logEvent({ event_id: EnumBrazeEventIds.TapMoreMoments });
  }

  function openPost(postId: string) {
    logEvent({
      event_id: EnumBrazeEventIds.TapMomentPostThumbnail,
      screen: EnumAmplitudeReferral.ProductDetailPage,
    });
    navigate(EnumScreenNames.ScreenMomentDetail, { postId, goToComment: false });
  }

  return (
    <View style={styles.card}>
      <BlockHeader
        title={designer?.name ? `${designer.name}의 스타일` : "이 상품의 스타일"}
        moreLabel="스타일 더보기"
        onMore={openFeed}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={styles.list}
      >
        {momentList.map(({ id, images, uploader }) => (
          <PressArea key={id} label={`${uploader?.nickname ?? ""} 스타일 사진`.trim()} onPress={() => openPost(id)}>
            <ServerImage source={images[0]?.urlW1XH1} contentFit="cover" style={styles.photograph} />
            <View pointerEvents="none" style={styles.veil} />
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingBottom: 32 },
  list: { paddingHorizontal: 20, gap: 10 },
  photograph: { width: 150, height: 200, borderRadius: 2 },
  veil: { ...StyleSheet.absoluteFill, borderRadius: 2, backgroundColor: "rgba(0, 0, 0, 0.04)" },
});
