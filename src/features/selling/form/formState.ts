import { makeVar } from "@apollo/client/cache";
import { useVarSelector } from "@/state/watchVar";

export type RequiredField = "photos" | "itemName" | "condition" | "price" | "whenPurchasePrice" | "subName";

const noError = { error: false };
const noErrors: Record<RequiredField, { error: boolean }> = {
  photos: noError,
  itemName: noError,
  condition: noError,
  price: noError,
  whenPurchasePrice: noError,
  subName: noError,
};

/** The required fields that were empty on submit. */
const essentialErrorVar = makeVar(noErrors);

export function handleUpdateEssentialError(field: RequiredField, error: boolean) {
  if (essentialErrorVar()[field].error !== error) essentialErrorVar({ ...essentialErrorVar(), [field]: { error } });
}

export function handleCleanEssentialError() {
  essentialErrorVar(noErrors);
}

export const useHasError = (field: RequiredField) => useVarSelector(essentialErrorVar, (errors) => errors[field].error);

export const SUB_NAME_HINT = "글 제목 내용 추가";

/** What the sub-name should contain for the draft's category, such as a shoe size. */
export const itemCategoryInputHelpResultVar = makeVar({ description: SUB_NAME_HINT, isRequired: false });

export function handleUpdateItemCategoryInputHelpResult(
  help: Partial<ReturnType<typeof itemCategoryInputHelpResultVar>>,
) {
  itemCategoryInputHelpResultVar({ ...itemCategoryInputHelpResultVar(), ...help });
}

/** True if the meeting place field has been focused since the last reminder. */
export const hasEverFocusedDirectInputVar = makeVar(false);

export const visibleSelectBoxColorModalVar = makeVar(false);
