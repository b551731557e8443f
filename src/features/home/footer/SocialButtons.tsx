import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { IconCafe, IconInstagram, IconKakaoChannel } from "@/features/home/footer/icons";
import { openCafe, openInstagram, openKakaoChannel } from "@/navigation/links/outsideApps";
import { PressArea } from "@/ui/press/PressArea";

export function SocialButtons({ screen }: { screen: EnumAmplitudeReferral }) {
  const logEvent = useLogEvent();

  const askOnKakao = () => {
    logEvent({ event_id: EnumBrazeEventIds.TapCustomerCenter, screen });
    openKakaoChannel().catch(() => undefined);
  };

  return (
    <View style={styles.row}>
      <PressArea role="link" label="인스타그램" reach={10} onPress={openInstagram}>
        <IconInstagram />
      </PressArea>
      <PressArea role="link" label="카카오톡 채널" reach={10} onPress={askOnKakao}>
        <IconKakaoChannel />
      </PressArea>
      <PressArea role="link" label="네이버 카페" reach={10} onPress={openCafe}>
        <IconCafe />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 20 } });
