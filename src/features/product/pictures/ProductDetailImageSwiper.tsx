import { memo, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { Platform, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { ImageDto } from "@/api/protocol/records/image";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { EnumScreenNames } from "@/config/screenNames";
import { PinchToZoom } from "@/features/photos/PinchToZoom";
import { viewedPhotoVar } from "@/features/photos/viewer/viewedPhoto";
import { fullScreenUrl, galleryFrom, slideUrl } from "@/features/product/pictures/galleryFrom";
import { PartnerBanner } from "@/features/product/pictures/PartnerBanner";
import { PictureStrip } from "@/features/product/pictures/PictureStrip";
import { SlideLabel } from "@/features/product/pictures/SlideLabel";
import { itemTitle } from "@/features/product/title/itemTitle";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { watchVar } from "@/state/watchVar";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { identityKey } from "@/ui/overlay/layer/identityKey";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const WIDE = 580;
const noImages: ImageDto[] = [];

interface ProductDetailImageSwiperProps {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
}

/** The item's pictures in a full-width carousel. */
export const ProductDetailImageSwiper = memo(function ProductDetailImageSwiper(props: ProductDetailImageSwiperProps) {
  const { item, seller, itemLabel, unpurchasableReason, imageLabelHtml } = props.sellingGetItemDetail;
  const images = item?.images ?? noImages;
  const slides = useMemo(() => images.map(slideUrl), [images]);
  const { width } = useWindowDimensions();
  const height = Platform.OS === "android" && width > WIDE ? width * 0.9 : width;

  const [page, setPage] = useState(0);
  const start = useViewedPage(images, setPage);
  const logSwipe = useFirstSwipe();
  const openGallery = useOpenGallery(images, seller?.nickname);

  return (
    <View style={[styles.area, { width, height }]}>
      {slides.length > 0 && (
        <SwipedPages
          key={`${slides.length} ${identityKey(start)}`}
          width={width}
          height={height}
          initialPage={Math.min(start.page, slides.length - 1)}
          onPage={setPage}
          onSnap={logSwipe}
        >
          {slides.map((uri, index) => (
            <PinchToZoom key={uri}>
              <PressArea
                label={`${itemTitle(item)} 상품 사진 ${index + 1}`.trim()}
                style={styles.slide}
                onPress={() => openGallery(index)}
              >
                {uri ? <ServerImage source={uri} contentFit="cover" style={styles.slide} /> : null}
                <View pointerEvents="none" style={styles.tint} />
                <SlideLabel itemLabel={itemLabel?.value} unpurchasableReason={unpurchasableReason?.value} />
              </PressArea>
            </PinchToZoom>
          ))}
        </SwipedPages>
      )}
      <View pointerEvents="none" style={styles.mark}>
        <ImgBrandLogoBlack width={50} color="rgba(34, 34, 34, 0.3)" />
      </View>
      {slides.length > 1 && (
        <Text style={styles.counter}>
          {page + 1} / {slides.length}
        </Text>
      )}
      <PictureStrip isSeeAndBuy={item?.isSeeAndBuy} labelText={imageLabelHtml?.value} />
      <PartnerBanner sellerId={item?.sellerId} />
    </View>
  );
});

/** The initial page. After the full-screen viewer was open, it is the picture that was last shown there. */
function useViewedPage(images: readonly ImageDto[], onPage: (page: number) => void) {
  const [start, setStart] = useState({ page: 0 });
  const showViewedPhoto = useStableCallback(() => {
    const { uri } = viewedPhotoVar();
    const page = images.findIndex((image) => fullScreenUrl(image) === uri);
    if (page < 0) return;
    setStart({ page });
    onPage(page);
  });
  useEffect(() => watchVar(viewedPhotoVar, showViewedPhoto), [showViewedPhoto]);
  return start;
}

/** Logs only the first swipe. */
function useFirstSwipe() {
  const logEvent = useLogEvent();
  const hasSwiped = useRef(false);
  return useCallback(() => {
    if (!hasSwiped.current) logEvent({ event_id: EnumBrazeEventIds.SwipeItemImage });
    hasSwiped.current = true;
  }, [logEvent]);
}

function useOpenGallery(images: readonly ImageDto[], nickname = "") {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  return (tapped: number) => {
    logEvent({ event_id: EnumBrazeEventIds.TapItemImage });
    const gallery = galleryFrom(images, tapped);
    if (gallery.uris.length > 0) navigate(EnumScreenNames.ScreenImageGalleryModal, { ...gallery, nickname });
  };
}

const styles = StyleSheet.create({
  area: { overflow: "hidden", backgroundColor: colors.gray.gray200 },
  slide: { flex: 1 },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.03)" },
  mark: { position: "absolute", top: 18, left: 20 },
  counter: {
    ...fonts.bodyText.medium12,
    position: "absolute",
    top: 16,
    right: 16,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: "hidden",
    color: colors.white,
    backgroundColor: "rgba(34, 34, 34, 0.5)",
  },
});
