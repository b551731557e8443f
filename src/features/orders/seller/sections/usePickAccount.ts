import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPDATE_SETTLEMENT_ID } from "@/api/graphql/documents/settlement";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isDirect } from "@/features/orders/order";
import { reloadSale } from "@/features/orders/seller/salePages";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { type SellInfo, type SoldPurchase, sellInfoVar } from "@/state/selling/sellInfo";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";

export function hasAccount({ settlementMethodId, bankAccountHolder, bankAccountNumber, bankAccountType }: SellInfo) {
  return Boolean(settlementMethodId && bankAccountHolder && bankAccountNumber && bankAccountType);
}

/**
 * Returns a function that opens the list of accounts. Normally, the chosen account is sent together with the invoice. A
 * direct trade has no invoice, so the account is sent when the seller returns to the page, and again after a failure.
 */
export function usePickAccount(purchase: SoldPurchase) {
  const purchaseId = purchase.id;
  const navigate = useTypeCastedNavigate();
  const directTradingAccountEdit = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!directTradingAccountEdit.current || !hasAccount(sellInfoVar())) return;
      const input = { purchaseId, SettlementMethodId: sellInfoVar().settlementMethodId };
      directTradingAccountEdit.current = false;
      graphqlClient
        .mutate({ mutation: SELLER_UPDATE_SETTLEMENT_ID, variables: { sellerUpdateSettlementMethodIdInput: input } })
        .then(() => reloadSale(purchaseId))
        .catch((error) => {
          directTradingAccountEdit.current = true;
          showFailureToast(error);
          sendError(EnumResolverName.sellerInsertShippingDeliveryInvoiceNumber, error);
        });
    }, [purchaseId]),
  );

  return () => {
    directTradingAccountEdit.current = isDirect(purchase);
    navigate("MyAccount");
  };
}
