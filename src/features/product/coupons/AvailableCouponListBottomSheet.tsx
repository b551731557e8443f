import { useQueryClient } from "@tanstack/react-query";
import { type RefObject, useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { type UserCouponDto, UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { CouponItemCard } from "@/features/coupons/CouponItemCard";
import { explainFailedDownload } from "@/features/coupons/explainFailedDownload";
import { useDownloadCouponMutation } from "@/features/coupons/useDownloadCouponMutation";
import { useProductItemAvailableCouponQuery } from "@/features/product/coupons/useProductItemAvailableCouponQuery";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BaseFlatListBottomSheet } from "@/ui/popup/sheet/BaseFlatListBottomSheet";
import { DefaultShortListBottomSheetHeader } from "@/ui/popup/sheet/header";
import type { SheetHandle } from "@/ui/popup/sheet/sheetHandle";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { PressArea } from "@/ui/press/PressArea";
import { useDebounced } from "@/ui/timing/debounce";

const SETTLED_MS = 300;
const titleStays = [0];
const { ACTIVE, PENDING } = UserCouponDto_Status;

interface AvailableCouponListBottomSheetProps {
  bottomSheetRef: RefObject<SheetHandle | null>;
  productId: string;
}

/** The coupons for an item, to be taken one by one or all at once. */
export function AvailableCouponListBottomSheet({ bottomSheetRef, productId }: AvailableCouponListBottomSheetProps) {
  const { coupons, takeOne, takeAll } = useCouponDownloads(productId, () => bottomSheetRef.current?.close());
  const rows = useMemo(
    () => coupons.map((coupon) => ({ id: coupon.userCouponId?.value || coupon.couponId, coupon })),
    [coupons],
  );

  return (
    <BaseFlatListBottomSheet
      bottomSheetRef={bottomSheetRef}
      data={rows}
      renderItem={({ item }) => <CouponItemCard coupon={item.coupon} isHideDeepLinkButton onPressCoupon={takeOne} />}
      ListHeaderComponent={
        <DefaultShortListBottomSheetHeader
          title="사용 가능한 쿠폰 받기"
          subtitle="결제시에는 1개의 쿠폰만 적용이 가능합니다."
        />
      }
      ListHeaderComponentStyle={styles.head}
      stickyHeaderIndices={titleStays}
      footerComponent={<TakeAllButton onPress={takeAll} />}
    />
  );
}

function TakeAllButton({ onPress }: { onPress?: () => void }) {
  return (
    <View style={styles.foot}>
      <PressArea disabled={!onPress} style={[styles.button, !onPress && styles.disabledButton]} onPress={onPress}>
        <Text style={[styles.label, !onPress && styles.disabledLabel]}>모든 쿠폰 받기</Text>
      </PressArea>
    </View>
  );
}

function useCouponDownloads(itemId: string, close: () => void) {
  const cache = useQueryClient();
  const coupons = useProductItemAvailableCouponQuery({ itemId });
  const { mutateAsync: download } = useDownloadCouponMutation();

  const refresh = () => cache.invalidateQueries({ queryKey: queryKeys.coupons.productAvaliableCoupon({ itemId }) });

  async function takeNow({ couponId }: UserCouponDto) {
    const others = coupons.filter((coupon) => coupon.couponId !== couponId);

    try {
      await download({ couponIds: [couponId] });
      handleOpenToastMessage("쿠폰을 받았습니다.");
      if (others.every(({ status }) => status === ACTIVE)) close();
    } catch (error) {
      explainFailedDownload(error, couponId);
    }
    await refresh();
  }

  /** Of several quick taps the last one counts. */
  const takeOne = useDebounced(takeNow, SETTLED_MS);

  const offered = coupons.filter(({ status }) => status === PENDING).map(({ couponId }) => couponId);

  async function takeAll() {
    try {
      await download({ couponIds: offered });
    } catch (error) {
      return explainFailedDownload(error, ...offered);
    }
    setTimeout(() => {
      handleOpenToastMessage("쿠폰을 모두 받았습니다.");
      void refresh();
      close();
    }, SETTLED_MS);
  }

  return { coupons, takeOne, takeAll: offered.length > 0 ? takeAll : undefined };
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.white },
  foot: { paddingTop: 40, paddingHorizontal: 20, backgroundColor: colors.white },
  button: {
    height: 52,
    borderRadius: 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.black,
  },
  disabledButton: { backgroundColor: colors.gray.gray300 },
  label: { ...fonts.label.semiBold16, color: colors.white },
  disabledLabel: { color: colors.gray.gray500 },
});
