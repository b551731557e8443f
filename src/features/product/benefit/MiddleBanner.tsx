import { useState } from "react";
import { StyleSheet } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { BannerDto } from "@/api/protocol/records/banner";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { deviceInfo } from "@/state/shell/device";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** A banner from the server. Its height follows from the picture's aspect ratio. */
export const MiddleBanner = withErrorBoundary(function MiddleBanner({
  banner: { image, deepLink },
}: {
  banner: BannerDto;
}) {
  const logEvent = useLogEvent();
  const { routeDeepLink } = useDeepLinkHandle();
  const [ratio, setRatio] = useState<number>();
  const source = image?.origin?.source ?? image?.resized[0]?.source;
  if (!source) return null;

  function open() {
    if (!deepLink) return;
    logEvent({
      event_id: EnumBrazeEventIds.TapBannerItemPage,
      name: `split_type_${image?.id}`,
      device_id: deviceInfo().value?.uniqueId,
    });
    return routeDeepLink(deepLink);
  }

  return (
    <PressArea label="배너" disabled={!deepLink} style={styles.banner} onPress={open}>
      <ServerImage
        source={source}
        contentFit="cover"
        style={{ width: "100%", aspectRatio: ratio ?? 4 }}
        onLoad={(event) => setRatio(event.source.width / event.source.height)}
      />
    </PressArea>
  );
});

const styles = StyleSheet.create({ banner: { marginHorizontal: 20, marginBottom: 20 } });
