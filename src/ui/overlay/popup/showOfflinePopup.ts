/*
 * Shows a fixed connection message without a title, through `showMessagePopup`.
 */
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

export function showOfflinePopup() {
  showMessagePopup("", "네트워크 문제로 서버에 연결할 수 없습니\n다. 잠시 후 다시 시도해주세요.");
}
