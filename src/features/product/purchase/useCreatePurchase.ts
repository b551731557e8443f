import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { EnumScreenNames } from "@/config/screenNames";
import { createPurchase, orderTypeSheet, showOpenPayment } from "@/features/items/buying";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useWatchScreen } from "@/routes/watchScreen";
import { handleSetPurchaseData } from "@/state/buying/checkout";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { explainFailure } from "@/ui/popup/explainFailure";

interface Buying {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
  /** Runs first when the person had to sign in. */
  handleLoginPathSetCallback?: () => void;
}

/** Buys an item: creates the purchase, asks how it is to be traded and goes on to the checkout. */
export function useCreatePurchase() {
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();

  return ({ sellingGetItemDetail, handleLoginPathSetCallback }: Buying) => {
    const { item, hasVirtualBankAccountNumber } = sellingGetItemDetail;
    if (!item?.id) return;

    async function buy(itemId: string) {
      const isStillInFront = watchScreen();
      try {
        const purchase = await createPurchase(itemId);
        if (!isStillInFront()) return;
        if (showOpenPayment(purchase, navigate)) return;
        handleSetPurchaseData(purchase);
        // Whoever waits for a deposit has chosen already.
        if (hasVirtualBankAccountNumber) {
          navigate(EnumScreenNames.ScreenPurchase, { item: purchase.item, purchaseId: purchase.id });
        } else {
          handleOpenBottomModal(orderTypeSheet(purchase), () => undefined, EnumScreenNames.ScreenProductDetail);
        }
      } catch (error) {
        explainFailure(error, "구매가 불가능합니다.");
        sendError(EnumResolverName.buyerCreatePurchase, error);
      }
    }

    return whenSignedIn(
      () => buy(item.id),
      () => {
        handleLoginPathSetCallback?.();
        return buy(item.id);
      },
    );
  };
}
