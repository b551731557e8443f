import { useState } from "react";
import { Text, View } from "react-native";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";
import { ToastMessage } from "@/ui/overlay/toast/ToastMessage";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const message = "와이파이, 모바일 데이터 혹은 비행기 모드 설정을 확인해 주시기 바랍니다.";

export function SheetChapter() {
  const [isVisible, setIsVisible] = useState(false);
  const [timesGone, setTimesGone] = useState(0);
  return (
    <View style={{ padding: 20, gap: 12 }}>
      <View style={{ flexDirection: "row" }}>
        <VeskButton text="시트 열기" sizeType="XLarge" onPress={() => setIsVisible(true)} />
      </View>
      <View style={{ flexDirection: "row" }}>
        <VeskButton text="토스트" sizeType="XLarge" colorType="Ghost" onPress={() => handleOpenToastMessage(message)} />
      </View>
      <Text>{`닫힌 횟수 ${timesGone}`}</Text>
      <BottomSheetLBGeneral
        isVisible={isVisible}
        onPress={() => setIsVisible(false)}
        modalHide={() => setTimesGone((times) => times + 1)}
      >
        <View style={{ padding: 20, gap: 12 }}>
          {["신고하기", "차단하기", "취소"].map((choice) => (
            <Text key={choice} style={fonts.body.m16}>
              {choice}
            </Text>
          ))}
        </View>
      </BottomSheetLBGeneral>
      <View style={{ height: 500 }} />
      <ToastMessage />
    </View>
  );
}
