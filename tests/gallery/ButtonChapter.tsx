import { View } from "react-native";
import { fonts } from "@/tokens/fonts";
import { FixedFullBottomCTA } from "@/ui/button/FixedFullBottomCTA";
import { FullSheetOneButton } from "@/ui/button/FullSheetOneButton";
import { VeskButton } from "@/ui/button/VeskButton";
import type { colorsOfType, sizes } from "@/ui/button/VeskButton.styles";
import { VeskCommonButton } from "@/ui/button/VeskCommonButton";
import {
  ConfirmBox,
  ConfirmBoxSubtitle,
  ConfirmBoxTitle,
  ConfirmButton,
  ConfirmButtonsContainer,
  ConfirmText,
  Spacer,
} from "@/ui/overlay/confirmPopup/blocks";
import { DropShadowCommon } from "@/ui/shadow/DropShadowCommon";
import { Case } from "./Case";

const sizeTypes = [
  "XXLarge",
  "XLarge",
  "Large",
  "Medium",
  "Small",
  "XSmall",
  "XXSmall",
] as const satisfies readonly (keyof typeof sizes)[];
const colorTypes = [
  "Black",
  "Gray",
  "Ghost",
  "White",
  "Disabled",
] as const satisfies readonly (keyof typeof colorsOfType)[];

export function ButtonChapter() {
  return (
    <View>
      {sizeTypes.map((sizeType) => (
        <Case key={sizeType} name={`VeskButton ${sizeType}`}>
          <View style={{ flexDirection: "row", gap: 4, paddingHorizontal: 8 }}>
            {colorTypes.map((colorType) => (
              <VeskButton key={colorType} text="구매하기" sizeType={sizeType} colorType={colorType} />
            ))}
          </View>
        </Case>
      ))}
      <Case name="loading">
        <View style={{ flexDirection: "row", gap: 4, paddingHorizontal: 8 }}>
          <VeskButton text="저장" sizeType="XLarge" isLoading />
          <VeskButton text="저장" sizeType="XLarge" colorType="Gray" isLoading />
        </View>
      </Case>
      <Case name="VeskCommonButton">
        <View style={{ flexDirection: "row" }}>
          <VeskCommonButton text="다음에 하기" containerStyle={{ height: 48 }} textStyle={fonts.body.m14} />
        </View>
      </Case>
      <Case name="FixedFullBottomCTA: normal, disabled, loading">
        <FixedFullBottomCTA btnName="저장하기" />
        <FixedFullBottomCTA btnName="저장하기" disabled />
        <FixedFullBottomCTA btnName="저장하기" loading />
      </Case>
      <Case name="FullSheetOneButton: normal, disabled, loading">
        <FullSheetOneButton btnText="등록하기" buttonBorderRadius={2} />
        <FullSheetOneButton btnText="등록하기" buttonBorderRadius={2} disabled />
        <FullSheetOneButton btnText="등록하기" loading />
      </Case>
      <Case name="Confirm blocks in DropShadowCommon">
        <View style={{ alignItems: "center", paddingVertical: 20 }}>
          <DropShadowCommon>
            <ConfirmBox>
              <ConfirmBoxTitle>업데이트가 필요합니다</ConfirmBoxTitle>
              <ConfirmBoxSubtitle>
                새로운 기능과 안정적인 이용을 위해 최신 버전으로 업데이트해 주세요.
              </ConfirmBoxSubtitle>
              <ConfirmButtonsContainer>
                <Spacer />
                <ConfirmButton>
                  <ConfirmText>업데이트</ConfirmText>
                </ConfirmButton>
                <Spacer />
              </ConfirmButtonsContainer>
            </ConfirmBox>
          </DropShadowCommon>
        </View>
      </Case>
    </View>
  );
}
