import { useReactiveVar } from "@apollo/client/react";
import { closePopup, popupVar } from "@/ui/popup/centrePopup";
import { OnDemand } from "@/ui/popup/layer/OnDemand";

const loadPopup = () => import("@/ui/popup/centre/Popup").then((module) => module.Popup);

export function PopupWrapper() {
  const { open } = useReactiveVar(popupVar).payload;
  return open ? <OnDemand load={loadPopup} abandon={closePopup} given={{}} /> : null;
}
