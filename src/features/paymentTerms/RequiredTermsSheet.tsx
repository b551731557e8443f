import { useFocusEffect } from "@react-navigation/native";
import { useSetAtom } from "jotai";
import { useCallback, useRef } from "react";
import { RequiredTermsAgreementModalContents } from "@/features/paymentTerms/RequiredTermsAgreementModalContents";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { RequiredTermsAgreementModalAtom } from "@/state/person/certification";
import { EnumBottomModalCategory } from "@/ui/popup/bottomModal";
import { BaseContentBottomSheet } from "@/ui/popup/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/popup/sheet/sheetHandle";

/**
 * The sheet in which a seller agrees to the terms of the brand pay. It is presented through
 * `RequiredTermsAgreementModalAtom`, which holds the sheet of the host that was in front last.
 */
export function RequiredTermsSheet({ onAgreed }: { onAgreed: () => void }) {
  const sheet = useRef<SheetHandle>(null);
  const navigate = useTypeCastedNavigate();
  const handOver = useSetAtom(RequiredTermsAgreementModalAtom);
  useFocusEffect(useCallback(() => handOver(sheet), [handOver]));

  function read(url: string, title: string) {
    navigate("ScreenWebViewPayments", { url, title, callbackModalCategory: EnumBottomModalCategory.PaymentTerms });
    sheet.current?.close();
  }

  function goOn() {
    sheet.current?.close();
    onAgreed();
  }

  return (
    <BaseContentBottomSheet
      bottomSheetRef={sheet}
      ContentComponent={<RequiredTermsAgreementModalContents onPressLink={read} onPressButton={goOn} />}
    />
  );
}
