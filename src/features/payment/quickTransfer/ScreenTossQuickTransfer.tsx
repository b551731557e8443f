import { appConfig } from "@/config/appConfig";
import { CheckingPayment } from "@/features/payment/complete/WaitingNotice";
import { useScreenTossQuickTransfer } from "@/features/payment/quickTransfer/useScreenTossQuickTransfer";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Payment by bank transfer, on one of our web pages. */
export function ScreenTossQuickTransfer() {
  const { page, hasEnded, onMessage } = useScreenTossQuickTransfer();
  return (
    <VeskRootView>
      <HeaderCommon backIconNone={hasEnded} />
      {hasEnded ? (
        <CheckingPayment />
      ) : (
        <MonitoredWebView
          ref={page}
          address={appConfig.tossQuickTransfer}
          isUncached
          shouldLoad={onShouldStartLoadWithRequest}
          onMessage={onMessage}
        />
      )}
    </VeskRootView>
  );
}
