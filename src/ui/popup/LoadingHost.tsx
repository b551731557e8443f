import { useReactiveVar } from "@apollo/client/react";
import { loadingOff, loadingVar } from "@/state/person/session";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadModalLoading = () => import("@/ui/loading/ModalLoading").then((module) => module.ModalLoading);

/** The veil over the whole window while `loadingOn` is in force. */
export function LoadingHost() {
  return useReactiveVar(loadingVar) ? <LayerOnDemand load={loadModalLoading} abandon={loadingOff} given={{}} /> : null;
}
