import { useReactiveVar } from "@apollo/client/react";
import { NavigationContainerRefContext } from "@react-navigation/native";
import { use, useCallback, useState, useSyncExternalStore } from "react";
import { loadingOff, loadingVar } from "@/state/person/session";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadModalLoading = () => import("@/ui/loading/ModalLoading").then((module) => module.ModalLoading);

/** The veil over the whole window while `loadingOn` is in force. */
export function LoadingHost() {
  return useReactiveVar(loadingVar) ? <ScreenVeil /> : null;
}

/** Veils only the screen that was in front at first. A link may open another one while that screen waits. */
function ScreenVeil() {
  const container = use(NavigationContainerRefContext);
  const subscribe = useCallback(
    (onChange: () => void) => container?.addListener("state", onChange) ?? (() => undefined),
    [container],
  );
  const frontKey = useSyncExternalStore(subscribe, () => container?.getCurrentRoute()?.key);
  const [waitingKey] = useState(frontKey);
  return frontKey === waitingKey ? <LayerOnDemand load={loadModalLoading} abandon={loadingOff} given={{}} /> : null;
}
