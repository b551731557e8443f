import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { isStored } from "@/features/payment/purchase/checkoutPurchase";
import { createPurchase, withdrawAcceptance } from "@/features/payment/purchase/requests";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { accountLine, DepositPanel } from "@/features/payment/virtualAccount/DepositPanel";
import { copyText } from "@/platform/clipboard";
import { expiredTimerTimeVar } from "@/state/buying/checkout";
import { handlePurchaseVarBuyerGetPurchase, purchaseVar } from "@/state/buying/purchase";
import { twoDigits } from "@/ui/format/number";
import { Spinner } from "@/ui/loading/Spinner";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import type { BottomModalProps } from "@/ui/popup/contents";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const SHOWN_AFTER_MS = 1000;
const FAILED = "가상계좌 결제 오류";
const NO_DEPOSIT = "입금이 확인되지 않았습니다.\n 다시 시도해주세요.";

const showAgain = () => handleOpenBottomModal(EnumBottomModalCategory.VBank);

/** The virtual account of a purchase outside the checkout, which has a sheet of its own. */
export function ModalVirtualBank({ close }: BottomModalProps) {
  const { buyerGetPurchase: purchase, needInspection, purchaseId } = useReactiveVar(purchaseVar);
  const { ExMin, ExSec } = useReactiveVar(expiredTimerTimeVar);
  const isExpired = ExMin + ExSec <= 0;
  const line = accountLine(purchase.pendingPaymentTx?.[0]);
  const { complete } = usePaymentNavigation();
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setShown(true), SHOWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const [check, isChecking] = useSendOnce(async () => {
    if (!isStored(purchase)) return;
    const terms = { id: purchaseId || purchase.id, item: purchase.item, needInspection };
    try {
      const current = await createPurchase(terms);
      if (current.status !== "PAID" && isExpired) {
        await withdrawAcceptance(terms.id);
        handlePurchaseVarBuyerGetPurchase({ ...purchase, payments: (await createPurchase(terms)).payments });
        return explainRefusal(FAILED, NO_DEPOSIT, close());
      }
      handlePurchaseVarBuyerGetPurchase(current);
      close()();
      if (current.status === "PAID") complete({ ...current, id: terms.id });
      else if (current.status === "ACCEPTED")
        explainRefusal(FAILED, "입금이 확인되지 않았습니다.\n 다시 시도해 주세요.", showAgain);
      else explainRefusal(FAILED, NO_DEPOSIT);
    } catch {
      explainRefusal(FAILED, NO_DEPOSIT, close());
    }
  });

  function copy() {
    return copyText(line).then(() => handleOpenToastMessage("계좌번호가 클립보드에 저장되었습니다."), sayFailed);
  }

  if (!isShown) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  const timeLeft = `${twoDigits(Math.max(0, ExMin))}분 ${twoDigits(Math.max(0, ExSec))}초 안에`;
  return (
    <DepositPanel
      heading={isExpired ? "입금이 완료되었다면\n입금확인 버튼을 눌러주세요." : `${timeLeft}\n입금을 완료해 주세요.`}
      account={isExpired ? undefined : { line, holder: "예금주 : VESK" }}
      amount={purchase.payAmount ?? 0}
      isChecking={isChecking}
      onCopy={copy}
      onCheck={check}
    />
  );
}

const styles = StyleSheet.create({ waiting: { minHeight: 158 } });
