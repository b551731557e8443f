/*
 * Builds components that show a payment mark beside its name, by binding a picture, a text and an
 * optional font in `createLogo`.
 */
import { StyleSheet, Text, View } from "react-native";
import { IssuerMark } from "@/assets/icons/payment/IssuerMark";
import { type IssuerPicture, KakaoBank, KBBank, NaverPay, Payco, QuickTransfer } from "@/assets/icons/payment/issuers";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

/** Creates the logo and name of a payment method. */
function createLogo(picture: IssuerPicture, name: string, font = fonts.label.semiBold13) {
  // `styles` is read when the component renders. Reading it directly in `createLogo` would fail,
  // because the exports below call that function before `styles` is assigned.
  return () => (
    <View style={styles.logo}>
      <IssuerMark picture={picture} size={22} />
      <Text style={[font, styles.name]}>{name}</Text>
    </View>
  );
}

export const ImgOrderNaverpay = createLogo(NaverPay, "네이버페이");
export const ImgOrderKakaopay = createLogo(KakaoBank, "카카오페이");
export const ImgOrderKbpay = createLogo(KBBank, "KB Pay");
export const ImgOrderPayco = createLogo(Payco, "PAYCO");
export const ImgQuickTransfer = createLogo(QuickTransfer, "퀵계좌이체", fonts.bodyText.medium15);

const styles = StyleSheet.create({
  logo: { flexDirection: "row", alignItems: "center", gap: 5 },
  name: { color: colors.gray.gray900 },
});
