import { useEffect } from "react";
import { cancelVirtualAccount } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import {
  isPaid,
  issuedAccountOf,
  refreshPurchase,
  removeIssuedAccount,
} from "@/features/payment/purchase/checkoutPurchase";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { accountLine, DepositPanel } from "@/features/payment/virtualAccount/DepositPanel";
import { useIssuedAccount } from "@/features/payment/virtualAccount/useIssuedAccount";
import { copyText } from "@/platform/clipboard";
import {
  handleVisibleVirtualBankIssuedModal,
  type Purchase,
  purchaseInfoVar,
  visibleVirtualBankIssuedModalVar,
} from "@/state/buying/checkout";
import { useOwnPageVar, useRunInPage } from "@/state/pageVar";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { CHECK_NETWORK } from "@/ui/overlay/popup/showMessagePopup";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { MINUTE } from "@/ui/timing/durations";
import { useSendOnce } from "@/ui/timing/sendOnce";

const hide = () => handleVisibleVirtualBankIssuedModal(false);

/** The seconds go from 60 to 1, not from 59 to 0. */
function countdown(timeLeft: number) {
  const minutes = Math.ceil(timeLeft / MINUTE) - 1;
  return `${minutes}분 ${timeLeft / 1000 - minutes * 60}초 안에 \n`;
}

const NO_DEPOSIT = "입금이 확인되지 않았습니다.\n 다시 시도해주세요.";
const UNKNOWN = `입금 여부를 확인하지 못했습니다.\n${CHECK_NETWORK}`;

function showNoDeposit(subTitle: string, then?: () => void) {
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

const showIfIssued = () => handleVisibleVirtualBankIssuedModal(Boolean(purchaseInfoVar().isVirtualBankIssued));

/** Shows the issued account. Opens when the account is issued, and when the buyer presses the pay button. */
export function PurchaseVirtualBankIssuedModal({ purchase }: { purchase: Purchase }) {
  const isVisible = useOwnPageVar(visibleVirtualBankIssuedModalVar);
  const runInPage = useRunInPage();
  useEffect(() => {
    runInPage(showIfIssued);
    return () => runInPage(hide);
  }, [runInPage]);

  return (
    <BottomSheetLBGeneral isVisible={isVisible} onPress={hide}>
      <IssuedAccount purchase={purchase} />
    </BottomSheetLBGeneral>
  );
}

function IssuedAccount({ purchase }: { purchase: Purchase }) {
  const { account, timeLeft, isExpired, isStillExpired } = useIssuedAccount(purchase);
  const { showCompletion, isCheckoutInFront } = usePaymentNavigation();
  const watchScreen = useWatchScreen();
  const runInPage = useRunInPage();

  const [checkDeposit, isChecking] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    const [current, isOver] = await Promise.all([
      refreshPurchase(purchase).catch(() => undefined),
      isStillExpired().catch(() => false),
    ]);
    if (!isStillInFront()) return;
    runInPage(hide);
    if (!current) return showNoDeposit(UNKNOWN, showIfIssued);
    if (isPaid(current)) return showCompletion(current);
    if (issuedAccountOf(current) && !isOver) return showNoDeposit(NO_DEPOSIT, showIfIssued);
    // The server may have closed the account already.
    if (current.status !== "ACCEPTED") removeIssuedAccount(current.id);
    else if (await cancelUnlessPaid(current)) return;
    if (isCheckoutInFront(purchase)) showNoDeposit(NO_DEPOSIT);
  });

  /** Cancels the expired account. Returns true if the deposit arrived before that. */
  async function cancelUnlessPaid(expired: Purchase) {
    const current = await cancelVirtualAccount(expired).catch(() => undefined);
    if (!current || !isPaid(current)) return false;
    if (isCheckoutInFront(current)) showCompletion(current);
    return true;
  }

  function copy() {
    hide();
    return copyText(accountLine(account)).then(
      () => handleOpenToastMessage("계좌번호가 복사되었습니다."),
      showRequestFailedToast,
    );
  }

  return (
    <DepositPanel
      heading={
        isExpired
          ? "입금이 완료되었다면 \n입금 확인 버튼을 눌러주세요."
          : `${timeLeft ? countdown(timeLeft) : ""}입금을 완료해주세요.`
      }
      account={isExpired ? undefined : { line: accountLine(account), holder: "예금주: VESK" }}
      amount={purchase.payAmount || undefined}
      isChecking={isChecking}
      onCopy={copy}
      onCheck={checkDeposit}
    />
  );
}
