import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconBell, IconCheckedBell } from "@/assets/icons/notices";
import { getUserProfileImageUrl } from "@/features/photos/profile/getUserProfileImageUrl";
import { PROFILE_HEIGHT, SellerEndProfileLoading } from "@/features/sellers/profile/SellerEndProfileLoading";
import { SellerMark } from "@/features/sellers/profile/SellerMark";
import { type FollowedSeller, useSellerFollow } from "@/features/sellers/profile/useSellerFollow";
import { useSellingUserQuery } from "@/features/sellers/useSellingUserQuery";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Heading } from "@/ui/heading/Heading";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";

/** A seller's profile, and the button for notifications about their new items. */
export const CardSellerProfile = memo(function CardSellerProfile(props: FollowedSeller) {
  const { sellerId } = props;
  const { data, isLoading, isLoadingError, refetch } = useSellingUserQuery({ sellerId });
  const { isFollowed, onPress } = useSellerFollow(props);
  if (isLoading) return <SellerEndProfileLoading />;
  if (isLoadingError) {
    return (
      <FailureNotice
        message="판매자 정보를 불러오지 못했습니다."
        onRetry={() => refetch()}
        isInline
        style={styles.card}
      />
    );
  }

  const { seller, displayedItemCount = 0, soldItemCount = 0 } = data?.seller ?? {};
  return (
    <View pointerEvents="box-none" style={styles.card}>
      <View pointerEvents="none" style={styles.person}>
        <ImageAvatar noCache size={72} imageUri={seller?.profileImageUrl || getUserProfileImageUrl(sellerId)} />
        <View style={styles.facts}>
          <Heading numberOfLines={1} style={styles.nickname}>
            {seller?.nickname}
          </Heading>
          <SellerMark sellerLevel={seller?.sellerLevel} marginBottom={8} />
          <Text numberOfLines={1} style={styles.counts}>
            판매중 {displayedItemCount} <Text style={styles.dot}>•</Text> 거래완료 {soldItemCount}
          </Text>
        </View>
      </View>
      {isFollowed !== undefined && <FollowButton isFollowed={isFollowed} onPress={onPress} />}
    </View>
  );
});

function FollowButton({ isFollowed, onPress }: { isFollowed: boolean; onPress: () => void }) {
  const Bell = isFollowed ? IconCheckedBell : IconBell;
  const color = isFollowed ? colors.red.red800 : colors.gray.gray700;
  return (
    <PressArea reach={6} style={[styles.button, isFollowed && styles.following]} onPress={onPress}>
      <Bell width={14} color={color} />
      <Text style={[fonts.label.semiBold12, { color }]}>{isFollowed ? "알림 받는중" : "새상품 알림"}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    height: PROFILE_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 20,
    paddingBottom: 16,
  },
  person: { flex: 1, flexDirection: "row", alignItems: "center", gap: 16 },
  facts: { flex: 1 },
  nickname: { ...fonts.label.bold18, maxWidth: 159, color: colors.black },
  counts: { ...fonts.bodyText.regular13, color: colors.gray.gray900 },
  dot: { color: colors.gray.gray500 },
  button: {
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 8,
    borderWidth: 1.2,
    borderRadius: 4,
    borderColor: colors.gray.gray400,
  },
  following: { borderColor: colors.red.red100, backgroundColor: colors.red.red100 },
});
