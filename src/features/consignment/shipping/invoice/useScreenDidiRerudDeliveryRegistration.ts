import { useReactiveVar } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { deliveryCompanyListVar } from "@/features/consignment/service/carriers";
import { useShippingChoices } from "@/features/consignment/shipping/choices";
import { useRegisterShipping } from "@/features/consignment/shipping/useRegisterShipping";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { hideKeyboard } from "@/platform/keyboard";
import { useRouteParam } from "@/routes/useRouteParam";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useTypedText } from "@/state/writing/typedText";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

export function useScreenDidiRerudDeliveryRegistration() {
  const { requestedItemId } = useRouteParam("ScreenDidiRerudDeliveryRegistration");
  const { returnAddress, clearReturnAddress } = useShippingChoices(requestedItemId);
  const { text: invoiceNumber, setText: setInvoiceNumber, clearSent } = useTypedText(`invoice/${requestedItemId}`);
  const { text: carrierType, clearSent: clearSentCarrier } = useTypedText(`carrier/${requestedItemId}`);
  const carrier = useReactiveVar(deliveryCompanyListVar).find(({ type }) => type === carrierType);
  const shipment = carrier &&
    returnAddress && {
      requestedItemId,
      deliveryCompany: carrier.type,
      invoiceNumber,
      pickUpAddressIdByPd: null,
      returningAddressIdByPd: returnAddress.id,
    };
  const { register } = useRegisterShipping(shipment, () => {
    clearSent(invoiceNumber);
    clearSentCarrier(carrierType);
    clearReturnAddress();
  });
  const navigate = useTypeCastedNavigate();
  useUnfinishedWork({ isOpen: invoiceNumber !== "" });

  function update() {
    if (!shipment) return;
    void logEvent({ event_id: EnumBrazeEventIds.tab_regist_consignment_invoice_complete });
    return register();
  }

  return {
    deliveryCompanyName: carrier?.name ?? "",
    isOnlyNumeric: carrier?.isOnlyNumeric ?? true,
    selectDeliveryName() {
      hideKeyboard();
      handleOpenBottomModal("SelectedDeliveryName");
    },
    invoiceNumber,
    setInvoiceNumber,
    returnAddress,
    selectReturnAddress: () => navigate("ScreenDidiRerudPickupAddress", { return: false }),
    disabled: !shipment || !invoiceNumber,
    update,
  };
}
