import { FlashList } from "@shopify/flash-list";
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { UserCouponDto } from "@/api/protocol/records/coupon";
import { FilterAndSortSection } from "@/features/coupons/box/FilterAndSortSection";
import { useDownloadCoupon } from "@/features/coupons/box/useDownloadCoupon";
import { CouponItemCard } from "@/features/coupons/CouponItemCard";
import { CouponUsageGuideSection } from "@/features/coupons/CouponUsageGuide";
import { ALL_COUPONS, refreshCouponIsNew, useUserCouponQuery } from "@/features/coupons/couponQueries";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Placeholder } from "@/ui/layout/Placeholder";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { Spinner } from "@/ui/loading/Spinner";
import { useDebounced } from "@/ui/timing/debounce";

const TAP_DEBOUNCE_MS = 300;

export const CouponListSection = memo(function CouponListSection() {
  const [params, setParams] = useState(ALL_COUPONS);
  const list = useUserCouponQuery(params);
  const download = useDownloadCoupon(params);

  function onRefresh() {
    refreshCouponIsNew();
    return list.onRefresh();
  }

  return (
    <>
      <FilterAndSortSection params={params} counts={list.totalCount} onChange={setParams} />
      <FlashList
        // Scrolls to the top when the filter or the order changes.
        key={`${params.statusIn} ${params.orderType}`}
        {...pagedListProps({ ...list, onRefresh })}
        keyExtractor={({ couponId }, index) => `${couponId}_${index}`}
        renderItem={({ item }) => <CouponRow coupon={item} onDownload={download} />}
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={
          <View style={styles.empty}>
            {list.isLoading && <Spinner button />}
            {list.isEmpty && <Placeholder message="쿠폰이 없습니다." />}
            {list.hasFailed && <FailureNotice message="쿠폰을 불러오지 못했습니다." onRetry={list.reload} />}
          </View>
        }
        ListFooterComponent={<CouponUsageGuideSection containerStyle={styles.guide} />}
      />
    </>
  );
});

function CouponRow({ coupon, onDownload }: { coupon: UserCouponDto; onDownload: (coupon: UserCouponDto) => void }) {
  const { routeDeepLink } = useDeepLinkHandle();
  const download = useDebounced(onDownload, TAP_DEBOUNCE_MS);
  return (
    <View style={styles.row}>
      <CouponItemCard
        coupon={coupon}
        onPressCoupon={download}
        onPressDeeplink={({ deepLink }) => routeDeepLink(deepLink)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingBottom: 16 },
  empty: { height: 400 },
  guide: { marginTop: 64 },
});
