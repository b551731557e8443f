import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useState } from "react";
import { BANK_ACCOUNT_LIST } from "@/api/graphql/documents/settlement";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { closeSale, holdsForm, openSale, reloadSale, type SaleVisit } from "@/features/orders/seller/openSale";
import { usePayoutAccount } from "@/features/orders/seller/usePayoutAccount";
import { useReturnAddress } from "@/features/orders/seller/useReturnAddress";
import { useBuyerReview } from "@/features/orders/useBuyerReview";
import type { ScreenParams } from "@/routes/screenParams";
import { noSale, sellInfoVar } from "@/state/selling/sellInfo";

export function useScreenSellInfo(params: ScreenParams["ScreenSellInfo"]) {
  const { purchaseId, remainingAt } = params;
  const [visit] = useState<SaleVisit>(() => ({ purchaseId }));
  const [saleLoading, setSaleLoading] = useState(true);

  const load = useCallback(() => {
    setSaleLoading(true);
    void openSale(visit).then(() => setSaleLoading(false));
  }, [visit]);

  useFocusEffect(
    useCallback(() => {
      if (!holdsForm(visit)) load();
    }, [visit, load]),
  );
  useEffect(() => () => closeSale(visit), [visit]);

  // A notice or a link that leads back to this page has news of the sale. The form stays as it was filled in.
  const [firstParams] = useState(params);
  useEffect(() => {
    if (params !== firstParams) void reloadSale(params.purchaseId);
  }, [params, firstParams]);

  const shown = useReactiveVar(sellInfoVar);
  const sellInfo = holdsForm(visit) ? shown : (visit.form?.sellInfo ?? noSale);
  const purchase = sellInfo.purchase?.id === purchaseId ? sellInfo.purchase : undefined;
  const { data: banks } = useNetworkAwareQuery(BANK_ACCOUNT_LIST);

  return {
    purchase,
    hasFailed: !purchase && !saleLoading && holdsForm(visit),
    load,
    sellInfo,
    settlementLoading: usePayoutAccount(),
    selectedAddress: useReturnAddress(),
    bankList: banks?.userListBankAccountTypesForSettlement ?? [],
    buyerReview: useBuyerReview(purchase?.item.id),
    /** Until when the buyer may withdraw. */
    finalAt: useMemo(() => (remainingAt ? Date.now() + remainingAt : undefined), [remainingAt]),
  };
}
