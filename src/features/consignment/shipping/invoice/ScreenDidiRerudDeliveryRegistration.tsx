import { ScrollView, StyleSheet } from "react-native";
import { CardDeliveryInfo, EnumDeliveryInfoType } from "@/features/consignment/cards/CardDeliveryInfo";
import { ButtonFullShadow } from "@/features/consignment/shipping/ButtonFullShadow";
import { CardUserInputForm } from "@/features/consignment/shipping/CardUserInputForm";
import { EnumUserInputFormType, InputLabel } from "@/features/consignment/shipping/invoice/InputLabel";
import { useScreenDidiRerudDeliveryRegistration } from "@/features/consignment/shipping/invoice/useScreenDidiRerudDeliveryRegistration";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Registers the parcel that the seller sends to VESK's warehouse. */
export function ScreenDidiRerudDeliveryRegistration() {
  const form = useScreenDidiRerudDeliveryRegistration();

  return (
    <VeskRootView>
      <HeaderCommon title="운송장 등록" />
      <ContentDeliveryRegistration form={form} />
      <ButtonFullShadow buttonText="등록하기" disabled={form.disabled} onPress={form.update} />
    </VeskRootView>
  );
}

function ContentDeliveryRegistration({ form }: { form: ReturnType<typeof useScreenDidiRerudDeliveryRegistration> }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <CardDeliveryInfo type={EnumDeliveryInfoType.Lab} title="택배 정보" subTitle="보내실 곳" paddingBottom={24} />
      <InputLabel
        inputType={EnumUserInputFormType.Select}
        labelText="택배사"
        placeholder="택배사를 선택해 주세요"
        value={form.deliveryCompanyName}
        isSelectFun={form.selectDeliveryName}
      />
      <InputLabel
        inputType={form.isOnlyNumeric ? EnumUserInputFormType.InputNumber : EnumUserInputFormType.Input}
        marginTop={24}
        labelText="운송장 번호"
        placeholder="-없이 입력해 주세요"
        value={form.invoiceNumber}
        onChangeText={form.setInvoiceNumber}
      />
      <CardUserInputForm
        title="반송 주소"
        placeholder="반송 주소를 입력해 주세요"
        shippingInfo={form.returnAddress}
        onPress={form.selectReturnAddress}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ form: { padding: 20 } });
