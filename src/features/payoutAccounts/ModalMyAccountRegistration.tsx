/*
 * Draws the form that registers a payout account. The state and the rules are in
 * `useAccountRegistration`: each input passes only its changed field to `change`, and the hook
 * returns the merged values. The button calls `save` and is disabled until `canSave` is true. If
 * the banks cannot be loaded, a notice with a retry takes the place of the dropdown, and the other
 * fields stay usable.
 */
import { StyleSheet, Text } from "react-native";
import { useAccountRegistration } from "@/features/payoutAccounts/useAccountRegistration";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";

export function ModalMyAccountRegistration({ close }: BottomModalProps) {
  const { banks, haveBanksFailed, reloadBanks, values, change, canSave, save } = useAccountRegistration();

  // `close()` is called during the render, and its result is the handler for `onCancel`. Before a
  // bank is chosen, the dropdown gets an empty string as its selected value.
  return (
    <FormSheet
      title="정산 계좌 등록"
      onCancel={close()}
      button={{ btnName: "저장하기", disabled: !canSave, onPress: save }}
    >
      <Text style={styles.label}>은행명</Text>
      {haveBanksFailed ? (
        <FailureNotice message="은행 목록을 불러오지 못했습니다." onRetry={reloadBanks} isInline style={styles.banks} />
      ) : (
        <Dropdown
          virtualAccount
          datas={banks}
          placeholder="은행을 선택하세요"
          selectedValue={values.bank?.label ?? ""}
          setSelectedValue={(bank) => change({ bank })}
          dropDownBorderStyle={styles.banks}
        />
      )}
      <FormLabelWithInput
        labelText="계좌번호"
        placeholder="- 없이 입력하세요."
        keyboardType="number-pad"
        value={values.bankAccountNumber}
        onChangeText={(bankAccountNumber) => change({ bankAccountNumber })}
      />
      <FormLabelWithInput
        labelText="예금주"
        placeholder="예금주명을 정확히 입력하세요."
        value={values.bankAccountHolder}
        onChangeText={(bankAccountHolder) => change({ bankAccountHolder })}
      />
      <CheckBox
        label="기본 정산 계좌로 설정"
        checked={values.isDefault}
        reach={10}
        onPress={() => change({ isDefault: !values.isDefault })}
      />
    </FormSheet>
  );
}

/**
 * The notice and the dropdown share `banks`, so the margins stay the same when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  label: { ...fonts.body.b13, color: colors.gray.gray900 },
  banks: { marginTop: 10, marginBottom: 24 },
});
