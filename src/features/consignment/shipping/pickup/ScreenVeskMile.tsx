import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { PlDeliveryCompanyEnum } from "@/api/graphql/consignmentEnums";
import { ButtonFullShadow } from "@/features/consignment/shipping/ButtonFullShadow";
import { CardUserInputForm } from "@/features/consignment/shipping/CardUserInputForm";
import { requestedItemIdVar, useShippingChoices } from "@/features/consignment/shipping/choices";
import { CardDidiRerudTerms } from "@/features/consignment/shipping/pickup/CardDidiRerudTerms";
import { useRegisterShipping } from "@/features/consignment/shipping/useRegisterShipping";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { usePageVar } from "@/state/pageVar";
import type { ShippingAddress } from "@/state/user/userRecord";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Registers a pickup, where VESK's staff collect the item from the seller. */
export function ScreenVeskMile() {
  const requestedItemId = usePageVar(requestedItemIdVar);
  const { pickupAddress, returnAddress, clearReturnAddress } = useShippingChoices(requestedItemId);
  const [isChecked, setIsChecked] = useState(false);
  const shipment = {
    requestedItemId,
    deliveryCompany: PlDeliveryCompanyEnum.Vesk,
    invoiceNumber: "",
    pickUpAddressIdByPd: pickupAddress?.id ?? "",
    returningAddressIdByPd: returnAddress?.id ?? "",
  };
  const { register } = useRegisterShipping(shipment, clearReturnAddress);
  useUnfinishedWork({ isOpen: isChecked });

  return (
    <VeskRootView>
      <HeaderCommon title="베스크마일" />
      <ScrollView>
        <ContentAddressList pickupInfo={pickupAddress} returnInfo={returnAddress} />
        <CardDidiRerudTerms isChecked={isChecked} setIsChecked={setIsChecked} />
      </ScrollView>
      <ButtonFullShadow
        buttonText="정보 등록하기"
        disabled={!pickupAddress || !returnAddress || !isChecked}
        onPress={register}
      />
    </VeskRootView>
  );
}

function ContentAddressList({
  pickupInfo,
  returnInfo,
}: {
  pickupInfo?: ShippingAddress;
  returnInfo?: ShippingAddress;
}) {
  const navigate = useTypeCastedNavigate();

  return (
    <View style={styles.addresses}>
      <CardUserInputForm
        title="상품 수거 주소"
        placeholder="상품 수거 주소를 입력해주세요."
        shippingInfo={pickupInfo}
        onPress={() => navigate("ScreenDidiRerudPickupAddress", { return: true })}
      />
      <CardUserInputForm
        title="반송 주소"
        placeholder="반송 주소를 입력해 주세요."
        shippingInfo={returnInfo}
        onPress={() => navigate("ScreenDidiRerudPickupAddress", { return: false })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ addresses: { paddingHorizontal: 20 } });
