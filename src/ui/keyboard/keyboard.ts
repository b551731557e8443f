import { makeVar } from "@apollo/client";

export const keyboardVar = makeVar(false);
/** The keyboard's height. Null while it is hidden. */
export const keyboardHeightVar = makeVar<number | null>(null);

/** Shows the bar above the keyboard. Its button has the text "확인" or an icon. */
export const kbDismissVisible = makeVar(false);
export const kbDismissConfirmText = makeVar(false);

/** @notUsedYet */
export function getKeyboardHeight(): number {
  return keyboardHeightVar() ?? 0;
}

export enum EnumPriceEditInputAction {
  Open = 0,
  Submit = 1,
  Cancel = 2,
}

interface PriceEdit {
  action: EnumPriceEditInputAction;
  value: number;
}

const noPriceEdit: PriceEdit = { action: EnumPriceEditInputAction.Cancel, value: 0 };

/**
 * Opens the price editor (`Open`) and contains its result (`Submit` or `Cancel`). Read a `Submit` immediately, because
 * closing the keyboard resets it.
 */
export const handlePriceEditInput = makeVar(noPriceEdit);

export function keyboardOpen(height: number) {
  keyboardVar(true);
  keyboardHeightVar(height);
}

export function handleKeyboardClose() {
  keyboardVar(false);
  kbDismissConfirmText(false);
  keyboardHeightVar(null);
  handlePriceEditInput(noPriceEdit);
}
