import { StyleSheet, Text, View } from "react-native";
import { usePayButton } from "@/features/checkout/pay/usePayButton";
import { TotalAmount } from "@/features/payment/TotalAmount";
import type { Checkout } from "@/state/buying/checkout";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Spinner } from "@/ui/loading/Spinner";
import { PressArea } from "@/ui/press/PressArea";

export function PurchaseFloatingButton({ checkout }: { checkout: Checkout }) {
  const { label, isEnabled, onPress } = usePayButton(checkout);
  return (
    <View style={styles.bar}>
      <TotalAmount amount={checkout.purchase.payAmount} />
      <PressArea
        label={label}
        disabled={!isEnabled}
        aria-busy={checkout.btnLoading}
        style={[styles.button, !isEnabled && styles.disabled]}
        onPress={onPress}
      >
        {checkout.btnLoading ? <Spinner button /> : <Text style={styles.label}>{label}</Text>}
      </PressArea>
    </View>
  );
}

const { gray, black, white } = colors;

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: gray.gray300,
    backgroundColor: white,
  },
  button: {
    flex: 1,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    backgroundColor: black,
  },
  disabled: { backgroundColor: gray.gray400 },
  label: { ...fonts.label.semiBold16, color: white },
});
