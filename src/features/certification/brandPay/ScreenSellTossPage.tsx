import { useSellTossPage } from "@/features/certification/brandPay/useSellTossPage";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { useRouteParam } from "@/routes/useRouteParam";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";

/** Registers a seller's account or card on a page of the store. */
export function ScreenSellTossPage() {
  const { netInfo, tossPageUrl, tossPageWebViewEvent, closeScreen } = useSellTossPage(
    useRouteParam("ScreenSellTossPage"),
  );

  return (
    <SafeArea>
      <HeaderCommon leftAction={closeScreen} />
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
