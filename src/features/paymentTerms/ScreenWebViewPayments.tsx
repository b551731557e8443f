import { useAtomValue } from "jotai";
import { StyleSheet } from "react-native";
import { WebPage } from "@/features/webView/WebPage";
import { useRouteParam } from "@/routes/useRouteParam";
import { RequiredTermsAgreementModalAtom } from "@/state/user/certification";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { useGoBack } from "@/ui/header/useGoBack";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** Shows the text of one of the payment terms. */
export function ScreenWebViewPayments() {
  const { url, title = "", callbackModalCategory } = useRouteParam("ScreenWebViewPayments");
  const termsSheet = useAtomValue(RequiredTermsAgreementModalAtom);
  const goBack = useGoBack();

  function returnToTerms() {
    if (callbackModalCategory) termsSheet.current?.present();
    goBack();
  }

  return (
    <SafeArea>
      <HeaderCommon title={title} leftAction={returnToTerms} />
      {url ? <WebPage address={url} style={styles.page} loading={<Spinner />} /> : null}
    </SafeArea>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
