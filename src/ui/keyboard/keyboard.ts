import { makeVar } from "@apollo/client";

export const keyboardVar = makeVar(false);
/** Height from the keyboard's last appearance; null while it is hidden. */
export const keyboardHeightVar = makeVar<number | null>(null);

/** Raises the bar above the keyboard; its button reads "확인" or shows an icon. */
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
 * Asks the price editor above the keyboard for a new price (`Open`) and carries its answer back. Read a `Submit` when
 * it comes: hiding the keyboard takes it away.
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
