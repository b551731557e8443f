import { closePopup, EnumPopupCategory, openPopup, type PopupPayload, popupVar } from "@/ui/popup/centrePopup";

type Question = Pick<PopupPayload, "title" | "subTitle" | "okText" | "cancelText">;

/** Resolves to true when the question is answered with its right button, and to false when it is closed otherwise. */
export function askInPopup(question: Question): Promise<boolean> {
  return new Promise((answer) => {
    openPopup({
      ...question,
      open: true,
      category: EnumPopupCategory.Cancel,
      btnFullWidth: true,
      action() {
        answer(true);
        closePopup();
      },
    });
    popupVar.onNextChange(() => answer(false));
  });
}
