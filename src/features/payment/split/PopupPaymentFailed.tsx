import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { IssuerMark } from "@/assets/icons/payment/IssuerMark";
import { splitPayErrorVar } from "@/state/buying/brandPay";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { getBrandPayIconBank } from "@/ui/payment/payIcons";

const messageColors = { success: colors.green.green700, failed: colors.red.red800 };

/** Shows the result of each part of a split payment. */
export function PopupPaymentFailed() {
  const { splitPayError } = useReactiveVar(splitPayErrorVar);
  return (
    <View style={styles.body}>
      <View role="list" style={styles.rows}>
        {splitPayError.map(({ id, bank, type, message }) => (
          <View key={id} role="listitem" style={styles.row}>
            <IssuerMark picture={getBrandPayIconBank(bank)} size={26} />
            <Text style={[styles.message, { color: type ? messageColors[type] : colors.black }]}>{message}</Text>
          </View>
        ))}
      </View>
      <Text style={styles.notice}>
        결제에 성공한 계좌/카드는 자동으로 승인 취소되며, 최대 5분 정도 소요될 수 있습니다.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: "stretch", gap: 16, marginTop: 16, paddingHorizontal: 12 },
  rows: { gap: 12, paddingVertical: 16, borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.gray.gray300 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  message: { ...fonts.body.l14, flex: 1 },
  notice: { ...fonts.body.l14, color: colors.gray.gray800 },
});
