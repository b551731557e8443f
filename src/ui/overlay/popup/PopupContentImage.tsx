/*
 * Shows a fixed promotional image with two press areas below it. It reads nothing from the
 * payload, so titles, labels and actions have no effect in this category. Both areas call
 * `closePopup` directly, without the fade and without `cancelAction`.
 */
import { StyleSheet, Text, View } from "react-native";
import { ImgcardpromoBanner } from "@/assets/images/popup";
import { isNoticeViewVar, saveCancleRevengeShoppingVar } from "@/state/shell/sheets";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { closePopup } from "@/ui/overlay/popup/centerPopup";
import { PressArea } from "@/ui/press/PressArea";

/** A promotional image instead of the popup's box. */
export function PopupContentImage() {
  // Differs from the right area only in the two variables that it sets. They are set before the
  // popup closes, so code that runs on the change of `popupVar` already sees the new values.
  const acknowledge = () => {
    isNoticeViewVar(true);
    saveCancleRevengeShoppingVar(true);
    closePopup();
  };

  return (
    <View>
      <ImgcardpromoBanner />
      <View style={styles.bar}>
        <PressArea style={styles.half} onPress={acknowledge}>
          <Text style={styles.label}>오늘 다시 보지 않기</Text>
        </PressArea>
        <View style={styles.line} />
        <PressArea style={styles.half} onPress={closePopup}>
          <Text style={styles.label}>닫기</Text>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 46,
    flexDirection: "row",
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: colors.white,
  },
  half: { flex: 1, alignItems: "center", justifyContent: "center" },
  line: { width: 1, backgroundColor: colors.gray.gray300 },
  label: { ...fonts.body.m12, color: colors.gray.gray900 },
});
