import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { USER_LIST_MYPAGE_BANNER_202211 } from "@/api/graphql/documents/myPage";
import { useOnRefresh } from "@/features/myPage/shopping/useOnRefresh";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { Shimmer } from "@/ui/loading/Shimmer";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const DEFAULT_HEIGHT = 70;

export const Banner = withErrorBoundary(function Banner({ refreshing }: { refreshing: boolean }) {
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();
  const width = useWindowDimensions().width - 40;
  const [ratio, setRatio] = useState<number>();
  const { data, loading, refetch } = useQuery(USER_LIST_MYPAGE_BANNER_202211, { fetchPolicy: "cache-and-network" });
  useOnRefresh(refreshing, refetch);
  const banner = data?.userListMyPageBanners202211?.banners[0];

  async function open() {
    logEvent({ event_id: EnumBrazeEventIds.TapBanner, screen: EnumAmplitudeReferral.MyMain, banner: undefined });
    if (banner?.deepLink) await routeDeepLink(banner.deepLink);
  }

  if (loading && !data) {
    return <BannerLoading width={width} />;
  }
  if (!banner?.imageUrl) return <View style={styles.gap} />;
  return (
    <PressArea role="link" label="이벤트 배너" style={styles.banner} onPress={open}>
      <ServerImage
        source={banner.imageUrl}
        style={{ width, height: ratio ? width * ratio : DEFAULT_HEIGHT }}
        onLoad={({ source }) => setRatio(source.height / source.width)}
      />
    </PressArea>
  );
});

function BannerLoading({ width }: { width: number }) {
  return (
    <View style={styles.banner}>
      <Shimmer width={width} height={DEFAULT_HEIGHT} blocks={[{ x: 0, y: 0, width, height: DEFAULT_HEIGHT }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: 12, marginBottom: 8, marginHorizontal: 20, borderRadius: 4, overflow: "hidden" },
  gap: { height: 18 },
});
