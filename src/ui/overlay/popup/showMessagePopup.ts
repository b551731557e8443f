/*
 * Shows a message with a single button in the confirm popup.
 */
import {
  EnumPopUpModalCategory,
  handleModalVarDismissPop,
  handleModalVarPop,
} from "@/ui/overlay/confirmPopup/confirmPopup";

export const CHECK_NETWORK = "네트워크 상태를 확인한 뒤 다시 시도해 주세요.";

export function showMessagePopup(title: string, subtitle: string, onConfirm?: () => void) {
  handleModalVarPop({
    open: true,
    title,
    subtitle,
    confirmButtonText: "확인",
    category: EnumPopUpModalCategory.Confirm,
    // The popup is dismissed first, so that `onConfirm` can open another one without having it
    // closed here.
    onClick() {
      handleModalVarDismissPop();
      onConfirm?.();
    },
  });
}
