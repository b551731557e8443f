import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import {
  HintText,
  Lines,
  PlainText,
  Row,
  SmallButton,
  StrongText,
  TextList,
  WarningText,
} from "@/features/checkout/blocks";
import { ACCOUNT_STEP, hasRefundAccount } from "@/features/checkout/virtualAccount/refundAccount";
import { useCheckIsVirtualBankIssued } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { banksFailedVar, reloadBanks } from "@/features/checkout/virtualAccount/useGetBankList";
import {
  handleSelectedVirtualBank,
  handleVisibleVirtualBankModal,
  handleVisibleVirtualBankModalWithStepMoving,
  type VirtualBankMethod,
  virtualBankListVar,
} from "@/state/buying/checkout";
import { colors } from "@/tokens/colors";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";

const notes = [
  "발급된 가상계좌 번호는 30분 동안만 유효합니다.",
  "가상계좌 번호 발급 후 사용 포인트를 변경할 수 없습니다.",
  "가상계좌는 입금자명이 다르더라도 입금 확인이 가능합니다.",
  "결제 금액이 정확해야 결제가 완료됩니다.",
  "가상계좌 번호 발급 후에 거래 방법 또는 배송 주소를 변경할 경우, 발급 절차를 다시 진행해야 합니다.",
];

/** Lets the buyer choose the bank of the virtual account, and the account for refunds. */
export function PurchaseVirtualBank({
  selectedVirtualBankMethod: method = {},
}: {
  selectedVirtualBankMethod?: VirtualBankMethod;
}) {
  const guard = useCheckIsVirtualBankIssued();
  const banks = useReactiveVar(virtualBankListVar).flatMap(({ name, type }, index) =>
    name && type ? [{ id: String(index), label: name, value: type }] : [],
  );
  const hasFailed = useReactiveVar(banksFailedVar) && banks.length === 0;

  return (
    <View style={styles.block}>
      <PlainText>
        {"선택하신 은행으로 30분 간 유효한 가상계좌를 발급해드립니다.\n발급된 계좌에 총 결제금액을 이체해주세요."}
      </PlainText>
      {hasFailed ? (
        <FailureNotice message="은행 목록을 불러오지 못했습니다." onRetry={reloadBanks} isInline />
      ) : (
        <Dropdown
          virtualAccount
          dropDownHeight={48}
          datas={banks}
          placeholder="은행을 선택하세요."
          selectedValue={method.virtualBankAccountName ?? ""}
          setSelectedValue={({ label, value }) =>
            handleSelectedVirtualBank({ virtualBankAccountName: label, virtualBankAccountType: value })
          }
          onClickEvent={guard}
        />
      )}
      <View style={styles.notes}>
        <TextList texts={notes} />
      </View>
      <RefundAccountBox method={method} />
    </View>
  );
}

function RefundAccountBox({ method }: { method: VirtualBankMethod }) {
  const guard = useCheckIsVirtualBankIssued();
  const { refundVirtualBankAccountName: bank, refundVirtualBankAccountNumber: number } = method;
  const isComplete = hasRefundAccount(method);

  function openSheet() {
    if (isComplete) handleVisibleVirtualBankModalWithStepMoving(true, ACCOUNT_STEP);
    else handleVisibleVirtualBankModal(true);
  }

  return (
    <View style={styles.refund}>
      <StrongText>환불 계좌</StrongText>
      <HintText>결제 취소시, 환불 계좌로 결제금액이 반환됩니다.</HintText>
      <Row style={styles.account}>
        <Lines>
          {bank && number ? (
            <PlainText>{`${bank} ${number}\n${method.refundVirtualBankAccountHolderName ?? ""}`}</PlainText>
          ) : (
            <WarningText>환불 계좌를 입력해주세요.</WarningText>
          )}
        </Lines>
        <SmallButton subject="환불 계좌" text={isComplete ? "수정" : "입력"} onPress={() => guard(openSheet)} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingTop: 4, paddingBottom: 12 },
  notes: { gap: 4 },
  refund: { gap: 4, padding: 16, borderWidth: 1, borderColor: colors.gray.gray300 },
  account: { marginTop: 8 },
});
