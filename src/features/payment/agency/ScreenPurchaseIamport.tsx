import { appConfig } from "@/config/appConfig";
import { useScreenPurchaseIamport } from "@/features/payment/agency/useScreenPurchaseIamport";
import { Payment } from "@/platform/payment";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** Paying by card or by a wallet, on the pages of the payment service. */
export function ScreenPurchaseIamport() {
  const { payData, hasEnded, callback } = useScreenPurchaseIamport();
  return (
    <SafeArea>
      {hasEnded ? (
        <Spinner />
      ) : (
        <Payment userCode={appConfig.IAMPORT_ID} loading={<Spinner />} data={payData} callback={callback} />
      )}
    </SafeArea>
  );
}
