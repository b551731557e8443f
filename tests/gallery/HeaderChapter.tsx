import { Text, View } from "react-native";
import { BtnHeaderOptionBlack, BtnTopbarCloseBlack } from "@/assets/icons/header";
import { IconInfo18Gray } from "@/assets/icons/notices";
import { getFontType } from "@/tokens/fonts";
import { ButtonTextCancel } from "@/ui/header/blocks";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskHeader } from "@/ui/header/VeskHeader";
import { Case } from "./Case";

const long = "샤넬 클래식 플랩백 미디움 캐비어 골드 하드웨어 판매 내역";

export function HeaderChapter() {
  return (
    <View>
      <Case name="HeaderCommon">
        <HeaderCommon title="판매 내역" />
      </Case>
      <Case name="long title, right icon">
        <HeaderCommon title={long} rightIcon={<BtnHeaderOptionBlack />} rightLabel="더 보기" />
      </Case>
      <Case name="title icon, right text, no border">
        <HeaderCommon
          title="포인트"
          titleIcon={<IconInfo18Gray />}
          titleAction={() => undefined}
          rightIcon={<ButtonTextCancel>취소</ButtonTextCancel>}
          borderNone
        />
      </Case>
      <Case name="no back, own font and ground">
        <HeaderCommon
          title="Spring Edition"
          font={{ fontFamily: getFontType("CORMORANT"), fontSize: 20 }}
          bgColor="#F7F0E6"
          backIconNone
        />
      </Case>
      <Case name="VeskHeader home">
        <VeskHeader type="home" rightIcon={<BtnHeaderOptionBlack />} />
      </Case>
      <Case name="title">
        <VeskHeader type="title" title="내 명품 판매" rightIcon={<BtnTopbarCloseBlack />} />
      </Case>
      <Case name="screen">
        <VeskHeader type="screen" title={long} rightIcon={<Text>저장</Text>} />
      </Case>
      <Case name="screen, empty left icon">
        <VeskHeader type="screen" title="인증" leftIcon={null} />
      </Case>
      <Case name="share">
        <VeskHeader type="share" title="위탁 판매" />
      </Case>
    </View>
  );
}
