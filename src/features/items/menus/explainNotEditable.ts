import { explainRefusal } from "@/ui/popup/explainRefusal";

/** Tells a seller that a buyer has come first. */
export function explainNotEditable() {
  explainRefusal(
    "판매글 수정이 불가능합니다.",
    "구매자가 결제를 진행중이거나 완료한 상품입니다. 상품 정보와 가격에 대한 분쟁을 방지하기 위해 수정이 제한됩니다.",
  );
}
