import { useEffect, useRef } from "react";
import { StyleSheet, Text } from "react-native";
import { CouponCodeBottomSheet } from "@/features/coupons/box/CouponCodeBottomSheet";
import { CouponListSection } from "@/features/coupons/box/CouponListSection";
import { useUserReadUserCouponMutation } from "@/features/coupons/couponQueries";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HiddenHeading } from "@/ui/heading/Heading";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

export function ScreenMyCouponList() {
  const { couponCode, openCouponCodeRegister } = useRouteParam("ScreenMyCouponList") ?? {};
  const codeSheet = useRef<SheetHandle>(null);
  const { mutate: markAsSeen } = useUserReadUserCouponMutation();

  useEffect(() => markAsSeen(), [markAsSeen]);
  useEffect(() => {
    if (openCouponCodeRegister) codeSheet.current?.present();
  }, [openCouponCodeRegister]);

  return (
    <VeskRootView>
      <HeaderCommon
        borderNone
        rightIcon={<CouponCodeRegisterButton />}
        rightAction={() => codeSheet.current?.present()}
      />
      <HiddenHeading>쿠폰</HiddenHeading>
      <CouponListSection />
      <CouponCodeBottomSheet bottomSheetRef={codeSheet} couponCode={couponCode ?? ""} />
    </VeskRootView>
  );
}

/** Nothing opens this route yet. */
export function ScreenCouponCodeRegister() {
  return (
    <VeskRootView>
      <HeaderCommon borderNone rightIcon={<CouponCodeRegisterButton />} />
      <Text>My Coupon List</Text>
    </VeskRootView>
  );
}

function CouponCodeRegisterButton() {
  return <Text style={styles.register}>+ 쿠폰등록</Text>;
}

const styles = StyleSheet.create({ register: { ...fonts.label.semiBold15, padding: 12, color: colors.gray.gray900 } });
