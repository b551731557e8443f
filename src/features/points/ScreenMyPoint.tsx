import { FlashList } from "@shopify/flash-list";
import { StyleSheet, Text, View } from "react-native";
import { IconGift } from "@/assets/icons/things";
import { CardPointGuide } from "@/features/points/CardPointGuide";
import { CardPointInfo } from "@/features/points/CardPointInfo";
import { useScreenMyPoint } from "@/features/points/useScreenMyPoint";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { Spinner } from "@/ui/loading/Spinner";
import { PressArea } from "@/ui/press/PressArea";

export function ScreenMyPoint() {
  const { history, hasFailed, reload, inviteLabel, openInviteCode } = useScreenMyPoint();

  return (
    <VeskRootView>
      <HeaderCommon title="포인트" />
      <FlashList
        data={history}
        keyExtractor={({ createdAt }, index) => `${createdAt}-${index}`}
        renderItem={({ item }) => <CardPointInfo item={item} />}
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
        ListHeaderComponent={
          <View style={styles.head}>
            {inviteLabel !== undefined && (
              <PressArea style={styles.invite} onPress={openInviteCode}>
                <IconGift width={20} />
                <Text style={styles.inviteLabel}>{inviteLabel}</Text>
              </PressArea>
            )}
            <CardPointGuide />
            <Text role="heading" style={styles.heading}>
              포인트 이용 내역
            </Text>
          </View>
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            {history && <Placeholder message="적립, 사용내역이 없습니다." />}
            {hasFailed && <FailureNotice message="이용 내역을 불러오지 못했습니다." onRetry={reload} />}
            {!history && !hasFailed && <Spinner button />}
          </View>
        }
      />
    </VeskRootView>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  head: { paddingTop: 20 },
  invite: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    marginHorizontal: 20,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: gray.gray400,
  },
  inviteLabel: { ...fonts.body.b15, color: gray.gray900 },
  heading: {
    ...fonts.body.b16,
    marginHorizontal: 20,
    marginTop: 8,
    paddingTop: 16,
    borderTopWidth: 2,
    borderTopColor: colors.black,
    color: gray.gray900,
  },
  empty: { height: 240 },
});
