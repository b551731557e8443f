import { useQuery } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { memo, type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { CALCULATE_WILL_BE_EARNED_VESKPOINT_AMOUNT_BY_VIRTUAL_BANKPAYMENT as POINTS_FOR_DEPOSIT } from "@/api/graphql/documents/checkout";
import { ImgQuickTransfer } from "@/assets/images/payment";
import { GreyBox, HintText, PlainText, RedBadge, Row, WarningText } from "@/features/checkout/blocks";
import { PurchaseGeneralPayment } from "@/features/checkout/methods/PurchaseGeneralPayment";
import { PurchaseVeskPay } from "@/features/checkout/methods/PurchaseVeskPay";
import { payOptions } from "@/features/checkout/pay/payOptions";
import { PurchaseVirtualBank } from "@/features/checkout/virtualAccount/PurchaseVirtualBank";
import { useCheckIsVirtualBankIssued } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { loadBrandPayMethods, methodsRequestVar } from "@/features/payment/brandPay/methods";
import {
  type Checkout,
  handleSetSelectedPaymentMethod,
  type PaymentChoice,
  type Purchase,
} from "@/state/buying/checkout";
import { useOwnPageVar, useRunInPage } from "@/state/pageVar";
import { serverlessCardPromotionAtom } from "@/state/remoteSwitches/cardPromotion";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { RadioRow } from "@/ui/choice/RadioRow";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { transCommaNumber } from "@/ui/format/number";

type PayType = PaymentChoice["radioValue"];

interface PurchasePaymentMethodsProps extends Pick<Checkout, "selectedPaymentMethod" | "selectedVirtualBankMethod"> {
  purchase: Purchase;
}

export const PurchasePaymentMethods = memo(function PurchasePaymentMethods(props: PurchasePaymentMethodsProps) {
  const { purchase, selectedPaymentMethod, selectedVirtualBankMethod } = props;
  const chosen = selectedPaymentMethod?.radioValue;

  const needsCards = chosen === "BrandPay" || chosen === "BrandPaySplit";
  const { hasFailed } = useOwnPageVar(methodsRequestVar);
  const runInPage = useRunInPage();
  useEffect(() => {
    if (needsCards) void runInPage(() => loadBrandPayMethods(purchase.payAmount));
  }, [needsCards, purchase.payAmount, runInPage]);

  return (
    <View role="radiogroup" style={styles.options}>
      <PayOptionRow payType="BrandPay" chosen={chosen} />
      {chosen === "BrandPay" && hasFailed && <MethodsFailure purchase={purchase} />}
      {chosen === "BrandPay" && <PurchaseVeskPay purchase={purchase} />}
      <PayOptionRow payType="BrandPaySplit" chosen={chosen} />
      <GreyBox style={styles.splitNote}>
        <HintText>* 2개 이상의 카드 또는 계좌로 나누어 결제 가능</HintText>
      </GreyBox>
      {chosen === "BrandPaySplit" && hasFailed && <MethodsFailure purchase={purchase} />}
      <PayOptionRow payType="QuickTransfer" chosen={chosen} face={<QuickTransferFace />} />
      <PayOptionRow payType="VirtualBank" chosen={chosen} face={<VirtualBankFace purchase={purchase} />} />
      {chosen === "VirtualBank" && <PurchaseVirtualBank selectedVirtualBankMethod={selectedVirtualBankMethod} />}
      <PayOptionRow payType="General" chosen={chosen} />
      {chosen === "General" && (
        <PurchaseGeneralPayment purchase={purchase} selected={selectedPaymentMethod?.paymentMethod} />
      )}
    </View>
  );
});

function MethodsFailure({ purchase }: { purchase: Purchase }) {
  const retry = () => loadBrandPayMethods(purchase.payAmount);
  return <FailureNotice message="카드/계좌를 불러오지 못했습니다." onRetry={retry} isInline style={styles.failure} />;
}

function PayOptionRow({ payType, chosen, face }: { payType: PayType; chosen?: PayType; face?: ReactNode }) {
  const guard = useCheckIsVirtualBankIssued();
  const { label, method } = payOptions[payType];
  return (
    <RadioRow
      label={label}
      checked={payType === chosen}
      style={styles.option}
      labelStyle={styles.label}
      onPress={() => guard(() => handleSetSelectedPaymentMethod(payType, method))}
    >
      {face}
    </RadioRow>
  );
}

function Benefit({ badge, line, children }: { badge?: string; line?: string; children: ReactNode }) {
  return (
    <Row style={styles.benefit}>
      {children}
      {badge ? <RedBadge>{badge}</RedBadge> : null}
      {line ? <WarningText style={fonts.bodyText.medium12}>{line}</WarningText> : null}
    </Row>
  );
}

function QuickTransferFace() {
  const { quickTransferBenefit } = useAtomValue(serverlessCardPromotionAtom);
  const benefit = quickTransferBenefit?.visible ? quickTransferBenefit : undefined;
  return (
    <Benefit badge={benefit?.benefitBadgeText} line={benefit?.benefitDesc}>
      <ImgQuickTransfer />
    </Benefit>
  );
}

function VirtualBankFace({ purchase }: { purchase: Purchase }) {
  const terms = { purchaseId: purchase.id, willBePayOutVeskPointAmount: purchase.usedVeskPointAmount };
  const { data, previousData, error } = useQuery(POINTS_FOR_DEPOSIT, {
    variables: { calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: terms },
  });
  const points = (data ?? previousData)?.calculateWillBeEarnedVeskPointAmountByVirtualBankPayment;
  const isUnknown = error && points === undefined;
  return (
    <Benefit badge="혜택" line={isUnknown ? undefined : `${transCommaNumber(points ?? 0)}P 적립`}>
      <PlainText style={styles.label}>{payOptions.VirtualBank.label}</PlainText>
    </Benefit>
  );
}

const styles = StyleSheet.create({
  options: { marginVertical: -10 },
  option: { minHeight: 46 },
  label: { ...fonts.bodyText.medium15, color: colors.gray.gray900 },
  benefit: { flex: 1, flexWrap: "wrap", gap: 6 },
  failure: { marginLeft: 28 },
  splitNote: { marginLeft: 28, marginBottom: 8, paddingVertical: 8, paddingHorizontal: 10 },
});
