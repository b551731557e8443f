import { useReactiveVar } from "@apollo/client/react";
import {
  type Carrier,
  carriersFailedVar,
  deliveryCompanyListVar,
  loadCarriers,
} from "@/features/consignment/service/carriers";
import { requestedItemIdVar } from "@/features/consignment/shipping/choices";
import { CarrierPicker } from "@/features/couriers/CarrierPicker";
import { usePageVar } from "@/state/pageVar";
import { useTypedText } from "@/state/writing/typedText";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import type { BottomModalProps } from "@/ui/overlay/contents";

export function BottomContentSelectedDeliveryName({ close }: BottomModalProps) {
  const carriers = useReactiveVar(deliveryCompanyListVar);
  const hasFailed = useReactiveVar(carriersFailedVar);
  const { setText: updateRequestedItemDelivery } = useTypedText(`carrier/${usePageVar(requestedItemIdVar)}`);

  function pick(carrier: Carrier) {
    close()();
    updateRequestedItemDelivery(carrier.type);
  }

  const failure = <FailureNotice message="택배사 목록을 불러오지 못했습니다." onRetry={loadCarriers} />;
  return <CarrierPicker carriers={carriers} onPick={pick} empty={hasFailed ? failure : undefined} />;
}
