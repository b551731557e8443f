import { StyleSheet, Text, View } from "react-native";
import { ImgChuseokBanner, ImgcardpromoBanner } from "@/assets/images/popup";
import { isNoticeViewVar, saveCancleRevengeShoppingVar } from "@/state/shell/sheets";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { handleModalVarDismissPop } from "@/ui/overlay/confirmPopup/confirmPopup";
import { PopupButton } from "@/ui/overlay/layer/PopupButton";
import { PopupSubTitle, PopupTitle } from "@/ui/overlay/popup/blocks";
import { PressArea } from "@/ui/press/PressArea";

/** A promotional image with a close button. */
export function PopupBottom() {
  return (
    <View>
      <ImgcardpromoBanner />
      <PressArea dims reach={8} style={[styles.button, styles.promo]} onPress={handleModalVarDismissPop}>
        <Text style={styles.promoLabel}>닫기</Text>
      </PressArea>
    </View>
  );
}

export const PopupImage2 = PopupBottom;

/** A holiday greeting. */
export function PopupEndImage() {
  const acknowledge = () => {
    isNoticeViewVar(true);
    saveCancleRevengeShoppingVar(true);
    handleModalVarDismissPop();
  };

  return (
    <View>
      <ImgChuseokBanner />
      <PressArea dims reach={8} style={[styles.button, styles.season]} onPress={acknowledge}>
        <Text style={styles.seasonLabel}>확인</Text>
      </PressArea>
    </View>
  );
}

const delay = {
  title: "검수 지연에 대한\n양해를 부탁드립니다.",
  text: "모든 인력이 최선을 다해 검수를\n진행하여 빠르게 정상화할 수 있도록\n노력하겠습니다.",
};

/** Informs about delayed inspections. */
export function PopupDelay() {
  return (
    <View style={styles.delay}>
      <PopupTitle>{delay.title}</PopupTitle>
      <PopupSubTitle>{delay.text}</PopupSubTitle>
      <PopupButton label="확인" variant="black" style={styles.delayButton} onPress={handleModalVarDismissPop} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    bottom: 21,
    alignSelf: "center",
    width: 90,
    alignItems: "center",
    justifyContent: "center",
  },
  promo: { height: 30, borderRadius: 1, backgroundColor: "#185a39" },
  promoLabel: { fontFamily: "Pretendard-Bold", fontSize: 11, lineHeight: 17, color: colors.white },
  season: { height: 31, borderWidth: 0.4, borderColor: colors.white, backgroundColor: "#2a2c59" },
  seasonLabel: { ...fonts.body.m12, color: colors.white },
  delay: { width: 279, padding: 30, alignItems: "center", borderRadius: 2, backgroundColor: colors.white },
  delayButton: { maxWidth: 105, marginTop: 24, paddingVertical: 12, paddingHorizontal: 40 },
});
