import { explainRefusal } from "@/ui/popup/explainRefusal";

/** Also the server's word for it. */
export const IN_TRADE = "거래중인 상품이 있습니다.";

/** Says why somebody cannot be blocked yet. */
export function refuseWhileTrading() {
  explainRefusal(IN_TRADE, "거래 진행중인 상대는 차단할 수 없습니다. 거래 종료 후 다시 시도해주세요.");
}
