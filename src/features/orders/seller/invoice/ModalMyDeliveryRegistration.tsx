import { StyleSheet, Text, View } from "react-native";
import { Declaration } from "@/features/orders/seller/Declaration";
import { declarations } from "@/features/orders/seller/invoice/declarations";
import { useInvoiceRegistration } from "@/features/orders/seller/invoice/useInvoiceRegistration";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FullSheetOneButton } from "@/ui/button/FullSheetOneButton";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";

/** The seller enters the courier and the invoice number of the sent item. */
export function ModalMyDeliveryRegistration({ close }: BottomModalProps) {
  const form = useInvoiceRegistration();

  return (
    <FormSheet
      title="운송장 번호 등록"
      onCancel={close()}
      button={
        <FullSheetOneButton
          btnText="등록하기"
          buttonBorderRadius={2}
          disabled={!form.isComplete}
          loading={form.isRegistering}
          onPress={form.register}
        />
      }
    >
      <Text style={styles.label}>택배사</Text>
      {form.haveOptionsFailed ? (
        <FailureNotice
          message="택배사 목록을 불러오지 못했습니다."
          onRetry={form.reloadOptions}
          isInline
          style={styles.couriers}
        />
      ) : (
        <Dropdown
          virtualAccount
          datas={form.options}
          placeholder="선택하세요."
          selectedValue={form.courier?.label ?? ""}
          setSelectedValue={form.setCourier}
          dropDownBorderStyle={styles.couriers}
        />
      )}
      <FormLabelWithInput
        labelText="운송장 번호"
        placeholder="- 없이 입력하세요."
        keyboardType={form.keyboardType}
        value={form.invoiceNumber}
        marginBottom={6}
        onChangeText={form.setInvoiceNumber}
      />
      <Text role="alert" style={styles.error}>
        {form.errorText}
      </Text>
      <View style={styles.declarations}>
        {declarations.map(({ id, title, desc }) => (
          <Declaration
            key={id}
            title={title}
            desc={desc}
            checked={form.declared[id] ?? false}
            onPress={() => form.toggle(id)}
          />
        ))}
      </View>
    </FormSheet>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.body.b13, color: colors.gray.gray900 },
  couriers: { marginTop: 10, marginBottom: 24 },
  error: { ...fonts.bodyText.regular12, minHeight: 16, color: colors.context.error },
  declarations: { gap: 24, marginTop: 20 },
});
