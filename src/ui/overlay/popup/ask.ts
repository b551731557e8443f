import { handleModalVarPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { type ClosePopup, openPopup, popupVar } from "@/ui/overlay/popup/centerPopup";

export interface Question {
  title?: string;
  text?: string;
  /** The label of the right button. */
  yes?: string;
  no?: string;
}

let openQuestionCount = 0;

export const isQuestionOpen = () => openQuestionCount > 0;

/**
 * Asks a question in a popup. Resolves to false when it is closed in any way other than "yes".
 * New questions use the center popup. The confirm popup looks slightly different, and older questions still use it.
 */
export function ask({ title, text, yes, no }: Question, popup: "center" | "confirm" = "center"): Promise<boolean> {
  const answer = new Promise<boolean>((resolve) => {
    let isConfirmed = false;
    const confirm = (close: ClosePopup) => {
      isConfirmed = true;
      close();
    };
    // Resolves only when the popup has closed, because the caller may check what is in front.
    const handleClosed = () => resolve(isConfirmed);
    if (popup === "center") {
      openPopup({
        open: true,
        category: "Cancel",
        title,
        subTitle: text,
        okText: yes,
        cancelText: no,
        action: confirm,
      });
      popupVar.onNextChange(handleClosed);
    } else {
      const labels = { confirmButtonText: yes, cancelButtonText: no };
      const onClick = (_reason: string, close: ClosePopup) => confirm(close);
      handleModalVarPop({ open: true, category: "ConfirmAndCancel", title, subtitle: text, ...labels, onClick });
      modalVar.onNextChange(handleClosed);
    }
  });
  openQuestionCount++;
  void answer.then(() => openQuestionCount--);
  return answer;
}
