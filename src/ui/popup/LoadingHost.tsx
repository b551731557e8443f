import { useReactiveVar } from "@apollo/client/react";
import { NavigationContainerRefContext } from "@react-navigation/native";
import { use, useCallback, useEffect, useState, useSyncExternalStore } from "react";
import { useWatchScreen } from "@/routes/watchScreen";
import { loadingOff, loadingVar } from "@/state/person/session";
import { unseenWorkVar } from "@/ui/loading/unseenWork";
import { useIsOverlayOpen } from "@/ui/popup/closeTopOverlay";
import { identityKey } from "@/ui/popup/layer/identityKey";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadModalLoading = () => import("@/ui/loading/ModalLoading").then((module) => module.ModalLoading);
const loadWorkSign = () => import("@/ui/loading/WorkSign").then((module) => module.WorkSign);

/** What ends sooner needs no sign: the popup that closed, or the app that opened, has answered the tap. */
const WORK_SHOWN_AFTER_MS = 150;

/** The veil over the whole window while `loadingOn` is in force; else a sign of work that no button shows. */
export function LoadingHost() {
  const isVeiled = useReactiveVar(loadingVar);
  const work = useReactiveVar(unseenWorkVar);
  if (isVeiled) return <ScreenVeil />;
  return work ? <UnseenWork key={identityKey(work)} isWaitedFor={work.isWaitedFor} /> : null;
}

/** Veils only the screen that was in front at first. A link may open another one while that screen waits. */
function ScreenVeil() {
  const [isStillInFront] = useState(useWatchScreen());
  return useOnMoves(isStillInFront) ? <LayerOnDemand load={loadModalLoading} abandon={loadingOff} given={{}} /> : null;
}

/** Steps back for a popup or sheet: it asks something, or has a sign of its own. */
function UnseenWork({ isWaitedFor }: { isWaitedFor: () => boolean }) {
  const isWaiting = useOnMoves(isWaitedFor);
  const isCovered = useIsOverlayOpen();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), WORK_SHOWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  if (!isSlow || !isWaiting || isCovered) return null;
  return <LayerOnDemand load={loadWorkSign} abandon={() => unseenWorkVar(undefined)} given={{}} />;
}

/** Asks again whenever the app has moved to another screen. */
function useOnMoves(ask: () => boolean): boolean {
  const container = use(NavigationContainerRefContext);
  const subscribe = useCallback(
    (onChange: () => void) => container?.addListener("state", onChange) ?? (() => undefined),
    [container],
  );
  return useSyncExternalStore(subscribe, ask);
}
