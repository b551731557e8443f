import { readConnection } from "@/platform/network";
import { closePopup, type EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";

/** Without a network, also before its state is known, says so and answers false. */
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
