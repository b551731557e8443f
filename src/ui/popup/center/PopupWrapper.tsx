import { useReactiveVar } from "@apollo/client/react";
import { closePopup, popupVar } from "@/ui/popup/centerPopup";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadPopup = () => import("@/ui/popup/center/Popup").then((module) => module.Popup);

export function PopupWrapper() {
  const { open } = useReactiveVar(popupVar).payload;
  return open ? <LayerOnDemand load={loadPopup} onError={closePopup} contentProps={{}} /> : null;
}
