import { StyleSheet, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { TERMS_SUBTITLE, TERMS_TITLE, TermLinks } from "@/features/paymentTerms/TermLinks";
import { useTermsAgreement } from "@/features/paymentTerms/useTermsAgreement";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { getOpenerAction } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

/** Opened before a buyer registers the first card. */
export function ModalPaymentTerms({ close }: BottomModalProps) {
  const navigate = useTypeCastedNavigate();
  return <TermsSheet close={close()} next={() => navigate(EnumScreenNames.ScreenPurchaseBrandPay)} />;
}

/** Opened before a seller registers the first card. The action of the bottom modal runs after the agreement. */
export function ModalPaymentAgree({ close }: BottomModalProps) {
  function next() {
    getOpenerAction()?.();
  }
  return <TermsSheet close={close()} next={next} />;
}

function TermsSheet({ close, next }: { close: () => void; next: () => void }) {
  const navigate = useTypeCastedNavigate();
  const { list, isWaiting, agree } = useTermsAgreement(() => {
    close();
    next();
  });

  function openTerm(url: string, title: string) {
    navigate(EnumScreenNames.ScreenWebViewPayments, { url, title });
    close();
  }

  return (
    <>
      <BottomSheetHeaderGeneral title={TERMS_TITLE} subTitle={TERMS_SUBTITLE} />
      <View style={styles.terms}>
        <TermLinks {...list} onPressLink={openTerm} />
      </View>
      <FixedBottomSheetCTA btnName="동의 후 계속" disabled={isWaiting} onPress={agree} />
    </>
  );
}

const styles = StyleSheet.create({ terms: { paddingHorizontal: 20, paddingBottom: 12 } });
