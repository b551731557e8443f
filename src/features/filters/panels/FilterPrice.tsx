import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type PriceDto, PriceDto_Currency } from "@/api/protocol/records/price";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { appliedScreen } from "@/features/filters/filterEvents";
import { amountOf, isUpsideDown, priceField, priceTitle, typedPrice } from "@/features/filters/panels/priceFields";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { hasNotch } from "@/platform/device";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { ToastMessageExistWhenUnmount } from "@/ui/toast/ToastMessageExistWhenUnmount";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

const LONGEST = 10;

const won = (amount: number): PriceDto => ({ amount, currency: PriceDto_Currency.KRW });

export function FilterPrice({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const [least, setLeast] = useState(priceField(stored.price?.selectedMinPriceAmount?.amount));
  const [most, setMost] = useState(priceField(stored.price?.selectedMaxPriceAmount?.amount));
  const { bottom } = useSafeAreaInsets();
  const logEvent = useLogEvent();

  function reset() {
    setLeast("");
    setMost("");
  }

  function onApply() {
    if (isUpsideDown(least, most)) {
      handleOpenToastMessage("최소금액이 최대금액보다 높습니다.");
      return;
    }
    const [price_min, price_max] = [amountOf(least), amountOf(most)];
    logEvent({
      event_id: EnumBrazeEventIds.TapPriceFilterApply,
      screen: appliedScreen(filterType),
      price_min,
      price_max,
    });
    apply({
      price: {
        buttonTitle: priceTitle(least, most),
        selectedMinPriceAmount: won(price_min),
        selectedMaxPriceAmount: won(price_max),
      },
    });
  }

  return (
    <View style={[styles.panel, { height: hasNotch() ? 192 : 208, paddingBottom: bottom }]}>
      <View style={styles.fields}>
        <PriceField label="최소금액" value={least} onChange={setLeast} />
        <Text style={styles.unit}>~</Text>
        <PriceField label="최대금액" value={most} onChange={setMost} />
      </View>
      <FilterBottomSheetFooter
        resetButton={{ title: "초기화", active: Boolean(least || most), onPress: reset }}
        applyButton={{ title: "적용하기", onPress: onApply }}
      />
      <ToastMessageExistWhenUnmount />
    </View>
  );
}

interface PriceFieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
}

function PriceField({ label, value, onChange }: PriceFieldProps) {
  return (
    <View style={styles.field}>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={colors.context.placeholder}
        inputMode="numeric"
        maxLength={LONGEST}
        value={value}
        onChangeText={(text) => onChange(typedPrice(text))}
        style={styles.input}
      />
      <Text style={styles.unit}>만원</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { justifyContent: "space-between" },
  fields: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20 },
  field: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray400,
  },
  input: { ...fonts.body.m16, flex: 1, minWidth: 0, height: 44, color: colors.gray.gray900, outlineWidth: 0 },
  unit: { ...fonts.body.m15, color: colors.gray.gray900 },
});
