import { useReactiveVar } from "@apollo/client/react";
import {
  type Carrier,
  carriersFailedVar,
  deliveryCompanyListVar,
  loadCarriers,
} from "@/features/consignment/service/carriers";
import { updateRequestedItemDelivery } from "@/features/consignment/shipping/choices";
import { CarrierPicker } from "@/features/couriers/CarrierPicker";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import type { BottomModalProps } from "@/ui/overlay/contents";

export function BottomContentSelectedDeliveryName({ close }: BottomModalProps) {
  const carriers = useReactiveVar(deliveryCompanyListVar);
  const hasFailed = useReactiveVar(carriersFailedVar);

  function pick(carrier: Carrier) {
    close()();
    updateRequestedItemDelivery(carrier);
  }

  const failure = <FailureNotice message="택배사 목록을 불러오지 못했습니다." onRetry={loadCarriers} />;
  return <CarrierPicker carriers={carriers} onPick={pick} empty={hasFailed ? failure : undefined} />;
}
