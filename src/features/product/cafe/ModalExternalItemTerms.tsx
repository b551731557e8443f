import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { TRADING_RULES, USED_CONDITION } from "@/features/cafe/cafeSettings";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { Heading } from "@/ui/heading/Heading";
import { getOpenerAction, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";

/** Asks the user to accept the cafe's rules before the first purchase there. */
export function ModalExternalItemTerms() {
  const [isChecked, setIsChecked] = useState(false);
  const navigate = useTypeCastedNavigate();

  const link = (
    text: string,
    screen: "ScreenOradelTransactionRulesWebView" | "ScreenOradelUsedConditionNoticeWebView",
    path: string,
  ) => (
    <Text
      role="link"
      style={styles.link}
      onPress={() => {
        handleCloseBottomModal();
        navigate(screen, { path });
      }}
    >
      {text}
    </Text>
  );

  const continueToCafe = () => getOpenerAction()?.();

  return (
    <View style={styles.sheet}>
      <Heading style={styles.title}>아래 내용을 확인해 주세요.</Heading>
      <View style={styles.row}>
        <Text style={styles.text}>
          해당 상품은 '오라델' 네이버 카페에서 판매중인 상품으로 거래 시 오라델 카페의 거래 규정을 따릅니다.
        </Text>
        <CheckBox
          size="large"
          name="확인하였습니다"
          checked={isChecked}
          reach={10}
          onPress={() => setIsChecked(!isChecked)}
        />
      </View>
      <Text style={styles.confirmation}>
        {link("오라델 카페 거래 규정", EnumScreenNames.ScreenOradelTransactionRulesWebView, TRADING_RULES)} 및{" "}
        {link("중고 상태 관련 공지사항", EnumScreenNames.ScreenOradelUsedConditionNoticeWebView, USED_CONDITION)}을
        확인하였습니다.
      </Text>
      <FixedBottomSheetCTA
        btnName="확인"
        disabled={!isChecked}
        borderRadius={2}
        outSidePadding={styles.foot}
        onPress={continueToCafe}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 10, paddingHorizontal: 20 },
  title: { ...fonts.label.semiBold18, marginBottom: 16, color: colors.gray.gray900 },
  row: { flexDirection: "row", alignItems: "center", gap: 24 },
  text: { ...fonts.bodyText.regular14, flex: 1, color: colors.gray.gray900 },
  confirmation: { ...fonts.bodyText.regular13, marginTop: 12, color: colors.gray.gray700 },
  link: { color: colors.blue.blue800, textDecorationLine: "underline" },
  foot: { paddingVertical: 20 },
});
