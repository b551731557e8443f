import { Animated, StyleSheet } from "react-native";
import { BtnHeaderCloseBlack } from "@/assets/icons/header";
import { DrawBanner, EndedText } from "@/features/luckyDraw/details/DrawBanner";
import { DrawDetails, DrawNotices } from "@/features/luckyDraw/details/DrawDetails";
import { notices } from "@/features/luckyDraw/details/notices";
import { FadingBar, useScrollOffset } from "@/features/luckyDraw/FadingBar";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { PressArea } from "@/ui/press/PressArea";

/** A campaign that has ended. */
export function ModalLuckyDraw({ item: { campaignData }, cancel }: StackedSheetProps<"ModalLuckyDraw">) {
  const { scroll, scrollProps } = useScrollOffset();

  return (
    <>
      <FadingBar scroll={scroll} range={[100, 140]}>
        <PressArea label="닫기" reach={10} style={styles.close} onPress={cancel}>
          <BtnHeaderCloseBlack />
        </PressArea>
      </FadingBar>
      <Animated.ScrollView {...scrollProps} showsVerticalScrollIndicator={false}>
        <DrawBanner source={campaignData.mainBannerImageUrl}>
          <EndedText />
        </DrawBanner>
        <DrawDetails
          draw={campaignData}
          target="모든 VESK 앱 회원"
          howToParticipate="하단 응모하기 버튼으로 참여 가능. 1인 1회 한정"
        />
        <DrawNotices lines={notices.ended} />
      </Animated.ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ close: { position: "absolute", right: 8, padding: 4 } });
