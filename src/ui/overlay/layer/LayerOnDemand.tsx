import { useState } from "react";
import { useConnection } from "@/platform/network";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { OnDemand, type OnDemandProps } from "@/ui/onDemand/OnDemand";
import { nextLayerOrder } from "@/ui/overlay/layer/layers";
import { OrderContext, useLayer } from "@/ui/overlay/layer/useLayer";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

export function showLoadErrorToast() {
  handleOpenToastMessage("화면을 불러오지 못했습니다. 잠시 후 다시 시도해주세요.");
}

interface NoticeOnDemandProps<Props extends object> extends Omit<OnDemandProps<Props>, "retryStrategy"> {
  /** Resets the state that opened it. Called when it cannot be shown. */
  onError: () => void;
}

/**
 * Loads a toast, a banner or another small notice when it opens. If it cannot be loaded or throws, it closes and a toast
 * informs the user.
 */
export function NoticeOnDemand<Props extends object>({ onError, ...props }: NoticeOnDemandProps<Props>) {
  const isOffline = useConnection() === "disconnected";

  function handleError() {
    // When the device is offline, another toast already says so and must stay visible.
    if (!isOffline) showLoadErrorToast();
    onError();
  }

  return (
    <ErrorBoundary onFailure={handleError}>
      <OnDemand {...props} />
    </ErrorBoundary>
  );
}

/** Like `NoticeOnDemand`, for a popup or sheet. It is in the list of layers from the moment it opens. */
export function LayerOnDemand<Props extends object>(props: Omit<NoticeOnDemandProps<Props>, "placeholder">) {
  const [openedAt] = useState(nextLayerOrder);
  return (
    <OrderContext value={openedAt}>
      <NoticeOnDemand {...props} placeholder={<LoadingLayer onRequestClose={props.onError} />} />
    </OrderContext>
  );
}

/** Takes the place of a layer in the list of layers until its content has loaded. */
export function LoadingLayer({ onRequestClose }: { onRequestClose: () => void }) {
  useLayer(onRequestClose);
  return null;
}
