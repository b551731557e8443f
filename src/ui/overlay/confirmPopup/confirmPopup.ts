import { makeVar } from "@apollo/client/cache";
import { doNothing } from "@/state/doNothing";
import type { ClosePopup } from "@/ui/overlay/popup/centerPopup";

export const EnumPopUpModalCategory = {
  None: "None",
  Confirm: "Confirm",
  ConfirmCancel: "ConfirmAndCancel",
  ConfirmCancelInput: "ConfirmAndCancelInput",
  ConfirmBan: "ConfirmBan",
  PaymentFailed: "PaymentFailed",
  UploadBrandPay: "UploadBrandPay",
  LuckyDrawNotice: "LuckyDrawNotice",
  LuckyDraw: "LuckyDraw",
  ConfirmCancelBlack: "ConfirmCancelBlack",
  PopupImage: "PopupImage",
  PopupEndImage: "PopupEndImage",
  PopupFront: "PopupFront",
  PopupBottom: "PopupBottom",
  PopupDelay: "PopupDelay",
  PopupPermitNotify: "PopupPermitNotify",
  PopupCompletedSignUp: "PopupCompletedSignUp",
} as const;
export type EnumPopUpModalCategory = (typeof EnumPopUpModalCategory)[keyof typeof EnumPopUpModalCategory];

export interface PopModal {
  open: boolean;
  category?: EnumPopUpModalCategory;
  title?: string;
  subtitle?: string;
  confirmButtonText?: string;
  cancelButtonText?: string;
  /**
   * Called by the confirm button, with the typed reason if the popup asks for one. It must close the popup itself, with
   * `close`.
   */
  onClick?: (reason: string, close: ClosePopup) => void;
  /** Called by the cancel button instead of closing the popup. */
  onClickCancel?: () => void;
  /** The image of the promotional front banner. `deepLink` is its target, `nameTag` its name in analytics. */
  imageUrl?: string;
  deepLink?: string;
  nameTag?: string;
  /** Minutes for which the user can hide the front banner. If it is 0, the banner is shown only once. */
  hideDurationTime?: number;
  closeBtn?: string;
  hideBtn?: string;
  isSmallBtn?: boolean;
}

interface ConfirmModal {
  active: boolean;
  title: string;
  content: string;
  onClick: () => void;
}

export const modalVar = makeVar<{ confirmModal: ConfirmModal; popModal: PopModal }>({
  confirmModal: { active: false, title: "", content: "", onClick: doNothing },
  popModal: {
    open: false,
    category: EnumPopUpModalCategory.None,
    title: "",
    subtitle: "",
    confirmButtonText: "확인",
    cancelButtonText: "",
    onClick: doNothing,
    imageUrl: "",
    hideDurationTime: 60,
    closeBtn: "",
    hideBtn: "",
  },
});

/** @notUsedYet */
export function handleModalVarConfirm(confirmModal: ConfirmModal) {
  modalVar({ ...modalVar(), confirmModal });
}

/** Shows the confirm popup. Replaces the content if the popup is already open. */
export function handleModalVarPop(popModal: PopModal) {
  modalVar({ ...modalVar(), popModal });
}

export function handleModalVarDismissPop() {
  handleModalVarPop({
    open: false,
    title: "",
    subtitle: "",
    confirmButtonText: "확인",
    category: EnumPopUpModalCategory.None,
  });
}

/** Returns the function that closes only the confirm popup with this content. */
export function confirmCloserOf(popModal: PopModal): ClosePopup {
  return () => {
    const isOpen = modalVar().popModal === popModal;
    if (isOpen) handleModalVarDismissPop();
    return isOpen;
  };
}

/** Closes the confirm popup, but keeps its texts. */
export function hideConfirmPopup() {
  handleModalVarPop({ ...modalVar().popModal, open: false });
}
