import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnMoreSmall } from "@/assets/icons/arrows";
import { appConfig } from "@/config/appConfig";
import { BoxedField, HintText, InlineLink, PlainText, Row } from "@/features/checkout/blocks";
import { typedCode } from "@/features/checkout/customs/customsCode";
import { hideKeyboard } from "@/platform/keyboard";
import { openAddress } from "@/platform/links";
import { type Checkout, handleClearPersonalCode, handleControlPersonalCode } from "@/state/buying/checkout";
import { useRunInPage } from "@/state/pageVar";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { PressArea } from "@/ui/press/PressArea";

export function PurchasePersonalCode({ personalCode }: Pick<Checkout, "personalCode">) {
  const { code = "", isAgreed = false } = personalCode ?? {};
  const runInPage = useRunInPage();
  useEffect(() => () => runInPage(handleClearPersonalCode), [runInPage]);

  function toggleConsent() {
    hideKeyboard();
    handleControlPersonalCode({ isAgreed: !isAgreed });
  }

  return (
    <View style={styles.section}>
      <BoxedField
        label="개인통관고유부호"
        keyboardType="number-pad"
        placeholder="P로 시작하는 통관고유부호 13자리"
        value={code}
        onChangeText={(text) => handleControlPersonalCode({ code: typedCode(text, code) })}
        onClear={() => handleControlPersonalCode({ code: "" })}
      />
      <HintText>
        * <Text style={fonts.label.bold13}>수령인 명의</Text>의 개인통관고유부호를 입력해주세요. (필수)
      </HintText>
      <Row style={styles.consent}>
        <CheckBox label="개인통관고유부호 수집 동의 (필수)" checked={isAgreed} reach={8} onPress={toggleConsent} />
        <PlainText>
          <InlineLink onPress={() => handleOpenBottomModal(EnumBottomModalCategory.PersonalCodeInfo)}>보기</InlineLink>
        </PlainText>
      </Row>
    </View>
  );
}

function openCustomsPage() {
  hideKeyboard();
  openAddress(appConfig.CUSTOMS_CODE_URL).catch(() => undefined);
}

export function CustomsLink() {
  return (
    <PressArea role="link" reach={12} style={styles.link} onPress={openCustomsPage}>
      <HintText>조회/발급</HintText>
      <BtnMoreSmall />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  consent: { justifyContent: "space-between", marginTop: 8 },
  link: { flexDirection: "row", alignItems: "center", marginLeft: "auto" },
});
