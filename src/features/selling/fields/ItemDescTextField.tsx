import { memo } from "react";
import { StyleSheet } from "react-native";
import { FormInput } from "@/features/selling/fields/blocks";
import { DESCRIPTION_TEMPLATE, isBareTemplate, unlessBlank } from "@/features/selling/fields/typing";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";

const describe = (description: string) => handleUpdateSellingItem({ description });

/** An empty description offers three prepared lines to write into, and drops them again if nothing was written. */
export const ItemDescTextField = memo(function ItemDescTextField() {
  const { description, onFocus, onBlur } = useItemDescTextField();

  return (
    <FormInput
      multiline
      aria-label="상품 설명"
      placeholder={DESCRIPTION_TEMPLATE}
      value={description}
      returnKeyType="next"
      style={styles.input}
      onChangeText={(text) => describe(unlessBlank(text))}
      onFocus={onFocus}
      onBlur={onBlur}
    />
  );
});

function useItemDescTextField() {
  // Absent until the draft is loaded: the template must not take the place of a text that is still to come.
  const description = useDraft((draft) => draft.description);

  return {
    description: description ?? "",
    onFocus: () => description === "" && describe(DESCRIPTION_TEMPLATE),
    onBlur: () => isBareTemplate(description ?? "") && describe(""),
  };
}

const styles = StyleSheet.create({ input: { minHeight: 160, textAlignVertical: "top" } });
