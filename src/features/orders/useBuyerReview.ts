import { useFocusEffect } from "@react-navigation/native";
import type { ResultOf } from "gql.tada";
import { useCallback, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_BUYER_REVIEW_POST } from "@/api/graphql/documents/buyerReview";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { loadUntilDone } from "@/api/recovery";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

export type BuyerReview = NonNullable<ResultOf<typeof GET_BUYER_REVIEW_POST>["getBuyerReviewPost"]>;

/** Loads the buyer's review of the item when the screen gets the focus. `reload` throws after a failure. */
export function useBuyerReview(itemId: string | undefined) {
  const [answer, setAnswer] = useState<{ review?: BuyerReview }>();

  const reload = useCallback(async () => {
    if (!itemId) return undefined;
    try {
      const { data } = await graphqlClient.query({
        query: GET_BUYER_REVIEW_POST,
        variables: { userListPostArgs: { itemId } },
        fetchPolicy: "network-only",
        context: { serviceName: "pc" },
      });
      const review = data?.getBuyerReviewPost ?? undefined;
      setAnswer({ review });
      return review;
    } catch (error) {
      sendError(EnumResolverName.getBuyerReviewPost, error);
      setAnswer((previous) => previous ?? {});
      throw error;
    }
  }, [itemId]);

  useFocusEffect(useCallback(() => loadUntilDone(reload), [reload]));

  return { review: answer?.review, isKnown: answer !== undefined, reload };
}

export function openReview({ id }: BuyerReview, navigate: TypeCastedNavigate) {
  navigate("ScreenMomentDetail", { postId: id, goToComment: false, postType: "purchaseReview" });
}
