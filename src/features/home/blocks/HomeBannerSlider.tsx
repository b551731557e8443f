import { useIsFocused } from "@react-navigation/native";
import { memo, useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { handleUpdateEnterSpot } from "@/analytics/homeEnterSpot";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { DiscoveryGetDeckResult_Deck_Block_Banner } from "@/api/protocol/discovery";
import type { DoubleValue } from "@/api/protocol/records/values";
import { useBlockLink } from "@/features/home/blocks/useBlockLink";
import { HomeBannerLoading } from "@/features/home/loading/HomeBannerLoading";
import { colors } from "@/tokens/colors";
import { PagedScroll } from "@/ui/carousel/PagedScroll";
import { twoDigits } from "@/ui/format/number";
import { ImageWithBackground } from "@/ui/picture/ImageWithBackground";
import { PressArea } from "@/ui/press/PressArea";

export type Banner = DiscoveryGetDeckResult_Deck_Block_Banner;

const AUTOPLAY_MS = 4000;
const DEFAULT_RATIO = 0.7;

interface HomeBannerSliderProps {
  banners?: readonly Banner[];
  refreshing?: boolean;
  blockId?: string;
  deckName?: string;
  amplitudeReferral: EnumAmplitudeReferral;
  bannerHeightWidthRatio?: DoubleValue;
}

/** Full-width banners with autoplay. */
export const HomeBannerSlider = memo(function HomeBannerSlider(props: HomeBannerSliderProps) {
  const { banners = [], refreshing = false, bannerHeightWidthRatio } = props;
  const { width } = useWindowDimensions();
  const size = { width, height: width * (bannerHeightWidthRatio?.value || DEFAULT_RATIO) };
  const [page, setPage] = useState(1);
  const isFocused = useIsFocused();
  const press = usePressBanner(props);

  if (refreshing || banners.length === 0) return <HomeBannerLoading bannerWidth={width} bannerHeight={size.height} />;
  return (
    <View style={[styles.frame, size]}>
      <PagedScroll
        width={width}
        style={size}
        loops
        autoplayMs={isFocused ? AUTOPLAY_MS : undefined}
        onScrollEnd={(index) => setPage(index + 1)}
      >
        {banners.map((banner, index) => (
          <PressArea
            key={banner.id}
            role="link"
            label={bannerLabel(banner)}
            style={size}
            onPress={() => press(banner, index)}
          >
            {banner.image && (
              <ImageWithBackground
                source={banner.image.origin?.source}
                contentFit="contain"
                contentPosition="bottom"
                priority="normal"
                style={size}
              />
            )}
          </PressArea>
        ))}
      </PagedScroll>
      <View style={styles.counter}>
        <Text style={styles.current}>{twoDigits(page)}</Text>
        <View style={styles.divider} />
        <Text style={styles.total}>{twoDigits(banners.length)}</Text>
      </View>
    </View>
  );
});

/** The banner's label for screen readers, because its text is part of the image. */
export function bannerLabel({ titles, subtitles }: Banner): string {
  return [...titles, ...subtitles].join(" ");
}

function usePressBanner({ amplitudeReferral, blockId, deckName }: HomeBannerSliderProps) {
  const openLink = useBlockLink();
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();

  return ({ id, link, nameTag, adminDeckName }: Banner, index: number) =>
    openLink({
      link,
      log: () => {
        logAppsFlyerEvent(EnumAppsFlyerEventIds.TapMainBanner, { tab: deckName, index, banner_id: id, name: nameTag });
        if (!nameTag) return;
        logEvent({
          event_id: EnumBrazeEventIds.TapMainBanner,
          banner: nameTag,
          screen: amplitudeReferral,
          app_tab: adminDeckName?.value,
          blockId,
        });
        handleUpdateEnterSpot("BANNER", nameTag);
      },
    });
}

const number = { fontSize: 13, lineHeight: 18, color: colors.white } as const;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  counter: {
    position: "absolute",
    right: 20,
    bottom: 20,
    flexDirection: "row",
    alignItems: "center",
    pointerEvents: "none",
  },
  current: { ...number, fontFamily: "Pretendard-Medium" },
  total: { ...number, fontFamily: "Pretendard-Regular", opacity: 0.6 },
  divider: { width: 1, height: 20, marginHorizontal: 8, backgroundColor: colors.white, opacity: 0.2 },
});
