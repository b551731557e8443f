import type { ComponentType } from "react";
import type { IconProps } from "@/assets/icons/createIcon";
import { IconGradeWhite } from "@/assets/icons/seller";
import { IconGradeSilver } from "@/assets/icons/seller";
import { IconGradePlatinum } from "@/assets/icons/seller";
import { IconGradePremium } from "@/assets/icons/seller";
import { IconGradeGold } from "@/assets/icons/seller";
import { IconGradeDiamond } from "@/assets/icons/seller";
import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { useReactiveVar } from "@apollo/client/react";
import { userVar } from "@/state/person/session";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { NOTION_SELLER_GRADE } from "@/navigation/links/webPages";
import { handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { linkNavigator } from "@/routes/linkNavigator";
import { THE_FAQ } from "@/navigation/links/webPages";
import { BottomSheetHeaderGeneral } from "@/ui/popup/sheet/header";
import { View } from "react-native";
import { Text } from "react-native";
import { PressArea } from "@/ui/press/PressArea";
import { colors } from "@/tokens/colors";
import { StyleSheet } from "react-native";
import { fonts } from "@/tokens/fonts";

const grades: Partial<Record<string, { name: string; Icon: ComponentType<IconProps> }>> = {
  WHITE: { name: "White", Icon: IconGradeWhite },
  SILVER: { name: "Silver", Icon: IconGradeSilver },
  PLATINUM: { name: "Platinum", Icon: IconGradePlatinum },
  PREMIUM: { name: "Premium", Icon: IconGradePremium },
  GOLD: { name: "Gold", Icon: IconGradeGold },
  DIAMOND: { name: "Diamond", Icon: IconGradeDiamond },
};

/** The person's grade as a seller, and the way to what the grades bring. */
export function BottomSellerLevel() {
  const navigation = useNavigation();
  const { disableFaq } = useAtomValue(serverlessServiceControllerAtom);
  const user = useReactiveVar(userVar);
  const type = user?.isCertified ? user.userCertificationType : undefined;
  const grade = type && grades[type];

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
  box: { alignItems: "center", gap: 8, marginHorizontal: 20, paddingVertical: 24, borderRadius: 4, backgroundColor: gray.gray100 },
  caption: { ...fonts.body.l14, color: gray.gray700 },
  name: { ...fonts.title.b20, color: gray.gray900 },
  benefits: { height: 48, alignItems: "center", justifyContent: "center", marginVertical: 16, marginHorizontal: 20, borderWidth: 1, borderRadius: 4, borderColor: gray.gray400 },
  benefitsText: { ...fonts.body.m15, color: gray.gray900 },
});
