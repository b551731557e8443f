import { StyleSheet, Text, View } from "react-native";
import { IconOrderClipboard } from "@/assets/icons/things";
import { TotalAmount } from "@/features/payment/TotalAmount";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { translateBankTypeToName } from "@/ui/format/banks";
import { Heading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

export function accountLine(account?: {
  virtualBankAccountType: string | null;
  virtualBankAccountNumber: string | null;
}) {
  return `${translateBankTypeToName(account?.virtualBankAccountType)} ${account?.virtualBankAccountNumber ?? ""}`;
}

interface DepositPanelProps {
  heading: string;
  /** Absent after the account has expired. */
  account?: { line: string; holder: string };
  amount?: number;
  isChecking: boolean;
  onCopy: () => void;
  onCheck: () => void;
}

/** Shows the virtual account to which the buyer transfers the money. */
export function DepositPanel({ heading, account, amount, isChecking, onCopy, onCheck }: DepositPanelProps) {
  return (
    <View style={styles.panel}>
      <Heading style={styles.heading}>{heading}</Heading>
      <View style={styles.box}>
        {account ? (
          <>
            <View style={styles.row}>
              <Text style={styles.account}>{account.line}</Text>
              <PressArea label="계좌번호 복사" reach={14} onPress={onCopy}>
                <IconOrderClipboard />
              </PressArea>
            </View>
            <Text style={styles.plain}>{account.holder}</Text>
          </>
        ) : (
          <Text style={styles.plain}>30분이 지나 가상계좌가 만료되었습니다.</Text>
        )}
      </View>
      <View style={styles.row}>
        {amount !== undefined && <TotalAmount amount={amount} />}
        <VeskButton
          text="입금확인"
          sizeType="XLarge"
          isLoading={isChecking}
          customContainerStyle={styles.check}
          onPress={onCheck}
        />
      </View>
    </View>
  );
}

const { gray, green } = colors;

const styles = StyleSheet.create({
  panel: { gap: 20, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 12 },
  heading: { ...fonts.label.semiBold20, color: gray.gray900, fontVariant: ["tabular-nums"] },
  box: { gap: 4, padding: 16, backgroundColor: gray.gray100 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  account: { ...fonts.label.semiBold16, flexShrink: 1, color: gray.gray900 },
  plain: { ...fonts.bodyText.regular14, color: gray.gray700 },
  check: { backgroundColor: green.green800 },
});
