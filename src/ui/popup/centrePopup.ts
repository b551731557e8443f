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

export interface PopupPayload {
  open: boolean;
  category?: EnumPopupCategory;
  title?: string;
  subTitle?: string;
  /** Drawn for the categories `Content` and `ContentAndCancel`. */
  content?: ReactNode;
  okText?: string;
  cancelText?: string;
  /** Runs in place of closing: whoever gives it closes the popup in it. */
  action?: () => unknown;
  /** Runs after the popup has closed itself. */
  cancelAction?: () => void;
  /** Runs in place of closing when the back key is pressed. */
  forceCloseAction?: () => void;
  isSingleButton?: boolean;
  buttonHidden?: boolean;
  btnFullWidth?: boolean;
  /** What the box lacks to the window's width. */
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

/** Shows the popup in the middle of the window; one that is shown already turns into it. */
export function openPopup(payload: PopupPayload) {
  popupVar({ payload });
}

export function closePopup() {
  popupVar({ payload: closed });
}
