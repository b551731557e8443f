import { makeVar } from "@apollo/client/cache";

export const EnumConfirmCategory = {
  Confirm: "Confirm",
  ConfirmCancel: "ConfirmAndCancel",
  ConfirmCancelInput: "ConfirmAndCancelInput",
  ConfirmThumbnail: "ConfirmThumbnail",
} as const;
export type EnumConfirmCategory = (typeof EnumConfirmCategory)[keyof typeof EnumConfirmCategory];

export const EnumConfirmAction = { Ok: "Ok", Cancel: "Cancel" } as const;
export type EnumConfirmAction = (typeof EnumConfirmAction)[keyof typeof EnumConfirmAction];

const EnumConfirmImageCategory = { BackgroundRemovalGuide: "BackgroundRemovalGuide" } as const;
export type EnumConfirmImageCategory = (typeof EnumConfirmImageCategory)[keyof typeof EnumConfirmImageCategory];

interface ImageQuestion {
  category?: EnumConfirmCategory;
  title?: string;
  subtitles?: string[];
  subTitle?: string;
  /** The picture above the title. */
  imageCategory?: EnumConfirmImageCategory | null;
}

export interface ImageConfirmState extends ImageQuestion {
  open: boolean;
  /** Cancels the dialog. */
  remoteClose: boolean;
  /** The answer. The screen that reads it must close the dialog. */
  action: EnumConfirmAction | null;
}

const closed: ImageConfirmState = {
  open: false,
  remoteClose: false,
  category: EnumConfirmCategory.Confirm,
  title: "",
  subtitles: [],
  subTitle: "",
  action: null,
  imageCategory: null,
};

/** A question about an image, and its answer. Some screens set an answer without a question. */
export const modalPickerImageConfirmVar = makeVar(closed);

/** @notUsedYet */
export function handleOpenModalPickerImageConfirm(question: ImageQuestion) {
  const { category, title, subtitles, subTitle, imageCategory } = question;
  const { action } = modalPickerImageConfirmVar();
  modalPickerImageConfirmVar({
    open: true,
    remoteClose: false,
    category,
    title,
    subtitles,
    subTitle,
    imageCategory,
    action,
  });
}

export function handleSetModalPickerImageConfirm(action: EnumConfirmAction) {
  modalPickerImageConfirmVar({ ...modalPickerImageConfirmVar(), action, remoteClose: false });
}

export function handleCloseModalPickerImageConfirm() {
  modalPickerImageConfirmVar(closed);
}
