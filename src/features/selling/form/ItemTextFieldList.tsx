import { memo, type RefObject } from "react";
import { type ScrollView, StyleSheet, Text, View } from "react-native";
import { SellerCommissionAccordian } from "@/features/selling/estimate/SellerCommissionAccordian";
import { ItemSelectBoxColor } from "@/features/selling/fields/colors/ItemSelectBoxColor";
import { ItemDescTextField } from "@/features/selling/fields/ItemDescTextField";
import { ItemDirectTextField } from "@/features/selling/fields/ItemDirectTextField";
import { ItemNameTextField } from "@/features/selling/fields/ItemNameTextField";
import { ItemPriceTextField } from "@/features/selling/fields/ItemPriceTextField";
import { ItemSelectBoxCondition } from "@/features/selling/fields/ItemSelectBoxCondition";
import { ItemSelectDatePicker } from "@/features/selling/fields/ItemSelectDatePicker";
import { PurchasePlaceField, SubNameField } from "@/features/selling/fields/ItemTextField";
import { useSubmit } from "@/features/selling/submit/useSubmit";
import { useDraft } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";

interface ScrollRefProps {
  scrollRef: RefObject<ScrollView | null>;
}

/** Each field subscribes only to its own part of the draft, so that typing does not render the others. */
export const ItemTextFieldList = memo(function ItemTextFieldList({ scrollRef }: ScrollRefProps) {
  const hasName = useDraft(({ name }) => Boolean(name));
  const hasPrice = useDraft(({ price }) => Boolean(price));
  const isUnused = useDraft(({ condition }) => condition === "SS");

  return (
    <View style={styles.fields}>
      <ItemNameTextField />
      {hasName && <SubNameField />}
      <ItemSelectBoxCondition />
      <ItemPriceTextField field="price" placeholder="가격 (배송비 포함)" />
      {hasPrice && <SellerCommissionAccordian />}

      <Text role="heading" style={styles.title}>
        구입 정보
      </Text>
      <ItemSelectDatePicker />
      <PurchasePlaceField />
      <ItemPriceTextField field="whenPurchasePrice" placeholder="구입 가격" />

      <Text role="heading" style={styles.title}>
        상세 정보
      </Text>
      <ItemSelectBoxColor />
      {isUnused && <Text style={styles.note}>SS등급의 경우 부속품의 하자와 오염 상태도 기재해주세요.</Text>}
      <ItemDescTextField />
      <ItemDirectTextField />

      <SubmitButton scrollRef={scrollRef} />
    </View>
  );
});

function SubmitButton({ scrollRef }: ScrollRefProps) {
  const [submit, isSubmitting] = useSubmit(scrollRef);
  return (
    <View style={styles.foot}>
      <VeskButton text="등록하기" sizeType="XXLarge" isLoading={isSubmitting} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20 },
  title: { ...fonts.label.bold15, marginTop: 40, marginBottom: 4, color: colors.gray.gray900 },
  note: { ...fonts.bodyText.regular13, marginTop: 16, color: colors.red.red800 },
  foot: { flexDirection: "row", paddingVertical: 20 },
});
