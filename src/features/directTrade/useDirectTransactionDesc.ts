import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeFloatingType, EnumAmplitudeReferral } from "@/analytics/values";
import { directDescriptionVar, loadDirectDescription } from "@/features/directTrade/directDescription";
import { useMoveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

const { DirectTransactionBuyer, DirectTransactionSeller } = EnumAmplitudeFloatingType;

/** Returns the functions that reload the banner of a paid direct trade, and that handle a press on it. */
export function useDirectTransactionDesc() {
  const navigate = useTypeCastedNavigate();
  const moveToSellInfoPage = useMoveToSellInfoPage();
  const logEvent = useLogEvent();

  async function onPressFloatingBtn() {
    const { purchaseId, isBuyer } = directDescriptionVar();
    if (!purchaseId) return;
    logEvent({
      event_id: EnumBrazeEventIds.tap_floating_banner,
      screen: EnumAmplitudeReferral.MyMain,
      floating_typ: isBuyer ? DirectTransactionBuyer : DirectTransactionSeller,
    });
    if (isBuyer) navigate("ScreenBuyInfo", { purchaseId });
    else await moveToSellInfoPage(purchaseId);
  }

  return {
    onDirectTransactionQuery: loadDirectDescription,
    onInitDirectTransactionQuery: loadDirectDescription,
    directTransactionRefetch: loadDirectDescription,
    onPressFloatingBtn,
  };
}
