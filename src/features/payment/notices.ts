import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/popup/confirmPopup";

export type Notice = [title: string, subtitle: string];

export const paymentFailed: Notice = [
  "결제에 실패했습니다.",
  "결제 수단을 변경하시거나 잠시 후 다시 시도해주세요. 문제가 지속되는 경우 고객센터를 통해 문의해주시기 바랍니다.",
];

/** The buyer or the provider may take a payment for made that the shop has refused. */
export const NOT_CONFIRMED =
  "결제가 확인되지 않아 구매가 취소되었습니다. 결제된 금액이 있다면 고객센터로 문의해주세요.";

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
