import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";

export const NOT_REACHED = "네트워크 상태를 확인한 뒤 다시 시도해 주세요.";

export function explainRefusal(title: string, subtitle: string, then?: () => void) {
  handleModalVarPop({
    open: true,
    title,
    subtitle,
    confirmButtonText: "확인",
    category: EnumPopUpModalCategory.Confirm,
    onClick() {
      handleModalVarDismissPop();
      then?.();
    },
  });
}
