import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { dropVirtualAccount } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { isPaid, issuedAccountOf, renewPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { accountLine, DepositPanel } from "@/features/payment/virtualAccount/DepositPanel";
import { copyText } from "@/platform/clipboard";
import {
  handleCheckVirtualBankIssued,
  handleVisibleVirtualBankIssuedModal,
  type Purchase,
  purchaseInfoVar,
  visibleVirtualBankIssuedModalVar,
} from "@/state/buying/checkout";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { NOT_REACHED } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { BottomSheetLBGeneral } from "@/ui/sheet/BottomSheetLBGeneral";
import { MINUTE } from "@/ui/timing/durations";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

const hide = () => handleVisibleVirtualBankIssuedModal(false);

/** Seconds run from 60 down to 1. */
function countdown(timeLeft: number) {
  const minutes = Math.ceil(timeLeft / MINUTE) - 1;
  return `${minutes}분 ${timeLeft / 1000 - minutes * 60}초 안에 \n`;
}

const NOT_ARRIVED = "입금이 확인되지 않았습니다.\n 다시 시도해주세요.";
const NOT_KNOWN = `입금 여부를 확인하지 못했습니다.\n${NOT_REACHED}`;

function tellNoDeposit(subTitle: string, then?: () => void) {
  openPopup({
    open: true,
    category: EnumPopupCategory.ContentAndCancel,
    btnFullWidth: true,
    title: "가상계좌 결제 오류",
    subTitle,
    action() {
      closePopup();
      then?.();
    },
  });
}

const showWhileIssued = () => handleVisibleVirtualBankIssuedModal(Boolean(purchaseInfoVar().isVirtualBankIssued));

/** The account to pay into. It shows when it is issued, and again at the pay button. */
export function PurchaseVirtualBankIssuedModal({ purchase }: { purchase: Purchase }) {
  const isVisible = useReactiveVar(visibleVirtualBankIssuedModalVar);
  useEffect(() => {
    showWhileIssued();
    return hide;
  }, []);

  return (
    <BottomSheetLBGeneral isVisible={isVisible} onPress={hide}>
      <IssuedAccount purchase={purchase} />
    </BottomSheetLBGeneral>
  );
}

function IssuedAccount({ purchase }: { purchase: Purchase }) {
  const account = issuedAccountOf(purchase);
  const expireAt = account?.virtualBankAccountExpireAt ?? undefined;
  const timeLeft = useCurrentLeftTime(expireAt);
  const isExpired = expireAt ? timeLeft === 0 : !account;
  const { complete } = usePaymentNavigation();

  const [checkDeposit, isChecking] = useSendOnce(async () => {
    const current = await renewPurchase(purchase).catch(() => undefined);
    hide();
    if (!current) return tellNoDeposit(NOT_KNOWN, showWhileIssued);
    if (isPaid(current)) return complete(current);
    if (issuedAccountOf(current) && !isExpired) return tellNoDeposit(NOT_ARRIVED, showWhileIssued);
    // The server may have closed the account by itself.
    if (current.status !== "ACCEPTED") handleCheckVirtualBankIssued(false);
    else if (await hasArrivedAtLast(current)) return;
    tellNoDeposit(NOT_ARRIVED);
  });

  /** The deposit can arrive while its expired account is being cancelled. */
  async function hasArrivedAtLast(expired: Purchase) {
    const current = await dropVirtualAccount(expired).catch(() => undefined);
    if (!current || !isPaid(current)) return false;
    complete(current);
    return true;
  }

  function copy() {
    hide();
    return copyText(accountLine(account)).then(() => handleOpenToastMessage("계좌번호가 복사되었습니다."), sayFailed);
  }

  return (
    <DepositPanel
      heading={
        isExpired
          ? "입금이 완료되었다면 \n입금 확인 버튼을 눌러주세요."
          : `${expireAt ? countdown(timeLeft) : ""}입금을 완료해주세요.`
      }
      account={isExpired ? undefined : { line: accountLine(account), holder: "예금주: VESK" }}
      amount={purchase.payAmount || undefined}
      isChecking={isChecking}
      onCopy={copy}
      onCheck={checkDeposit}
    />
  );
}
