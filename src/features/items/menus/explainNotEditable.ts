import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

/** Explains that an item cannot be edited because a buyer is paying for it or has paid. */
export function explainNotEditable() {
  showMessagePopup(
    "판매글 수정이 불가능합니다.",
    "구매자가 결제를 진행중이거나 완료한 상품입니다. 상품 정보와 가격에 대한 분쟁을 방지하기 위해 수정이 제한됩니다.",
  );
}
