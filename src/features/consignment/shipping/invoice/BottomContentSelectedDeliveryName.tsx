import { useReactiveVar } from "@apollo/client/react";
import { type Carrier, deliveryCompanyListVar } from "@/features/consignment/service/carriers";
import { updateRequestedItemDelivery } from "@/features/consignment/shipping/choices";
import { CarrierPicker } from "@/features/couriers/CarrierPicker";
import type { BottomModalProps } from "@/ui/popup/contents";

export function BottomContentSelectedDeliveryName({ close }: BottomModalProps) {
  const carriers = useReactiveVar(deliveryCompanyListVar);

  function pick(carrier: Carrier) {
    close()();
    updateRequestedItemDelivery(carrier);
  }

  return <CarrierPicker carriers={carriers} onPick={pick} />;
}
