import { useRef } from "react";
import { StyleSheet } from "react-native";
import { InfoIcon } from "@/features/checkout/blocks";
import { CouponUsageGuideContents } from "@/features/coupons/CouponUsageGuide";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import { DefaultShortListBottomSheetHeader } from "@/ui/overlay/sheet/header";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

export function CouponGuideIcon() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <InfoIcon label="쿠폰 사용 안내" onPress={() => sheet.current?.present()} />
      <BaseContentBottomSheet
        bottomSheetRef={sheet}
        ContentComponent={
          <>
            <DefaultShortListBottomSheetHeader title="쿠폰 사용 안내" />
            <CouponUsageGuideContents descriptionStyle={styles.line} onOpenPolicy={() => sheet.current?.close()} />
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ line: { ...fonts.bodyText.regular14, color: colors.gray.gray800 } });
