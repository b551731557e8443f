import { PbPlDeliveryTypeEnum, PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { deliveryCompanyListVar } from "@/features/consignment/service/carriers";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { trackParcel } from "@/features/couriers/trackParcel";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Opens the tracking page of the latest parcel. For a canceled request, only the return parcel can be tracked. */
export function trackRequest({ status, deliveries }: RequestedItem) {
  const parcel = deliveries?.[0];
  if (status === PbRequestedItemStatusEnum.Canceled && parcel?.type !== PbPlDeliveryTypeEnum.I2R) {
    return handleOpenToastMessage("배송 시작 전입니다.");
  }
  const carrier = deliveryCompanyListVar().find(({ type }) => type === parcel?.company);
  if (!carrier) return handleOpenToastMessage("배송 정보가 등록되지 않았습니다.");
  trackParcel(carrier.name, parcel?.invoiceNumber ?? "");
}
