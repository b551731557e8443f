import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { IconProps } from "@/assets/icons/createIcon";
import {
  IconGradeDiamond,
  IconGradeGold,
  IconGradePlatinum,
  IconGradePremium,
  IconGradeSilver,
  IconGradeWhite,
} from "@/assets/icons/seller";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { NOTION_SELLER_GRADE, THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { PressArea } from "@/ui/press/PressArea";

const grades: Partial<Record<string, { name: string; Icon: ComponentType<IconProps> }>> = {
  WHITE: { name: "White", Icon: IconGradeWhite },
  SILVER: { name: "Silver", Icon: IconGradeSilver },
  PLATINUM: { name: "Platinum", Icon: IconGradePlatinum },
  PREMIUM: { name: "Premium", Icon: IconGradePremium },
  GOLD: { name: "Gold", Icon: IconGradeGold },
  DIAMOND: { name: "Diamond", Icon: IconGradeDiamond },
};

const getSellerGrade = (type?: string | null) => (type ? grades[type] : undefined);

/** The user's seller grade, with a link to the benefits of each grade. */
export function BottomSellerLevel() {
  const navigation = useFrontNavigation();
  const { disableFaq } = useAtomValue(serverlessServiceControllerAtom);
  const user = useReactiveVar(userVar);
  const type = user?.isCertified ? user.userCertificationType : undefined;
  const grade = getSellerGrade(type);

  function showBenefits() {
    if (disableFaq) return handleOpenStackWebview(NOTION_SELLER_GRADE);
    handleCloseBottomModal();
    linkNavigator(navigation).push("ScreenCommonWebView", { path: `${THE_FAQ}#판매자 등급과 혜택이 어떻게 되나요?` });
  }

  return (
    <>
      <BottomSheetHeaderGeneral title="판매자 등급" />
      <View style={styles.box}>
        <Text style={styles.caption}>나의 판매자 등급</Text>
        {grade && <grade.Icon />}
        <Text style={styles.name}>{type ? grade?.name : "인증 전"}</Text>
      </View>
      <PressArea dims style={styles.benefits} onPress={showBenefits}>
        <Text style={styles.benefitsText}>판매자 등급별 혜택 보기</Text>
      </PressArea>
    </>
  );
}

const { gray } = colors;
const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    gap: 8,
    marginHorizontal: 20,
    paddingVertical: 24,
    borderRadius: 4,
    backgroundColor: gray.gray100,
  },
  caption: { ...fonts.body.l14, color: gray.gray700 },
  name: { ...fonts.title.b20, color: gray.gray900 },
  benefits: {
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    marginVertical: 16,
    marginHorizontal: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: gray.gray400,
  },
  benefitsText: { ...fonts.body.m15, color: gray.gray900 },
});
