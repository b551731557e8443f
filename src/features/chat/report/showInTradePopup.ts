import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

/** The server sends the same text. */
export const IN_TRADE = "거래중인 상품이 있습니다.";

/** Explains why a user cannot be blocked yet. */
export function showInTradePopup() {
  showMessagePopup(IN_TRADE, "거래 진행중인 상대는 차단할 수 없습니다. 거래 종료 후 다시 시도해주세요.");
}
