import { memo } from "react";
import { StyleSheet } from "react-native";
import { FormInput } from "@/features/selling/fields/blocks";
import { DESCRIPTION_TEMPLATE, emptyIfBlank, isUnchangedTemplate } from "@/features/selling/fields/typing";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";

const setDescription = (description: string) => handleUpdateSellingItem({ description });

/** Inserts a template into an empty description on focus, and removes it on blur if nothing was added. */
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
      onChangeText={(text) => setDescription(emptyIfBlank(text))}
      onFocus={onFocus}
      onBlur={onBlur}
    />
  );
});

function useItemDescTextField() {
  // Undefined until the draft is loaded. The template must not replace a text that has not loaded yet.
  const description = useDraft((draft) => draft.description);

  return {
    description: description ?? "",
    onFocus: () => description === "" && setDescription(DESCRIPTION_TEMPLATE),
    onBlur: () => isUnchangedTemplate(description ?? "") && setDescription(""),
  };
}

const styles = StyleSheet.create({ input: { minHeight: 160, textAlignVertical: "top" } });
