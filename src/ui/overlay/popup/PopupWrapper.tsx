/*
 * Mounts the center popup only while `popupVar` holds an open payload, and imports its code on
 * demand. `forceClosePopup` is the error handler of that loading.
 */
import { useReactiveVar } from "@apollo/client/react";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { forceClosePopup, popupVar } from "@/ui/overlay/popup/centerPopup";

const loadPopup = () => import("@/ui/overlay/popup/Popup").then((module) => module.Popup);

export function PopupWrapper() {
  const { open } = useReactiveVar(popupVar).payload;
  return open ? <LayerOnDemand load={loadPopup} onError={forceClosePopup} contentProps={{}} /> : null;
}
