import { useIsFocused } from "@react-navigation/native";
import { Image } from "expo-image";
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
import { selfContained } from "@/ui/failure/selfContained";
import { PressArea } from "@/ui/press/PressArea";

const WIDTH = screenWidth - 32;
const USUAL_RATIO = 80 / 342;
const STAY_MS = 5000;

/** The operator's banners above the feed's posts. One alone is as high as its picture makes it. */
export const MomentBanner = selfContained(function MomentBanner() {
  const banners = useAtomValue(serverlessServiceControllerAtom).controlBanner?.moment ?? [];
  const [seenRatio, setSeenRatio] = useState(USUAL_RATIO);
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();
  if (banners.length === 0) return null;

  const isAlone = banners.length === 1;
  const size = { width: WIDTH, height: WIDTH * (isAlone ? seenRatio : USUAL_RATIO) };

  function follow({ deepLink, bannerType }: (typeof banners)[number]) {
    if (!deepLink) return;
    logEvent({ event_id: EnumBrazeEventIds.TapBanner, banner: bannerType, screen: EnumAmplitudeReferral.MomentHome });
    return routeDeepLink(deepLink);
  }

  const pages = banners.map((banner) => (
    <PressArea key={banner.imageUrl} role="link" label="배너" onPress={() => follow(banner)}>
      <Image
        source={banner.imageUrl}
        style={size}
        onLoad={({ source }) => isAlone && setSeenRatio(source.height / source.width)}
      />
    </PressArea>
  ));

  return (
    <View style={[styles.frame, size]}>
      {isAlone ? pages : <MomentImageBannerSwiper>{pages}</MomentImageBannerSwiper>}
    </View>
  );
});

function MomentImageBannerSwiper({ children }: { children: ReactNode[] }) {
  const [page, setPage] = useState(0);
  const isFocused = useIsFocused();
  return (
    <>
      <PagedScroll loops width={WIDTH} autoplayMs={isFocused ? STAY_MS : undefined} onNearest={setPage}>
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
