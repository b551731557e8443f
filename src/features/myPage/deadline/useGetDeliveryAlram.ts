import { useQuery } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeFloatingType, EnumAmplitudeReferral } from "@/analytics/values";
import { USER_GET_COUNTDOWN_PURCHASE } from "@/api/graphql/documents/purchase";
import { EnumScreenNames } from "@/config/screenNames";
import { EnumFloatinButtonAlarm, getAlarm } from "@/features/myPage/deadline/deadlines";
import { useMoveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** The order with a deadline for the user, and a function that opens it. */
export function useGetDeliveryAlram() {
  const navigate = useTypeCastedNavigate();
  const moveToSellInfoPage = useMoveToSellInfoPage();
  const logEvent = useLogEvent();
  const { data, previousData, refetch } = useQuery(USER_GET_COUNTDOWN_PURCHASE, { fetchPolicy: "cache-and-network" });
  const inCompleteAlarm = getAlarm(data ?? previousData);

  async function moveScreenByUserType() {
    if (!inCompleteAlarm) return;
    const { type, purchaseId } = inCompleteAlarm;
    const isSeller = type === EnumFloatinButtonAlarm.SELLER_DUE_INSERT_SHIPPING_INVOICE;
    logEvent({
      event_id: EnumBrazeEventIds.tap_floating_banner,
      screen: EnumAmplitudeReferral.MyMain,
      floating_typ: isSeller ? EnumAmplitudeFloatingType.TrackingNumber : EnumAmplitudeFloatingType.PurchaseConfirm,
    });
    if (isSeller) await moveToSellInfoPage(purchaseId);
    else navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
  }

  const countDownRefetch = () => void refetch().catch(() => undefined);
  return { inCompleteAlarm, moveScreenByUserType, countDownRefetch };
}
