import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { ListedLuckyDraw } from "@/api/graphql/documents/event";
import { ImgLuckydrawComingSoon, ImgLuckydrawPlaceholder240 } from "@/assets/images/events";
import { handleLuckyTabVarChangeType } from "@/features/luckyDraw/luckyTab";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const INSET = 1.5;

interface CardCalenderItemProps {
  item: ListedLuckyDraw;
  size: number;
  month: number;
  round: number;
}

export const CardCalenderItem = withErrorBoundary(function CardCalenderItem({
  item,
  size,
  month,
  round,
}: CardCalenderItemProps) {
  const logEvent = useLogEvent();
  const isUpcoming = Date.now() < item.startAt;
  const side = size - 2 * INSET;

  function open() {
    if (item.title) logEvent({ event_id: EnumBrazeEventIds.TapLuckyDrawThumbnail, name: item.title });
    if (isUpcoming) return;
    if (item.isActive) handleLuckyTabVarChangeType("Proceeding");
    else pushOntoModalStack({ category: "ModalLuckyDraw", campaignData: item });
  }

  if (isUpcoming) {
    return (
      <PressArea style={styles.cell} onPress={open}>
        <ImgLuckydrawComingSoon width={side} />
        <View style={styles.caption}>
          <Text style={styles.round}>{`${month}월 ${round}회차`}</Text>
          <Text style={styles.soon}>Coming Soon</Text>
        </View>
      </PressArea>
    );
  }

  const state = getStateLabel(item);
  return (
    <PressArea label={`${item.title}, ${state}, ${round}회차`} style={styles.cell} onPress={open}>
      {item.calendarImageUrl ? (
        <ServerImage source={item.calendarImageUrl} style={{ width: side, height: side }} />
      ) : (
        <ImgLuckydrawPlaceholder240 width={side} />
      )}
      <View style={styles.badges}>
        <Text style={[styles.badge, state === "종료" ? styles.over : styles.alive]}>{state}</Text>
        <Text style={styles.badge}>{round}회차</Text>
      </View>
    </PressArea>
  );
});

function getStateLabel({ isActive, announcementAt }: ListedLuckyDraw) {
  if (isActive) return "진행중";
  return announcementAt > Date.now() ? "발표대기" : "종료";
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  cell: { margin: INSET },
  caption: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  round: { ...fonts.body.m14, color: colors.white },
  soon: { fontFamily: "Cormorant-Bold", fontSize: 24, lineHeight: 30, color: colors.white },
  badges: { position: "absolute", top: 6, left: 6, flexDirection: "row" },
  badge: {
    ...fonts.body.b11,
    paddingHorizontal: 6,
    paddingVertical: 4,
    color: gray.gray900,
    backgroundColor: colors.white,
  },
  alive: { color: red.red600, backgroundColor: gray.gray900 },
  over: { color: "rgba(255, 255, 255, 0.6)", backgroundColor: gray.gray700 },
});
