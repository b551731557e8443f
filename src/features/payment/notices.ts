import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/popup/confirmPopup";

/** Whether the buyer pays although the card's promotion is used up. However else the question closes, it is a no. */
export function askToPayWithoutDiscount(): Promise<boolean> {
  return new Promise((answer) => {
    handleModalVarPop({
      open: true,
      category: EnumPopUpModalCategory.ConfirmCancel,
      title: "즉시할인 프로모션이 종료되었습니다.",
      subtitle: "이벤트 종료에 따라, 결제시 할인이 반영되지 않습니다. 계속 진행하시겠습니까?",
      confirmButtonText: "확인",
      onClick() {
        answer(true);
        handleModalVarDismissPop();
      },
      onClickCancel: handleModalVarDismissPop,
    });
    modalVar.onNextChange(() => answer(false));
  });
}
