import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { BoxButtons, CustomButton, GrayBoxContainer } from "@/features/consignment/cards/blocks";
import { CardDeliveryInfo, EnumDeliveryInfoType } from "@/features/consignment/cards/CardDeliveryInfo";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** Shown until the seller has registered the parcel's invoice. */
export function CardPreConfirm({ commissionItem: { id } }: RequestProps) {
  const navigate = useTypeCastedNavigate();

  function registerInvoice() {
    void logEvent({ event_id: EnumBrazeEventIds.tab_regist_consignment_invoice });
    navigate("ScreenDidiRerudDeliveryRegistration", { requestedItemId: id });
  }

  return (
    <GrayBoxContainer>
      <CardDeliveryInfo type={EnumDeliveryInfoType.DidiRerud} subTitle="보내실 곳" />
      <BoxButtons>
        <CustomButton buttonText="운송장 등록하기" onPress={registerInvoice} />
      </BoxButtons>
    </GrayBoxContainer>
  );
}
