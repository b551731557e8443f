import { memo, useState } from "react";
import { StyleSheet, Text } from "react-native";
import { FormInput, fieldTexts, ItemInputContainer } from "@/features/selling/fields/blocks";
import { PRICE_DIGITS, toAmount } from "@/features/selling/fields/typing";
import { useHasError } from "@/features/selling/form/formState";
import { playHaptic } from "@/platform/haptics";
import { type Draft, handleUpdateSellingItem, useDraft } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertNumberToKorean } from "@/ui/format/enteredNumber";
import { transCommaNumber } from "@/ui/format/number";

const MAX_LENGTH = transCommaNumber("9".repeat(PRICE_DIGITS)).length;
const MIN_AMOUNT_IN_WORDS = 10_000;

const amounts = {
  price: {
    read: ({ price }: Draft) => price ?? 0,
    write: (price: number): Draft => ({ price }),
  },
  whenPurchasePrice: {
    read: ({ whenPurchasePrice }: Draft) => whenPurchasePrice?.amount ?? 0,
    write: (amount: number): Draft => ({ whenPurchasePrice: { amount, currencyType: "KRW" } }),
  },
};

interface ItemPriceTextFieldProps {
  field: keyof typeof amounts;
  placeholder: string;
}

/** An amount in won. From 10,000 won, it is also shown in Korean words. */
export const ItemPriceTextField = memo(function ItemPriceTextField({ field, placeholder }: ItemPriceTextFieldProps) {
  const amount = useDraft(amounts[field].read);
  const [isFocused, setIsFocused] = useState(false);

  function change(text: string) {
    const typed = toAmount(text);
    if (typed === undefined) return;
    handleUpdateSellingItem(amounts[field].write(typed));
    playHaptic("impactLight");
  }

  return (
    <ItemInputContainer error={useHasError(field)}>
      <Text style={isFocused || amount > 0 ? fieldTexts.value : fieldTexts.placeholder}>{"₩ "}</Text>
      <FormInput
        placeholder={placeholder}
        value={amount ? transCommaNumber(amount) : ""}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={MAX_LENGTH}
        style={styles.input}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {amount >= MIN_AMOUNT_IN_WORDS && <Text style={styles.reading}>{`${convertNumberToKorean(amount)}원`}</Text>}
    </ItemInputContainer>
  );
});

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0 },
  reading: {
    ...fonts.bodyText.regular13,
    position: "absolute",
    right: 12,
    pointerEvents: "none",
    color: colors.gray.gray600,
  },
});
