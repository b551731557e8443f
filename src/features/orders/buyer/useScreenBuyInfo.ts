import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { EnumScreenNames } from "@/config/screenNames";
import type { BoughtPurchase } from "@/features/orders/order";
import { useBuyerReview } from "@/features/orders/useBuyerReview";
import { useFollowOrder } from "@/features/orders/useFollowOrder";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { goToHome } from "@/routes/linkNavigator";
import type { ScreenParams } from "@/routes/screenParams";
import { useOpenerName } from "@/routes/useOpenerName";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useGoBack } from "@/ui/header/useGoBack";

export function useScreenBuyInfo(params: ScreenParams["ScreenBuyInfo"]) {
  const [purchase, setPurchase] = useState<BoughtPurchase>();
  const { review, isKnown } = useBuyerReview(purchase?.item.id);
  const [isFeedbackOpen, setFeedbackOpen] = useState(false);
  const [isRepurchaseOffered, setRepurchaseOffered] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const requestCount = useRef(0);
  const shownRequest = useRef(0);
  /** Ignores the answer to a request that is older than what the page shows. */
  const showPurchase = useCallback((next: BoughtPurchase, request = ++requestCount.current) => {
    if (request < shownRequest.current) return;
    shownRequest.current = request;
    setPurchase(next);
  }, []);

  // Depends on `params`, because a notification that opens this page again sets new ones, and the order has changed
  // then.
  const reload = useCallback(() => {
    const { purchaseId } = params;
    const request = ++requestCount.current;
    setHasFailed(false);
    graphqlClient
      .query({
        query: BUYER_GET_PURCHASE,
        variables: { purchaseId },
        fetchPolicy: "network-only",
        // An earlier request may have read the order before it changed.
        context: { queryDeduplication: false },
      })
      .then(({ data }) => (data?.buyerGetPurchase ? showPurchase(data.buyerGetPurchase, request) : setHasFailed(true)))
      .catch((error) => {
        setHasFailed(true);
        sendError(EnumResolverName.buyerGetPurchase, error);
      });
  }, [params, showPurchase]);
  useFocusEffect(reload);
  useFollowOrder(params.purchaseId, reload);

  return {
    // The bottom button depends on the review, so the page waits for both. Otherwise, the button would change.
    purchase: isKnown ? purchase : undefined,
    setPurchase: showPurchase,
    hasFailed,
    reload,
    review,
    isFeedbackOpen,
    setFeedbackOpen,
    isRepurchaseOffered,
    closeRepurchase: () => setRepurchaseOffered(false),
    onCancleCallback(isInFront: boolean) {
      setRepurchaseOffered(isInFront);
      reload();
    },
    goBack: useGoBackOrHome(),
  };
}

/** After a payment, going back leads to Home, not to the payment screens. */
function useGoBackOrHome() {
  const isAfterPayment = useOpenerName() === EnumScreenNames.ScreenPurchaseComplete;
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const goBack = useGoBack();

  useEffect(() => navigation.setOptions({ gestureEnabled: !isAfterPayment }), [navigation, isAfterPayment]);
  useAndroidBackHandler(
    useCallback(() => {
      if (isAfterPayment) goToHome({ navigate });
      return isAfterPayment;
    }, [isAfterPayment, navigate]),
  );

  return () => (isAfterPayment ? goToHome({ navigate }) : goBack());
}
