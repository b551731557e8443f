import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useState } from "react";
import type { PurchaseTransactionTypeEnum } from "@/api/graphql/enums";
import { EnumScreenNames } from "@/config/screenNames";
import { changeTransactionType, explainRefusedChange } from "@/features/checkout/orderType/changeTransactionType";
import { orderTypesFor } from "@/features/checkout/orderType/orderTypes";
import { replaceAccount } from "@/features/checkout/orderType/replaceAccount";
import { useSheetPurchase } from "@/features/checkout/orderType/sheetPurchase";
import { useStartDirectTrade } from "@/features/checkout/orderType/useStartDirectTrade";
import { askForNewAccount } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { type PurchaseTerms, readPurchase } from "@/features/payment/purchase/requests";
import { usePaymentNavigation } from "@/features/payment/usePaymentNavigation";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { watchScreen } from "@/routes/watchScreen";
import { useRunInPage } from "@/state/pageVar";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { useSendLast } from "@/ui/timing/useSendLast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

export function useBottomContentOrderType({ close, closeThen, closeAnimationStart }: BottomModalProps) {
  const purchase = useSheetPurchase();
  const runInPage = useRunInPage();
  const { transactionTypeByUserId } = useAtomValue(serverlessServiceControllerAtom);
  const offer = orderTypesFor(purchase.item?.seller?.id ?? "", purchase.isDirectAllowed, transactionTypeByUserId ?? []);
  const [chosen, setChosen] = useState(offer.chosen);
  const startDirectTrade = useStartDirectTrade(purchase);
  const navigate = useTypeCastedNavigate();
  const { showCompletion } = usePaymentNavigation();
  const isOpen = useIsLayerOpen();
  const navigation = useNavigation();

  async function askAndReplaceAccount(terms: PurchaseTerms, type: PurchaseTransactionTypeEnum) {
    if (!(await askForNewAccount("confirm"))) return;
    const isStillInFront = watchScreen(navigation);
    const replacement = runInPage(() => replaceAccount(terms, type, { showCompletion, isStillInFront }));
    showSpinnerUntilDone(replacement, isStillInFront);
  }

  const isStillChosen = useStableCallback((type: PurchaseTransactionTypeEnum) => isOpen() && type === chosen);

  const goOn = useSendLast<PurchaseTransactionTypeEnum>(async (type, isLast) => {
    const isStillWanted = () => isLast() && isStillChosen(type);
    try {
      if (type === "DIRECT") {
        const current = await readPurchase(purchase.id);
        if (isStillWanted()) closeThen(() => startDirectTrade(current?.chattedWithSeller ?? false))();
        return;
      }
      await runInPage(() => changeTransactionType(purchase.id, type));
      if (!isStillWanted()) return;
      close()();
      navigate(EnumScreenNames.ScreenPurchase, { item: purchase.item, purchaseId: purchase.id });
    } catch (error) {
      explainRefusedChange(error);
    }
  });

  async function confirm() {
    if (!chosen || closeAnimationStart) return;
    const { id, item, needInspection, hasVirtualAccount } = purchase;
    if (item && hasVirtualAccount && chosen !== "DIRECT")
      closeThen(() => void askAndReplaceAccount({ id, item, needInspection }, chosen))();
    else await goOn(chosen);
  }

  const isAtCheckout = purchase.option === EnumScreenNames.ScreenPurchase;
  return { options: offer.options, chosen, setChosen, confirm, buttonText: isAtCheckout ? "확인" : "다음" };
}
