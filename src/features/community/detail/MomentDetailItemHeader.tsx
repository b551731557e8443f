import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { useMomentDetailMoveHooks } from "@/features/community/useMomentDetailMoveHooks";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertTimestampToTimeFormatForMoment } from "@/ui/format/time";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";
import { useTapGuard } from "@/ui/timing/useTapGuard";

export const MomentDetailItemHeader = memo(function MomentDetailItemHeader({ post }: { post: MomentPostDetail }) {
  const { uploader, createdAt } = post;
  const { goToUserProfile } = useMomentDetailMoveHooks();
  const log = useLogPostEvent(post);
  const guard = useTapGuard();

  function openAuthor() {
    log(EnumBrazeEventIds.TapUserProfile);
    return guard(() => goToUserProfile(uploader?.userId));
  }

  return (
    <PressArea role="link" style={styles.row} onPress={openAuthor}>
      <View pointerEvents="none">
        <ImageAvatar size={34} imageUri={uploader?.image} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.nickname}>
          {uploader?.nickname}
        </Text>
        <Text style={styles.age}>{convertTimestampToTimeFormatForMoment(createdAt)}</Text>
      </View>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  row: { height: 52, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16 },
  texts: { flex: 1 },
  nickname: { ...fonts.label.semiBold14, color: colors.gray.gray900 },
  age: { ...fonts.body.l12, color: colors.gray.gray500 },
});
