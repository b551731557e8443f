import { useIsFocused } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { PagedScroll } from "@/ui/carousel/PagedScroll";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const WIDTH = screenWidth - 32;
const DEFAULT_RATIO = 80 / 342;
const AUTOPLAY_MS = 5000;

/** The banners above the feed's posts. A single banner gets the height of its image. */
export const MomentBanner = withErrorBoundary(function MomentBanner() {
  const banners = useAtomValue(serverlessServiceControllerAtom).controlBanner?.moment ?? [];
  const [imageRatio, setImageRatio] = useState(DEFAULT_RATIO);
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();
  if (banners.length === 0) return null;

  const isSingle = banners.length === 1;
  const size = { width: WIDTH, height: WIDTH * (isSingle ? imageRatio : DEFAULT_RATIO) };

  function openLink({ deepLink, bannerType }: (typeof banners)[number]) {
    if (!deepLink) return;
    logEvent({ event_id: EnumBrazeEventIds.TapBanner, banner: bannerType, screen: EnumAmplitudeReferral.MomentHome });
    return routeDeepLink(deepLink);
  }

  const pages = banners.map((banner) => (
    <PressArea key={banner.imageUrl} role="link" label="배너" onPress={() => openLink(banner)}>
      <ServerImage
        source={banner.imageUrl}
        style={size}
        onLoad={({ source }) => isSingle && setImageRatio(source.height / source.width)}
      />
    </PressArea>
  ));

  return (
    <View style={[styles.frame, size]}>
      {isSingle ? pages : <MomentImageBannerSwiper>{pages}</MomentImageBannerSwiper>}
    </View>
  );
});

function MomentImageBannerSwiper({ children }: { children: ReactNode[] }) {
  const [page, setPage] = useState(0);
  const isFocused = useIsFocused();
  return (
    <>
      <PagedScroll loops width={WIDTH} autoplayMs={isFocused ? AUTOPLAY_MS : undefined} onPageChange={setPage}>
        {children}
      </PagedScroll>
      <View pointerEvents="none" style={styles.counter}>
        <Text style={styles.count}>{`${page + 1} / ${children.length}`}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 12, borderRadius: 2, overflow: "hidden", backgroundColor: colors.gray.gray200 },
  counter: {
    position: "absolute",
    right: 10,
    bottom: 10,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: "rgba(0, 0, 0, 0.3)",
  },
  count: { ...fonts.body.m11, color: colors.white },
});
