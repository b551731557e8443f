import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { appConfig } from "@/config/appConfig";
import { LogoWrap } from "@/features/signIn/ModalLogin.styles";
import { type CertificationStepProps, useModalCertification } from "@/features/signUp/identity/useModalCertification";
import { IdentityCertification } from "@/platform/payment";
import type { CertificationRequest, CertificationResult } from "@/platform/payment/types";
import { colors } from "@/tokens/colors";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { ClosingHeader } from "@/ui/header/ClosingHeader";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { Spinner } from "@/ui/loading/Spinner";
import { SheetLayer } from "@/ui/overlay/screenSheet/SheetLayer";

/** Certifies the user's identity by phone, then creates the account. */
export function ModalCertification(props: CertificationStepProps) {
  const { onResult, isCreatingAccount, failure, close } = useModalCertification(props);
  const { height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <SheetLayer isVisible={props.isVisible} onPress={close}>
      <View style={[styles.sheet, { height: height - top, paddingBottom: bottom }]}>
        <ClosingHeader onClose={close} />
        {failure ? <FailureNotice {...failure} /> : <ServicePage onResult={onResult} />}
        {isCreatingAccount && <Spinner />}
      </View>
    </SheetLayer>
  );
}

/** The service asks the user for the empty fields. */
const createRequest = (): CertificationRequest => ({
  merchant_uid: `mid_${Date.now()}`,
  company: "",
  carrier: "",
  name: "",
  phone: "",
  min_age: "",
  app_scheme: "vesk",
});

function ServicePage({ onResult }: { onResult: (result: CertificationResult) => void }) {
  const [request] = useState(createRequest);
  return (
    <IdentityCertification
      userCode={appConfig.IAMPORT_CERT_ID}
      data={request}
      callback={onResult}
      loading={
        <LogoWrap>
          <Spinner button />
        </LogoWrap>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: "hidden", backgroundColor: colors.white },
});
