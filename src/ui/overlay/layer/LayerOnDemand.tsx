import { useConnection } from "@/platform/network";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { OnDemand, type OnDemandProps } from "@/ui/onDemand/OnDemand";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

export function showLoadErrorToast() {
  handleOpenToastMessage("화면을 불러오지 못했습니다. 잠시 후 다시 시도해주세요.");
}

interface LayerOnDemandProps<Props extends object> extends Pick<OnDemandProps<Props>, "load" | "contentProps"> {
  /** Resets the state that opened the layer. Called when the layer cannot be shown. */
  onError: () => void;
}

/** Loads a popup or sheet when it opens. If it cannot be loaded or throws, it closes and a toast informs the user. */
export function LayerOnDemand<Props extends object>({ load, contentProps, onError }: LayerOnDemandProps<Props>) {
  const isOffline = useConnection() === "disconnected";

  function handleError() {
    // When the device is offline, another toast already says so and must stay visible.
    if (!isOffline) showLoadErrorToast();
    onError();
  }

  return (
    <ErrorBoundary onFailure={handleError}>
      <OnDemand load={load} contentProps={contentProps} />
    </ErrorBoundary>
  );
}
