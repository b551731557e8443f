import { makeVar } from "@apollo/client/cache";

export const EnumBottomModalInPageCategory = { None: "None", KbPayTermsOfPurchase: "KbPayTermsOfPurchase" } as const;
export type EnumBottomModalInPageCategory =
  (typeof EnumBottomModalInPageCategory)[keyof typeof EnumBottomModalInPageCategory];

interface ModalBottomInPageState {
  open: boolean;
  category: EnumBottomModalInPageCategory;
  /** What happens once the content is finished with. */
  callback?: () => void;
}

const defaultModalBottomInPage: ModalBottomInPageState = { open: false, category: "None" };

export const modalBottomInPageVar = makeVar(defaultModalBottomInPage);

export function handleOpenModalBottomInPage(category: EnumBottomModalInPageCategory, callback?: () => void) {
  modalBottomInPageVar({ open: true, category, ...(callback && { callback }) });
}

export function handleCloseModalBottomInPage() {
  modalBottomInPageVar(defaultModalBottomInPage);
}

/** Without a callback the modal stays. */
export function handleCloseModalBottomInPageWithCallback() {
  const { callback } = modalBottomInPageVar();
  if (!callback) return;
  callback();
  handleCloseModalBottomInPage();
}
