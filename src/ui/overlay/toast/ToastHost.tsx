import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useState } from "react";
import { NoticeOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";

const loadToastMessage = () => import("@/ui/overlay/toast/ToastMessage").then((module) => module.ToastMessage);

/** Loads the toast component when the first toast is shown. */
export function ToastHost() {
  const { timestamp } = useReactiveVar(toastVar);
  const [isNeeded, setIsNeeded] = useState(false);
  if (timestamp > 0 && !isNeeded) setIsNeeded(true);

  const reset = useCallback(() => {
    handleCloseToastMessage();
    setIsNeeded(false);
  }, []);

  return isNeeded ? <NoticeOnDemand load={loadToastMessage} onError={reset} contentProps={{}} /> : null;
}
