import { readConnection } from "@/platform/network";
import { closePopup, type EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";

/** Shows a popup and resolves to false if there is no connection, or if its state is not known yet. */
export async function requireNetwork(category: EnumPopupCategory = "Popup"): Promise<boolean> {
  if ((await readConnection()) === "connected") return true;
  openPopup({
    open: true,
    category,
    title: "",
    subTitle: "네트워크 문제로 서버에 연결할 수 없습니다. 잠시 후 다시 시도해주세요.",
    okText: "확인",
    action: closePopup,
  });
  return false;
}
