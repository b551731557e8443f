import { useReactiveVar } from "@apollo/client/react";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";
import { useServiceErrorNotice } from "@/ui/popup/useServiceErrorNotice";

const loadPopupConfirm = () => import("@/ui/popup/confirm/PopupConfirm").then((module) => module.PopupConfirm);

/** Nothing is asked while the operator tells of a breakdown; the question waits. */
export function PopUpConfirmWrapper() {
  const { open } = useReactiveVar(modalVar).popModal;
  const isServiceDown = useServiceErrorNotice();
  if (!open || isServiceDown) return null;
  return <LayerOnDemand load={loadPopupConfirm} abandon={handleModalVarDismissPop} given={{}} />;
}
