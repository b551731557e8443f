import { makeVar } from "@apollo/client/cache";

export const EnumBottomModalInPageCategory = { None: "None", KbPayTermsOfPurchase: "KbPayTermsOfPurchase" } as const;
export type EnumBottomModalInPageCategory =
  (typeof EnumBottomModalInPageCategory)[keyof typeof EnumBottomModalInPageCategory];

interface ModalBottomInPageState {
  open: boolean;
  category: EnumBottomModalInPageCategory;
  /** Called when the user has confirmed the content. */
  callback?: () => void;
}

const defaultModalBottomInPage: ModalBottomInPageState = { open: false, category: "None" };

export const modalBottomInPageVar = makeVar(defaultModalBottomInPage);

/** @notUsedYet */
export function handleOpenModalBottomInPage(
  category: Exclude<EnumBottomModalInPageCategory, "None">,
  callback?: () => void,
) {
  modalBottomInPageVar({ open: true, category, ...(callback && { callback }) });
}

export function handleCloseModalBottomInPage() {
  modalBottomInPageVar(defaultModalBottomInPage);
}

/** Does nothing without a callback. */
export function handleCloseModalBottomInPageWithCallback() {
  const { callback } = modalBottomInPageVar();
  if (!callback) return;
  callback();
  handleCloseModalBottomInPage();
}
