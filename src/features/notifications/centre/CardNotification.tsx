import { StyleSheet, Text, View } from "react-native";
import { type NotificationDto, NotificationDto_Status } from "@/api/protocol/records/notification";
import { IconRejectSmallRed } from "@/assets/icons/notices";
import { ImgSymbolPlaceholder } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { toThumbnail } from "@/ui/format/image";
import { convertTimestampToTimeFormat } from "@/ui/format/time";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const PICTURE = 64;
const thumbnail = { w: 112, h: 112, q: 75, f: "webp" };

interface CardNotificationProps {
  notification: NotificationDto;
  onPress: (notification: NotificationDto) => void;
}

export const CardNotification = withErrorBoundary(function CardNotification({
  notification,
  onPress,
}: CardNotificationProps) {
  const { id, status, title, body, imageUrl, registeredAt } = notification;

  return (
    <PressArea
      style={[styles.card, status === NotificationDto_Status.UNREAD && styles.unread]}
      onPress={() => onPress(notification)}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{title || "No Title"}</Text>
        <Text style={styles.body}>{body || "No Message"}</Text>
        <Text style={styles.time}>{registeredAt ? convertTimestampToTimeFormat(registeredAt) : ""}</Text>
      </View>
      <View style={styles.picture}>
        {imageUrl ? (
          <ServerImage source={toThumbnail(imageUrl, thumbnail)} recyclingKey={id} style={styles.picture} />
        ) : (
          <ImgSymbolPlaceholder width={PICTURE} />
        )}
        <CardImageDimmed styleProps={StyleSheet.absoluteFill} />
        {title.includes("검수에 불합격하였습니다.") && (
          <View style={styles.rejected}>
            <IconRejectSmallRed />
          </View>
        )}
      </View>
    </PressArea>
  );
});

const { gray } = colors;

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 16,
    padding: 20,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: gray.gray200,
    backgroundColor: colors.white,
  },
  unread: { backgroundColor: "rgba(235,73,73,0.05)" },
  texts: { flex: 1 },
  title: { ...fonts.body.m15, color: gray.gray900 },
  body: { ...fonts.body.l13, marginTop: 4, color: gray.gray700 },
  time: { ...fonts.body.l12, marginTop: 10, color: gray.gray500 },
  picture: { width: PICTURE, height: PICTURE, backgroundColor: gray.gray200 },
  rejected: { position: "absolute", top: -5, right: -5, zIndex: 11 },
});
