import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { Platform, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconSettings } from "@/assets/icons/things";
import { EnumScreenNames } from "@/config/screenNames";
import { InviteButton } from "@/features/myPage/profile/InviteButton";
import { getUserProfileImageUrl } from "@/features/photos/profile/getUserProfileImageUrl";
import { SellerMark } from "@/features/sellers/profile/SellerMark";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { profileGlobalTimeVar } from "@/state/user/myPage";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";

export const CardUserProfile = memo(function CardUserProfile() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const { id = "", nickname, profileImageUrl, sellerLevel, createdAt } = useReactiveVar(userVar) ?? {};
  const imageTimestamp = useReactiveVar(profileGlobalTimeVar);
  const isAndroid = Platform.OS === "android";
  const ownPicture =
    profileImageUrl && isAndroid ? `${profileImageUrl}?random_number=${imageTimestamp}` : profileImageUrl;

  function openSettings() {
    logEvent({ event_id: EnumBrazeEventIds.ViewSettings, screen: EnumAmplitudeReferral.MyMain });
    navigate(EnumScreenNames.ScreenMySetting);
  }

  return (
    <View style={styles.card}>
      <ImageAvatar
        label="프로필 사진"
        size={72}
        imageUri={ownPicture || getUserProfileImageUrl(id)}
        noCache={!isAndroid}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.nickname}>
          {nickname}
        </Text>
        {(sellerLevel === "BASIC" || sellerLevel === "POWER") && <SellerMark sellerLevel={sellerLevel} />}
        <InviteButton createdAt={createdAt ?? 0} />
      </View>
      <PressArea label="사용자 설정" reach={12} onPress={openSettings}>
        <IconSettings width={24} color={colors.gray.gray900} />
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingTop: 16,
    paddingBottom: 20,
    paddingHorizontal: 20,
  },
  texts: { flex: 1 },
  nickname: { ...fonts.label.bold18, color: colors.gray.gray900 },
});
