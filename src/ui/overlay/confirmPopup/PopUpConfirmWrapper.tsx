import { useReactiveVar } from "@apollo/client/react";
import { useServiceErrorNotice } from "@/state/remoteSwitches/useServiceErrorNotice";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadPopupConfirm = () => import("@/ui/overlay/confirmPopup/PopupConfirm").then((module) => module.PopupConfirm);

/** Renders the confirm popup, but not while the service outage notice is visible. */
export function PopUpConfirmWrapper() {
  const { open } = useReactiveVar(modalVar).popModal;
  const isServiceDown = useServiceErrorNotice();
  if (!open || isServiceDown) return null;
  return <LayerOnDemand load={loadPopupConfirm} onError={handleModalVarDismissPop} contentProps={{}} />;
}
