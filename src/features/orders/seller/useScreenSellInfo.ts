import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useState } from "react";
import { BANK_ACCOUNT_LIST } from "@/api/graphql/documents/settlement";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { closeSalePage, openSalePage, ownsForm, reloadSale, type SalePage } from "@/features/orders/seller/salePages";
import { usePayoutAccount } from "@/features/orders/seller/usePayoutAccount";
import { useReturnAddress } from "@/features/orders/seller/useReturnAddress";
import { useBuyerReview } from "@/features/orders/useBuyerReview";
import { useFollowOrder } from "@/features/orders/useFollowOrder";
import type { ScreenParams } from "@/routes/screenParams";
import { noSale, sellInfoVar } from "@/state/selling/sellInfo";

export function useScreenSellInfo(params: ScreenParams["ScreenSellInfo"]) {
  const { purchaseId, remainingAt } = params;
  const [page] = useState<SalePage>(() => ({ purchaseId }));
  const [saleLoading, setSaleLoading] = useState(true);

  const load = useCallback(() => {
    setSaleLoading(true);
    void openSalePage(page).then(() => setSaleLoading(false));
  }, [page]);

  useFocusEffect(
    useCallback(() => {
      if (!ownsForm(page)) load();
    }, [page, load]),
  );
  useEffect(() => () => closeSalePage(page), [page]);

  // A notification or link that opens this page again sets new params. The sale has changed then, but the input must
  // stay.
  const [firstParams] = useState(params);
  useEffect(() => {
    if (params !== firstParams) void reloadSale(params.purchaseId);
  }, [params, firstParams]);

  useFollowOrder(purchaseId, () => void reloadSale(purchaseId));

  const shown = useReactiveVar(sellInfoVar);
  const sellInfo = ownsForm(page) ? shown : (page.form?.sellInfo ?? noSale);
  const purchase = sellInfo.purchase?.id === purchaseId ? sellInfo.purchase : undefined;
  const { data: banks } = useNetworkAwareQuery(BANK_ACCOUNT_LIST);

  return {
    purchase,
    hasFailed: !purchase && !saleLoading && ownsForm(page),
    load,
    sellInfo,
    settlementLoading: usePayoutAccount(),
    selectedAddress: useReturnAddress(),
    bankList: banks?.userListBankAccountTypesForSettlement ?? [],
    buyerReview: useBuyerReview(purchase?.item.id),
    /** The buyer can cancel until this time. */
    cancelableUntil: useMemo(() => (remainingAt ? Date.now() + remainingAt : undefined), [remainingAt]),
  };
}
