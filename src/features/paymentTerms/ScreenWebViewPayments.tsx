import { StyleSheet } from "react-native";
import { WebPage } from "@/features/webView/WebPage";
import { useRouteParam } from "@/routes/useRouteParam";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** Shows the text of one of the payment terms. */
export function ScreenWebViewPayments() {
  const { url, title = "" } = useRouteParam("ScreenWebViewPayments");
  return (
    <SafeArea>
      <HeaderCommon title={title} />
      {url ? <WebPage address={url} style={styles.page} loading={<Spinner />} /> : null}
    </SafeArea>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
