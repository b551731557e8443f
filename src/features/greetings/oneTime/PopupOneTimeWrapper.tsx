import { useReactiveVar } from "@apollo/client/react";
import { OnDemand } from "@/ui/popup/layer/OnDemand";
import { closeOneTimePopup, oneTimePopupVar } from "@/ui/popup/oneTimePopup";

const loadPopupOneTime = () =>
  import("@/features/greetings/oneTime/PopupOneTime").then((module) => module.PopupOneTime);

export function PopupOneTimeWrapper() {
  const popupData = useReactiveVar(oneTimePopupVar);
  return popupData.open ? <OnDemand load={loadPopupOneTime} abandon={closeOneTimePopup} given={{ popupData }} /> : null;
}
