import { handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { closePopup, openPopup, popupVar } from "@/ui/overlay/popup/centerPopup";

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
    if (popup === "center") {
      const action = () => {
        resolve(true);
        closePopup();
      };
      openPopup({ open: true, category: "Cancel", title, subTitle: text, okText: yes, cancelText: no, action });
      popupVar.onNextChange(() => resolve(false));
    } else {
      const onClick = () => {
        resolve(true);
        handleModalVarDismissPop();
      };
      const labels = { confirmButtonText: yes, cancelButtonText: no };
      handleModalVarPop({ open: true, category: "ConfirmAndCancel", title, subtitle: text, ...labels, onClick });
      modalVar.onNextChange(() => resolve(false));
    }
  });
  openQuestionCount++;
  void answer.then(() => openQuestionCount--);
  return answer;
}
