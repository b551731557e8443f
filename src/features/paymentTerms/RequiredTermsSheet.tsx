import { useFocusEffect } from "@react-navigation/native";
import { useSetAtom } from "jotai";
import { useCallback, useRef } from "react";
import { RequiredTermsAgreementModalContents } from "@/features/paymentTerms/RequiredTermsAgreementModalContents";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { RequiredTermsAgreementModalAtom } from "@/state/user/certification";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/**
 * The sheet in which a seller agrees to the brand-pay terms. Open it through `RequiredTermsAgreementModalAtom`, which
 * holds the sheet of the screen that had the focus last.
 */
export function RequiredTermsSheet({ onAgreed }: { onAgreed: () => void }) {
  const sheet = useRef<SheetHandle>(null);
  const navigate = useTypeCastedNavigate();
  const setCurrentSheet = useSetAtom(RequiredTermsAgreementModalAtom);
  const isReadingTerm = useRef(false);
  useFocusEffect(
    useCallback(() => {
      setCurrentSheet(sheet);
      if (isReadingTerm.current) sheet.current?.present();
      isReadingTerm.current = false;
    }, [setCurrentSheet]),
  );

  function openTerm(url: string, title: string) {
    isReadingTerm.current = true;
    navigate("ScreenWebViewPayments", { url, title });
    sheet.current?.close();
  }

  function finish() {
    sheet.current?.close();
    onAgreed();
  }

  return (
    <BaseContentBottomSheet
      bottomSheetRef={sheet}
      ContentComponent={<RequiredTermsAgreementModalContents onPressLink={openTerm} onPressButton={finish} />}
    />
  );
}
