import { FlashList } from "@shopify/flash-list";
import { Platform, StyleSheet, View } from "react-native";
import { CardNotification } from "@/features/notifications/centre/CardNotification";
import { HeaderKeyword } from "@/features/notifications/centre/HeaderKeyword";
import { NotificationCardListLoading } from "@/features/notifications/centre/NotificationCardListLoading";
import { NotificationTabs } from "@/features/notifications/centre/NotificationTabs";
import { useNotiTap } from "@/features/notifications/centre/useNotiTap";
import { type NotificationList, useScreenNotification } from "@/features/notifications/centre/useScreenNotification";
import { screenHeight } from "@/tokens/screenSize";
import { LoadingDots } from "@/ui/button/LoadingDots";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";

/** The notification centre. */
export function ScreenNotification() {
  const { tab, list, isEitherLoading, hasUnread } = useScreenNotification();
  const onPressCard = useNotiTap();

  return (
    <VeskRootView>
      <HeaderCommon title="알림" borderNone />
      <NotificationTabs shown={tab} hasUnread={hasUnread} />
      <FlashList
        key={tab}
        {...pagedListProps(list)}
        {...(isEitherLoading && { ListFooterComponent: FirstLoadFooter })}
        onEndReachedThreshold={0.3}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <CardNotification notification={item} onPress={onPressCard} />}
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
        ListHeaderComponent={tab === "Keyword" ? HeaderKeyword : null}
        ListEmptyComponent={<EmptyList list={list} />}
      />
    </VeskRootView>
  );
}

function FirstLoadFooter() {
  return (
    <View style={styles.footer}>
      <LoadingDots width={48} />
    </View>
  );
}

function EmptyList({ list }: { list: NotificationList }) {
  if (list.isLoading) return <NotificationCardListLoading />;
  return (
    <View style={styles.empty}>
      {list.hasFailed ? (
        <FailureNotice message="알림을 불러오지 못했습니다." onRetry={list.reload} />
      ) : (
        <Placeholder message="표시할 알림이 없습니다." />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: 48, marginVertical: 10, alignItems: "center", justifyContent: "center" },
  empty: { height: screenHeight - (Platform.OS === "android" ? 181 : 260) },
});
