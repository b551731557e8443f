import { memo, useState } from "react";
import { StyleSheet } from "react-native";
import { FormInput } from "@/features/selling/fields/blocks";
import { DESCRIPTION_TEMPLATE, emptyIfBlank, isUnchangedTemplate } from "@/features/selling/fields/typing";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";

const setDescription = (description: string) => handleUpdateSellingItem({ description });

/** Shows a template in an empty description on focus. It is saved only after the seller has added something. */
export const ItemDescTextField = memo(function ItemDescTextField() {
  const { description, change, onFocus, onBlur } = useItemDescTextField();

  return (
    <FormInput
      multiline
      aria-label="상품 설명"
      placeholder={DESCRIPTION_TEMPLATE}
      value={description}
      returnKeyType="next"
      style={styles.input}
      onChangeText={change}
      onFocus={onFocus}
      onBlur={onBlur}
    />
  );
});

export function useItemDescTextField() {
  // Undefined until the draft is loaded. The template must not replace a text that has not loaded yet.
  const description = useDraft((draft) => draft.description);
  // Not a part of the draft, because it would replace a text that was written on another phone.
  const [hasTemplate, setHasTemplate] = useState(false);

  return {
    description: description || (hasTemplate ? DESCRIPTION_TEMPLATE : ""),
    change(text: string) {
      setHasTemplate(false);
      setDescription(emptyIfBlank(text));
    },
    onFocus: () => setHasTemplate(description === ""),
    onBlur() {
      setHasTemplate(false);
      if (isUnchangedTemplate(description ?? "")) setDescription("");
    },
  };
}

const styles = StyleSheet.create({ input: { minHeight: 160, textAlignVertical: "top" } });
