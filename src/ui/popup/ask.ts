import { closePopup, openPopup, popupVar } from "@/ui/popup/centrePopup";
import { handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/popup/confirmPopup";

interface Question {
  title?: string;
  text?: string;
  /** The label of the right button. */
  yes?: string;
  no?: string;
}

/**
 * Asks a question in a popup. Resolves to false when it is closed in any way other than "yes".
 * New questions use the centre popup. The confirm popup looks slightly different; the older questions keep it.
 */
export function ask({ title, text, yes, no }: Question, popup: "centre" | "confirm" = "centre"): Promise<boolean> {
  return new Promise((resolve) => {
    if (popup === "centre") {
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
}
