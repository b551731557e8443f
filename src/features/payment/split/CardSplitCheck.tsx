import { useAtomValue } from "jotai";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { IssuerMark } from "@/assets/icons/payment/IssuerMark";
import { labelOf, MIN_INSTALLMENT_AMOUNT, splitInstallments } from "@/features/payment/installments";
import { MIN_PART_AMOUNT, type SplitPayRow, withAmount } from "@/features/payment/split/splitRows";
import { serverlessCardPromotionAtom } from "@/state/remoteSwitches/cardPromotion";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";
import { getBrandPayIconBank, getBrandPayIconCard } from "@/ui/payment/payIcons";

interface CardSplitCheckProps {
  row: SplitPayRow;
  /** The sum of all rows exceeds the total. */
  isOverTotal: boolean;
  onChange: (row: SplitPayRow) => void;
  onFocus: () => void;
}

export function CardSplitCheck({ row, isOverTotal, onChange, onFocus }: CardSplitCheckProps) {
  const { method, isSelected, amount, installment } = row;
  const installments = splitInstallments(method, useAtomValue(serverlessCardPromotionAtom));
  const picture = method.bankType ? getBrandPayIconBank(method.bankType) : getBrandPayIconCard(method.cardType);
  const amountStyle = [styles.amount, (isOverTotal || amount < MIN_PART_AMOUNT) && styles.wrong];

  return (
    <View style={styles.card}>
      <View style={styles.firstLine}>
        <IssuerMark picture={picture} size={36} />
        <View style={styles.names}>
          <Text style={styles.name}>{method.name}</Text>
          <Text style={styles.number}>{method.number}</Text>
        </View>
        <CheckBox
          size="large"
          name={method.name}
          checked={isSelected}
          reach={30}
          onPress={() => onChange({ ...row, amount: 0, isSelected: !isSelected })}
        />
      </View>
      {isSelected && (
        <View style={styles.amountLine}>
          <TextInput
            aria-label={`${method.name} 결제 금액`}
            keyboardType="number-pad"
            maxLength={15}
            placeholder="금액입력"
            placeholderTextColor={colors.context.placeholder}
            value={amount ? transCommaNumber(amount) : ""}
            style={[amountStyle, styles.field]}
            onChangeText={(text) => onChange(withAmount(row, Number(getNumericString(text))))}
            onFocus={onFocus}
          />
          {amount > 0 && <Text style={amountStyle}>원</Text>}
        </View>
      )}
      {isSelected && installments.length > 0 && (
        <Dropdown
          virtualAccount
          datas={installments}
          placeholder="일시불"
          selectedValue={labelOf(installments, installment)}
          setSelectedValue={({ value }) => onChange({ ...row, installment: value })}
          disabled={amount < MIN_INSTALLMENT_AMOUNT || isOverTotal}
        />
      )}
    </View>
  );
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: gray.gray100 },
  firstLine: { flexDirection: "row", alignItems: "center", gap: 8 },
  names: { flex: 1, marginLeft: 4 },
  name: { ...fonts.label.semiBold15, color: gray.gray900 },
  number: { ...fonts.bodyText.regular13, color: gray.gray600 },
  amountLine: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    borderBottomWidth: 1,
    borderBottomColor: gray.gray400,
  },
  amount: { fontFamily: fonts.label.semiBold20.fontFamily, fontSize: 20, color: gray.gray800 },
  field: { flex: 1, minWidth: 0, height: 44, textAlign: "right" },
  wrong: { color: red.red800 },
});
