import { useAtomValue } from "jotai";
import { memo } from "react";
import { StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { TextSwiper } from "@/ui/carousel/TextSwiper";
import { PressArea } from "@/ui/press/PressArea";

/** Shows the notices for sellers from the remote settings, one at a time. */
export const SellerSwiper = memo(function SellerSwiper() {
  const notices = useAtomValue(serverlessServiceControllerAtom).controlBanner?.mySellItemListSwipeBanner;
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();
  if (!notices?.length) return null;

  function open(deepLink?: string, bannerType?: string) {
    if (!deepLink) return;
    logEvent({
      event_id: EnumBrazeEventIds.TapBanner,
      screen: EnumAmplitudeReferral.MySellPage,
      banner_type: bannerType,
    });
    return routeDeepLink(deepLink);
  }

  return (
    <TextSwiper autoplay loop bgColor={colors.black}>
      {notices.map(({ title, deepLink, bannerType }) => (
        <PressArea key={title} style={styles.notice} onPress={() => open(deepLink, bannerType)}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </PressArea>
      ))}
    </TextSwiper>
  );
});

const styles = StyleSheet.create({
  notice: { flex: 1, width: screenWidth, justifyContent: "center", paddingHorizontal: 20 },
  title: { ...fonts.body.m13, textAlign: "center", color: colors.white },
});
