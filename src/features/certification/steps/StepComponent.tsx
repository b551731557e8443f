import { useAtomValue } from "jotai";
import { StyleSheet, Text, View } from "react-native";
import { HelpBox } from "@/features/certification/steps/HelpBox";
import { StepBadge } from "@/features/certification/steps/StepBadge";
import { type CertificationStep, getStepStatus, type StepStatus } from "@/features/certification/steps/steps";
import { useStartStep } from "@/features/certification/steps/useStartStep";
import { CertificationAtom, type Check, type CheckKey } from "@/state/user/certification";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { VeskButton } from "@/ui/button/VeskButton";

interface StepProps {
  index: number;
  certificationStep: CertificationStep;
  certificationData?: Check;
}

export function StepComponent({ index, certificationStep, certificationData }: StepProps) {
  const { key, title, description, failureText } = certificationStep;
  const isActive = useAtomValue(CertificationAtom) === index;
  const status = getStepStatus(key, certificationData);
  const hasFailed = status === "authFailed";

  return (
    <View role="listitem" style={[styles.step, isActive && styles.activeStep]}>
      <View style={styles.head}>
        <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
        {!key && <Text style={styles.note}>* 회원가입시 인증</Text>}
        <StepBadge status={status} />
      </View>
      {isActive && key && (
        <>
          <Text style={[styles.description, hasFailed && styles.failure]}>{hasFailed ? failureText : description}</Text>
          {!hasFailed && <StartButton checkKey={key} status={status} />}
          {(hasFailed || status === "authInProgress") && <HelpBox />}
        </>
      )}
    </View>
  );
}

function StartButton({ checkKey, status }: { checkKey: CheckKey; status: StepStatus }) {
  const [start, isBusy] = useStartStep(checkKey);
  return (
    <View style={styles.button}>
      <VeskButton
        text={status === "authInProgress" ? "이어서 인증 받기" : "인증하기"}
        sizeType="Small"
        colorType={isBusy ? "Gray" : "Black"}
        isLoading={isBusy}
        onPress={start}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { paddingVertical: 14 },
  activeStep: {
    marginVertical: 8,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: designColors.Gray[40],
  },
  head: { minHeight: 26, flexDirection: "row", alignItems: "center", gap: 8 },
  title: { ...appFontStyle.Body["17_SemiBold"], color: designColors.Gray[60] },
  activeTitle: { color: designColors.Gray[90] },
  note: { ...appFontStyle.Caption["12_Regular"], color: designColors.Gray[60] },
  description: { ...appFontStyle.Body["15_Regular"], marginTop: 8, color: designColors.Gray[75] },
  failure: { color: designColors.Red[50] },
  button: { width: 132, flexDirection: "row", alignSelf: "flex-end", marginTop: 16 },
});
