import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet } from "react-native";
import { FormInput, ItemInputContainer, ONE_PARAGRAPH } from "@/features/selling/fields/blocks";
import { emptyIfBlank } from "@/features/selling/fields/typing";
import { itemCategoryInputHelpResultVar, SUB_NAME_HINT, useHasError } from "@/features/selling/form/formState";
import { handleUpdateSellingItem, useDraft } from "@/state/selling/draft";
import { toPlainName } from "@/ui/format/text";

interface ItemTextFieldProps {
  placeholder: string;
  value: string;
  error?: boolean;
  onChangeText: (text: string) => void;
}

function ItemTextField({ error, ...input }: ItemTextFieldProps) {
  return (
    <ItemInputContainer error={error}>
      <FormInput {...ONE_PARAGRAPH} {...input} style={styles.input} />
    </ItemInputContainer>
  );
}

export function SubNameField() {
  return (
    <ItemTextField
      placeholder={useReactiveVar(itemCategoryInputHelpResultVar).description || SUB_NAME_HINT}
      value={useDraft(({ subName }) => subName ?? "")}
      error={useHasError("subName")}
      onChangeText={(text) => handleUpdateSellingItem({ subName: toPlainName(text) })}
    />
  );
}

export function PurchasePlaceField() {
  return (
    <ItemTextField
      placeholder="구입 장소"
      value={useDraft(({ whereToGetIt }) => whereToGetIt ?? "")}
      onChangeText={(text) => handleUpdateSellingItem({ whereToGetIt: emptyIfBlank(text) })}
    />
  );
}

const styles = StyleSheet.create({ input: { flex: 1 } });
