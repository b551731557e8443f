import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { EnumItemStatusBannerType, ItemStatusBanner } from "@/features/items/marks/ItemStatusBanner";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { VeskInspectionCompletedBadge } from "@/features/items/marks/VeskInspectionCompletedBadge";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { colors } from "@/tokens/colors";
import { toThumbnail } from "@/ui/format/image";
import { ServerImage } from "@/ui/picture/ServerImage";

const RATIO = 1.2;
const PICTURE_SIZE = 132;

const sold = { type: EnumItemStatusBannerType.IsSold, text: "거래완료" } as const;
const banners = {
  PAID: sold,
  SOLD: sold,
  SOLD_EXTERNAL: sold,
  FAKE: { type: EnumItemStatusBannerType.IsFake, text: "검수 불합격", icon: "reject" },
  CANCELED: { type: EnumItemStatusBannerType.IsPenalty, text: "거래취소", icon: "reject" },
  CONCLUDED: undefined,
  DRAFT: undefined,
  HIDE: undefined,
  PUBLISHED: undefined,
  REJECTED: undefined,
  UNDER_REVIEW: undefined,
} as const satisfies Record<ItemEntity["status"], object | undefined>;

/** The picture of an item from GraphQL, with its badges. */
export function EntityPicture({ item, width }: { item: ItemEntity; width: number }) {
  const url = item.thumbnailImage?.urlW1XH1;
  const [failedUrl, setFailedUrl] = useState<string>();
  const banner = banners[item.status];

  return (
    <View style={[styles.box, { width, height: width * RATIO }]}>
      <VeskInspectionCompletedBadge isInspected={item.isConsignment} />
      {url ? (
        <>
          <PartnerTag sellerId={item.seller?.id} />
          <ServerImage
            // Falls back to the original picture when the resized one fails to load.
            source={url === failedUrl ? url : toThumbnail(url, { w: 600, h: 600, q: 100, f: "webp" })}
            recyclingKey={item.id}
            contentFit="contain"
            style={styles.photograph}
            onError={() => setFailedUrl(url)}
          />
        </>
      ) : (
        <ImgPlaceholderSymbolC />
      )}
      {banner && <ItemStatusBanner {...banner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", overflow: "hidden", backgroundColor: colors.gray.gray100 },
  photograph: { width: PICTURE_SIZE, height: PICTURE_SIZE },
});
