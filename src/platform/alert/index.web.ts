import { createElement, openDialog } from "./dialog.web";
import type { SystemAlert } from "./types";

const alert: SystemAlert = {
  showAlert(title, message, buttons = [{ text: "확인" }]) {
    const dialog = openDialog({ width: "270px", padding: "20px 16px 8px", textAlign: "center" });
    const closeWith = (onPress?: () => void) => {
      dialog.remove();
      onPress?.();
    };

    const row = createElement("div", { display: "flex", justifyContent: "space-around", marginTop: "16px" });
    for (const { text, isCancel, onPress } of buttons) {
      const button = createElement("button", { fontWeight: isCancel ? "400" : "600", padding: "12px" }, text);
      button.onclick = () => closeWith(onPress);
      row.append(button);
    }
    dialog.oncancel = () => closeWith(buttons.find((button) => button.isCancel)?.onPress);

    dialog.append(
      createElement("strong", { display: "block", whiteSpace: "pre-line" }, title),
      createElement(
        "p",
        { fontSize: "14px", margin: "8px 0 0", whiteSpace: "pre-line", overflowWrap: "anywhere" },
        message ?? "",
      ),
      row,
    );
  },
};

export const { showAlert } = alert;
