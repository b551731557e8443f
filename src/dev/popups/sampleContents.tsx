/*
 * Supplies two popup bodies: a guide for the main product photo and the result of a split payment.
 * The second one subscribes to `splitPayErrorVar` and draws a row for each part, with the mark of
 * the issuer and a message whose color depends on the outcome. When the variable holds no parts,
 * fixed samples take their place.
 */
import { useReactiveVar } from "@apollo/client/react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { IssuerMark } from "@/assets/icons/payment/IssuerMark";
import { ImgBackgroundRemovalGuide } from "@/assets/images/popup";
import type { SplitPayOutcome } from "@/state/buying/brandPay";
import { splitPayErrorVar } from "@/state/buying/brandPay";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PopupContentContainer, PopupText, PopupTitle } from "@/ui/overlay/popup/blocks";
import { getBrandPayIconBank } from "@/ui/payment/payIcons";

export function PopupContentThumbnail() {
  return (
    <PopupContentContainer>
      <ImgBackgroundRemovalGuide />
      <PopupTitle style={styles.title}>대표 사진 썸네일</PopupTitle>
      <PopupText>사각 프레임에 상품이 들어오도록 크기를 조정해주세요. 배경은 자동으로 제거됩니다!</PopupText>
    </PopupContentContainer>
  );
}

/**
 * Covers each color once: success, failure, and a part without a `type`. The samples have no
 * `bank`, so the icon lookup receives `undefined` for them.
 */
const sampleParts: SplitPayOutcome[] = [
  { id: 1, type: "success", message: "결제성공" },
  { id: 2, type: "failed", message: "결제 실패 (한도 초과보다 길어 질 수도 있음" },
  { id: 3, message: "미결제" },
];
/**
 * Needs a key for each `type` a part can have. `unpaid` also serves parts without a `type`, so the
 * third sample is drawn in `gray900`.
 */
const messageColors = { success: colors.green.green700, failed: colors.red.red800, unpaid: colors.gray.gray900 };

/** Shows the last split payment that failed, or sample data. */
export function PopupContentOrderFailed() {
  // The samples are used only for an empty list and are never mixed with real parts: one real part
  // gives one row. The ids are the row keys, so they must be unique within a list.
  const { splitPayError } = useReactiveVar(splitPayErrorVar);

  return (
    <View style={styles.wide}>
      <PopupTitle>결제에 실패했습니다.</PopupTitle>
      <ScrollView style={styles.parts}>
        {(splitPayError.length > 0 ? splitPayError : sampleParts).map(({ id, bank, type, message }) => (
          <View key={id} style={styles.part}>
            <IssuerMark picture={getBrandPayIconBank(bank)} size={26} />
            <Text style={[styles.message, { color: messageColors[type ?? "unpaid"] }]}>{message}</Text>
          </View>
        ))}
      </ScrollView>
      <PopupText small color={colors.gray.gray600}>
        결제에 성공한 계좌/카드는 자동으로 승일 취소되며, 최대 5분 정도 소요될 수 있습니다.
      </PopupText>
    </View>
  );
}

/**
 * The maximum height of the list makes a long one scroll, so that it doesn't push the note below
 * it out of the popup.
 */
const styles = StyleSheet.create({
  title: { marginTop: 16 },
  wide: { alignSelf: "stretch" },
  parts: {
    maxHeight: 410,
    marginVertical: 12,
    paddingTop: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.gray.gray300,
  },
  part: { flexDirection: "row", alignItems: "center", gap: 8, marginBottom: 8 },
  message: { ...fonts.body.l13, flex: 1 },
});
