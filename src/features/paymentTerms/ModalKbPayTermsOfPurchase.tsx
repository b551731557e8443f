import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnMoreSmall } from "@/assets/icons/arrows";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { defaultKbPayTerms, kbPayTermsOfPurchaseVar } from "@/state/buying/brandPay";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { handleCloseModalBottomInPageWithCallback } from "@/ui/overlay/inPageModal/bottomModalInPage";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { PressArea } from "@/ui/press/PressArea";

export function ModalKbPayTermsOfPurchase() {
  const terms = useReactiveVar(kbPayTermsOfPurchaseVar);
  const isAllAgreed = terms.every(({ active }) => active);
  const navigate = useTypeCastedNavigate();
  useEffect(() => () => void kbPayTermsOfPurchaseVar(defaultKbPayTerms), []);

  const toggleAll = () => kbPayTermsOfPurchaseVar(terms.map((term) => ({ ...term, active: !isAllAgreed })));
  const toggle = (id: string) =>
    kbPayTermsOfPurchaseVar(terms.map((term) => (term.id === id ? { ...term, active: !term.active } : term)));

  return (
    <>
      <BottomSheetHeaderGeneral title="KBpay 이용을 위한 동의" />
      <View style={styles.lines}>
        <CheckBox
          label="전체 동의하기"
          checked={isAllAgreed}
          style={styles.all}
          labelStyle={fonts.label.semiBold15}
          onPress={toggleAll}
        />
        {terms.map(({ id, title, active, link }) => (
          <View key={id} style={styles.row}>
            <CheckBox label={title} checked={active} reach={8} onPress={() => toggle(id)}>
              <View />
            </CheckBox>
            <PressArea
              role="link"
              style={styles.row}
              onPress={() => navigate(EnumScreenNames.ScreenCommonWebView, { path: link, headerTitle: title })}
            >
              <Text style={styles.title}>{title}</Text>
              <BtnMoreSmall />
            </PressArea>
          </View>
        ))}
      </View>
      <FixedBottomSheetCTA btnName="다음" disabled={!isAllAgreed} onPress={handleCloseModalBottomInPageWithCallback} />
    </>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 16, paddingHorizontal: 20, paddingBottom: 16 },
  all: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  row: { flexDirection: "row", alignItems: "center" },
  title: { ...fonts.bodyText.regular14, marginRight: 4, color: colors.gray.gray800 },
});
