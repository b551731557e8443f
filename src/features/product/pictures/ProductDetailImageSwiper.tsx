import { Image } from "expo-image";
import { memo, useCallback, useMemo, useRef, useState } from "react";
import { Platform, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { ImageDto } from "@/api/protocol/records/image";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { EnumScreenNames } from "@/config/screenNames";
import { PinchToZoom } from "@/features/photos/PinchToZoom";
import { galleryFrom, slideAddress } from "@/features/product/pictures/galleryFrom";
import { PartnerBanner } from "@/features/product/pictures/PartnerBanner";
import { PictureStrip } from "@/features/product/pictures/PictureStrip";
import { SlideLabel } from "@/features/product/pictures/SlideLabel";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { PressArea } from "@/ui/press/PressArea";

const WIDE = 580;
const noImages: ImageDto[] = [];

interface ProductDetailImageSwiperProps {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
}

/** The item's photographs, as wide as the window. */
export const ProductDetailImageSwiper = memo(function ProductDetailImageSwiper(props: ProductDetailImageSwiperProps) {
  const { item, seller, itemLabel, unpurchasableReason, imageLabelHtml } = props.sellingGetItemDetail;
  const images = item?.images ?? noImages;
  const slides = useMemo(() => images.map(slideAddress), [images]);
  const { width } = useWindowDimensions();
  const height = Platform.OS === "android" && width > WIDE ? width * 0.9 : width;

  const [page, setPage] = useState(0);
  const logSwipe = useFirstSwipe();
  const openGallery = useOpenGallery(images, seller?.nickname);

  return (
    <View style={[styles.area, { width, height }]}>
      {slides.length > 0 && (
        <SwipedPages key={slides.length} width={width} height={height} onPage={setPage} onSnap={logSwipe}>
          {slides.map((address, index) => (
            <PinchToZoom key={address}>
              <PressArea label={`상품 사진 ${index + 1}`} style={styles.slide} onPress={() => openGallery(index)}>
                {address ? <Image source={address} contentFit="cover" style={styles.slide} /> : null}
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

/** Only the first swipe of a visit is an event. */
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
