import { makeVar } from "@apollo/client/cache";
import { useVarPart } from "@/state/watchVar";

export type EssentialField = "photos" | "itemName" | "condition" | "price" | "whenPurchasePrice" | "subName";

const fine = { error: false };
const allFine: Record<EssentialField, { error: boolean }> = {
  photos: fine,
  itemName: fine,
  condition: fine,
  price: fine,
  whenPurchasePrice: fine,
  subName: fine,
};

/** The fields that a submit found empty. */
const essentialErrorVar = makeVar(allFine);

export function handleUpdateEssentialError(field: EssentialField, error: boolean) {
  if (essentialErrorVar()[field].error !== error) essentialErrorVar({ ...essentialErrorVar(), [field]: { error } });
}

export function handleCleanEssentialError() {
  essentialErrorVar(allFine);
}

export const useIsMarked = (field: EssentialField) => useVarPart(essentialErrorVar, (marks) => marks[field].error);

export const SUB_NAME_HINT = "글 제목 내용 추가";

/** What the draft's category wants in the sub-name, such as a shoe's size. */
export const itemCategoryInputHelpResultVar = makeVar({ description: SUB_NAME_HINT, isRequired: false });

export function handleUpdateItemCategoryInputHelpResult(
  help: Partial<ReturnType<typeof itemCategoryInputHelpResultVar>>,
) {
  itemCategoryInputHelpResultVar({ ...itemCategoryInputHelpResultVar(), ...help });
}

/** The field for the meeting place has had the focus since the last reminder. */
export const hasEverFocusedDirectInputVar = makeVar(false);

export const visibleSelectBoxColorModalVar = makeVar(false);
