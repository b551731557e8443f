import { useSellTossPage } from "@/features/certification/brandPay/useSellTossPage";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { useRouteParams } from "@/routes/useRouteParams";
import { SafeArea } from "@/ui/layout/SafeArea";

/** Registers a seller's account or card, on a page of the store. */
export function ScreenSellTossPage() {
  const { netInfo, tossPageUrl, tossPageWebViewEvent } = useSellTossPage(useRouteParams("ScreenSellTossPage"));

  return (
    <SafeArea>
      {netInfo === "connected" && tossPageUrl !== "" && (
        <MonitoredWebView
          address={tossPageUrl}
          isUncached
          shouldLoad={onShouldStartLoadWithRequest}
          onMessage={tossPageWebViewEvent}
        />
      )}
    </SafeArea>
  );
}
