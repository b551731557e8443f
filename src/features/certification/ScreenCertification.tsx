import { useReactiveVar } from "@apollo/client/react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { StepComponent } from "@/features/certification/steps/StepComponent";
import { certificationSteps } from "@/features/certification/steps/steps";
import { useScreenCertification } from "@/features/certification/useScreenCertification";
import { RequiredTermsSheet } from "@/features/paymentTerms/RequiredTermsSheet";
import { sellerCertificationVar } from "@/state/user/certification";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { VeskHeader } from "@/ui/header/VeskHeader";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { PressArea } from "@/ui/press/PressArea";

/** Shows the certification steps that a user must complete before selling items. */
export function ScreenCertification() {
  const { explainWhy, openFaq, openBrandPay } = useScreenCertification();
  const checks = useReactiveVar(sellerCertificationVar);

  return (
    <VeskRootView>
      <VeskHeader type="screen" />
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={styles.title}>
          {"판매를 위해서\n인증을 진행해주세요."}
        </Text>
        <PressArea role="link" reach={12} style={styles.why} onPress={explainWhy}>
          <Text style={styles.whyText}>왜 인증이 필요한가요?</Text>
        </PressArea>
        <View role="list">
          {certificationSteps.map((step, index) => (
            <StepComponent
              key={step.title}
              index={index}
              certificationStep={step}
              certificationData={step.key && checks[step.key]}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <VeskButton text="자주 묻는 질문" sizeType="XSmall" colorType="Ghost" onPress={openFaq} />
      </View>
      <RequiredTermsSheet onAgreed={openBrandPay} />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 24 },
  title: { ...appFontStyle.Headline["24_SemiBold"], color: designColors.Gray[90] },
  why: { alignSelf: "flex-start", marginTop: 12, marginBottom: 28 },
  whyText: { ...appFontStyle.Body["14_Regular"], color: designColors.Gray[70], textDecorationLine: "underline" },
  foot: { flexDirection: "row", paddingHorizontal: 20, paddingVertical: 12 },
});
