import { appConfig } from "@/config/appConfig";
import { useScreenPurchaseIamport } from "@/features/payment/agency/useScreenPurchaseIamport";
import { CheckingPayment } from "@/features/payment/complete/WaitingNotice";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { Payment } from "@/platform/payment";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** Payment by card or wallet, on the pages of the payment agency. */
export function ScreenPurchaseIamport() {
  const { payData, hasEnded, callback } = useScreenPurchaseIamport();
  return (
    <SafeArea>
      <HeaderCommon backIconNone={hasEnded} leftAction={handleBackKey} />
      {hasEnded ? (
        <CheckingPayment />
      ) : (
        <Payment userCode={appConfig.IAMPORT_ID} loading={<Spinner />} data={payData} callback={callback} />
      )}
    </SafeArea>
  );
}
