import { appConfig } from "@/config/appConfig";
import { useScreenPurchaseIamport } from "@/features/payment/agency/useScreenPurchaseIamport";
import { CheckingPayment } from "@/features/payment/complete/WaitingNotice";
import { answerBackKey } from "@/navigation/back/answerBackKey";
import { Payment } from "@/platform/payment";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** Paying by card or by a wallet, on the pages of the payment service. */
export function ScreenPurchaseIamport() {
  const { payData, hasEnded, callback } = useScreenPurchaseIamport();
  return (
    <SafeArea>
      <HeaderCommon backIconNone={hasEnded} leftAction={answerBackKey} />
      {hasEnded ? (
        <CheckingPayment />
      ) : (
        <Payment userCode={appConfig.IAMPORT_ID} loading={<Spinner />} data={payData} callback={callback} />
      )}
    </SafeArea>
  );
}
