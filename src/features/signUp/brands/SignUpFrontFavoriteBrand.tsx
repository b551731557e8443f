import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { SignUpFrontBrandButton } from "@/features/signUp/brands/SignUpFrontBrandButton";
import type { SignUpStepProps } from "@/features/signUp/signUpData";
import { useSignUpFront } from "@/features/signUp/useSignUpFront";
import { useViewEvent } from "@/features/signUp/useViewEvent";
import type { SignUpDesigner } from "@/state/remoteSwitches/signUpDesigners";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { transCommaNumber } from "@/ui/format/number";
import { StepPage } from "@/ui/layout/StepPage";

interface FavoriteBrandProps extends SignUpStepProps {
  brandLogoList: SignUpDesigner[];
}

export function SignUpFrontFavoriteBrand({ setStep, brandLogoList, ...data }: FavoriteBrandProps) {
  const logEvent = useLogEvent();
  const { viewCostPoint, onParticipateBrandFollowCampaign } = useSignUpFront();
  const points = viewCostPoint?.userGetBrandFollowCampaignVeskPointAmount ?? 0;
  const [sendCallbacks] = useState(() => new Set<() => void>());
  useViewEvent(EnumBrazeEventIds.ViewSelectBrandsPage);

  function continueToInfo() {
    for (const sendNow of sendCallbacks) sendNow();
    void onParticipateBrandFollowCampaign(data.signUpData.designerList);
    setStep("info");
    logEvent({ event_id: EnumBrazeEventIds.TapSelectBrandsPage });
  }

  return (
    <StepPage title={"어떤 명품 브랜드를\n좋아하시나요?"} button={{ btnName: "다음", onPress: continueToInfo }}>
      {points !== 0 && <Text style={styles.reward}>{`복수 선택 가능 (입력시 ${transCommaNumber(points)}P 지급)`}</Text>}
      <View style={styles.circles}>
        {brandLogoList.map(({ id, iconImages }) =>
          id ? (
            <SignUpFrontBrandButton
              key={id}
              id={id}
              logo={iconImages?.[0]?.url}
              sendCallbacks={sendCallbacks}
              {...data}
            />
          ) : null,
        )}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  reward: { ...fonts.body.l14, color: colors.gray.gray600 },
  circles: { flexDirection: "row", flexWrap: "wrap", columnGap: 30, rowGap: 20, marginTop: 28 },
});
