import { makeVar } from "@apollo/client/cache";
import type { ReactNode } from "react";
import { doNothing } from "@/state/doNothing";

export const EnumPopupCategory = {
  Popup: "Popup",
  Cancel: "Cancel",
  Input: "Input",
  Content: "Content",
  Image: "Image",
  ContentAndCancel: "ContentAndCancel",
} as const;
export type EnumPopupCategory = (typeof EnumPopupCategory)[keyof typeof EnumPopupCategory];

/** Closes a popup, unless the user has closed it or another one has taken its place. Returns whether it was still open. */
export type ClosePopup = () => boolean;

export interface PopupPayload {
  open: boolean;
  category?: EnumPopupCategory;
  title?: string;
  subTitle?: string;
  /** Shown only in the categories `Content` and `ContentAndCancel`. */
  content?: ReactNode;
  okText?: string;
  cancelText?: string;
  /** Called by the right button instead of closing the popup. It must close the popup itself, with `close`. */
  action?: (close: ClosePopup) => unknown;
  /** Called after a button has closed the popup. */
  cancelAction?: () => void;
  /** Called by the back key instead of closing the popup. */
  forceCloseAction?: () => void;
  isSingleButton?: boolean;
  buttonHidden?: boolean;
  btnFullWidth?: boolean;
  /** The box is narrower than the window by this. */
  contentSize?: number;
  paddingLeft?: string;
}

const closed: PopupPayload = {
  open: false,
  category: EnumPopupCategory.Popup,
  action: doNothing,
  title: "",
  subTitle: "",
  okText: "확인",
  cancelText: "취소",
  paddingLeft: "0",
  btnFullWidth: false,
};

export const popupVar = makeVar<{ payload: PopupPayload }>({
  payload: { ...closed, buttonHidden: false, contentSize: 96 },
});

/** Shows a popup in the center of the window. Replaces the content if the popup is already open. */
export function openPopup(payload: PopupPayload) {
  popupVar({ payload });
}

export function closePopup() {
  popupVar({ payload: closed });
}

/** Closes the popup as the back key does. */
export function forceClosePopup() {
  const { forceCloseAction = closePopup } = popupVar().payload;
  forceCloseAction();
}

/** Returns the function that closes only the popup with this content. */
export function closerOf(payload: PopupPayload): ClosePopup {
  return () => {
    const isOpen = popupVar().payload === payload;
    if (isOpen) closePopup();
    return isOpen;
  };
}
