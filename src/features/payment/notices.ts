import { fullNameOf } from "@/features/payment/item/itemTexts";
import type { Purchase } from "@/state/buying/checkout";
import { ask } from "@/ui/overlay/popup/ask";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

export type Notice = [title: string, subtitle: string];

export const paymentFailed: Notice = [
  "결제에 실패했습니다.",
  "결제 수단을 변경하시거나 잠시 후 다시 시도해주세요. 문제가 지속되는 경우 고객센터를 통해 문의해주시기 바랍니다.",
];

/** The buyer may have paid at the provider although our server refused the payment. */
export const NOT_CONFIRMED =
  "결제가 확인되지 않아 구매가 취소되었습니다. 결제된 금액이 있다면 고객센터로 문의해주세요.";

export const ACCOUNT_EXPIRED = "입금 기한이 지나 가상계좌가 만료되었습니다.";

/** Names the item, because the buyer may be looking at another one. */
export function showNotPaid({ item }: Purchase, reason = NOT_CONFIRMED) {
  showMessagePopup("결제가 완료되지 않았습니다.", `${fullNameOf(item)}\n${reason}`);
}

/** Names the item, because the buyer has opened another page since. */
export function showCancelledToast({ item }: Purchase) {
  handleOpenToastMessage(`${fullNameOf(item)}\n결제가 취소되었습니다.`);
}

/** Resolves to true if the buyer wants to pay although the card's promotion has ended. */
export function askToPayWithoutDiscount(): Promise<boolean> {
  const question = {
    title: "즉시할인 프로모션이 종료되었습니다.",
    text: "이벤트 종료에 따라, 결제시 할인이 반영되지 않습니다. 계속 진행하시겠습니까?",
  };
  return ask(question, "confirm");
}
