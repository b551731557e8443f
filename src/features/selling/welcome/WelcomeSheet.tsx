import { atom, useAtom, useAtomValue, useSetAtom } from "jotai";
import { useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  SearchItemParams,
  SearchItemParams_ItemStatus,
  SearchItemParams_OrderType,
} from "@/api/protocol/records/itemSearch";
import { loadUntilDone } from "@/api/recovery";
import { Reasons } from "@/features/selling/welcome/Reasons";
import { ALL_DONE, ALL_DONE_AND_WELCOMED } from "@/features/session/certificationStep";
import { searchItems } from "@/state/slices/searchItemList";
import { CertificationAtom } from "@/state/user/certification";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenHeight } from "@/tokens/screenSize";
import { VeskButton } from "@/ui/button/VeskButton";
import { Heading } from "@/ui/heading/Heading";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** The number of items ever sold on the marketplace, by all sellers. 0 until it has loaded. */
const TotalSoldItemCountAtom = atom(0);

function useTotalSoldCount() {
  const setCount = useSetAtom(TotalSoldItemCountAtom);
  useEffect(() => {
    const params = SearchItemParams.create({
      statuses: [SearchItemParams_ItemStatus.SOLD],
      orderType: SearchItemParams_OrderType.CREATED_AT,
      orderDesc: true,
    });
    return loadUntilDone(async () => {
      const { itemTotalCount } = await searchItems({ params });
      if (itemTotalCount) setCount(itemTotalCount);
    });
  }, [setCount]);
}

/** Opens once, right after the seller has completed the certification. */
export function WelcomeSheet() {
  const sheet = useRef<SheetHandle>(null);
  const [step, setStep] = useAtom(CertificationAtom);
  useTotalSoldCount();

  useEffect(() => {
    if (step !== ALL_DONE) return;
    sheet.current?.present();
    setStep(ALL_DONE_AND_WELCOMED);
  }, [step, setStep]);

  return (
    <BaseContentBottomSheet
      bottomSheetRef={sheet}
      maxDynamicContentSize={screenHeight * 0.9}
      customBodyContainerStyle={styles.body}
      ContentComponent={<CertificationSuccessModalContents closeBottomSheet={() => sheet.current?.close()} />}
    />
  );
}

function CertificationSuccessModalContents({ closeBottomSheet }: { closeBottomSheet: () => void }) {
  const soldCount = useAtomValue(TotalSoldItemCountAtom);
  return (
    <>
      <Heading style={styles.title}>{"인증 판매자가 되신 것을\n환영합니다."}</Heading>
      <Text style={styles.text}>
        {soldCount > 0 && `총 ${soldCount.toKR}개 누적 판매를 보유 중인 `}
        {"베스크에서\n빠르게 명품을 판매해보세요."}
      </Text>
      <Text style={styles.heading}>베스크의 판매가 빠른 이유</Text>
      <Reasons />
      <View style={styles.foot}>
        <VeskButton text="판매 시작하기" sizeType="XXLarge" onPress={closeBottomSheet} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 24 },
  title: { ...appFontStyle.Title["22_SemiBold"], marginTop: 8, color: designColors.Gray[90] },
  text: { ...appFontStyle.Body["15_Regular"], marginTop: 8, color: designColors.Gray[75] },
  heading: { ...appFontStyle.Body["16_SemiBold"], marginTop: 28, marginBottom: 12, color: designColors.Gray[90] },
  foot: { flexDirection: "row", marginTop: 24 },
});
