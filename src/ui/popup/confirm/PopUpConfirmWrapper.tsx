import { useReactiveVar } from "@apollo/client/react";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";
import { useServiceErrorNotice } from "@/ui/popup/useServiceErrorNotice";

const loadPopupConfirm = () => import("@/ui/popup/confirm/PopupConfirm").then((module) => module.PopupConfirm);

/** Renders the confirm popup, but not while the service outage notice is visible. */
export function PopUpConfirmWrapper() {
  const { open } = useReactiveVar(modalVar).popModal;
  const isServiceDown = useServiceErrorNotice();
  if (!open || isServiceDown) return null;
  return <LayerOnDemand load={loadPopupConfirm} onError={handleModalVarDismissPop} contentProps={{}} />;
}
