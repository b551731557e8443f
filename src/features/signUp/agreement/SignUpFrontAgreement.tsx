import { StyleSheet, Text } from "react-native";
import { ConsentRow } from "@/features/signUp/agreement/ConsentRow";
import { consents } from "@/features/signUp/agreement/consents";
import { useSignUpFrontAgreement } from "@/features/signUp/agreement/useSignUpFrontAgreement";
import type { SignUpStepProps } from "@/features/signUp/signUpData";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { StepPage } from "@/ui/layout/StepPage";

export function SignUpFrontAgreement(props: SignUpStepProps) {
  const { isAllAgreed, canContinue, changeAgreeState, changeAllAgreeState, onPressSignupBtn } =
    useSignUpFrontAgreement(props);

  return (
    <StepPage
      title={"베스크 서비스 이용 약관에\n동의해주세요."}
      button={{ btnName: "동의하고 가입하기", disabled: !canContinue, onPress: onPressSignupBtn }}
    >
      <Text style={styles.reward}>
        {"모두 동의 시 1만원 쿠폰 + 구매 수수료 100% 할인 쿠폰 지급\n(필수 동의시 1만원 쿠폰만 지급)"}
      </Text>
      <CheckBox
        label="전체동의"
        checked={isAllAgreed}
        style={styles.all}
        labelStyle={fonts.label.semiBold17}
        onPress={changeAllAgreeState}
      />
      {consents.map((consent) => (
        <ConsentRow
          key={consent.key}
          consent={consent}
          isGiven={props.signUpData.agreement[consent.key]}
          onPress={() => changeAgreeState(consent.key)}
        />
      ))}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  reward: { ...fonts.body.l13, lineHeight: 20, color: colors.gray.gray600 },
  all: { marginTop: 28, marginBottom: 10, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.gray.gray300 },
});
