import { makeVar } from "@apollo/client/cache";
import { doNothing } from "@/state/doNothing";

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
  /** The confirm button's work, closing included. It is given the reason where the popup asks for one. */
  onClick?: (reason: string) => void;
  /** Runs in place of closing when the cancel button is pressed. */
  onClickCancel?: () => void;
  /** The picture of the operator's front banner, where it leads, and its name in analytics. */
  imageUrl?: string;
  deepLink?: string;
  nameTag?: string;
  /** Minutes for which the front banner can be hidden. With 0 it is shown once. */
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

/** Shows the confirm popup; one that is shown already turns into it. */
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

/** Closes the confirm popup and keeps what it said. */
export function hideConfirmPopup() {
  handleModalVarPop({ ...modalVar().popModal, open: false });
}
