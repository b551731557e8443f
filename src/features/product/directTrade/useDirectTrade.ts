import { useFocusEffect } from "@react-navigation/native";
import type { ResultOf } from "gql.tada";
import { useCallback, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_DIRECT_TRANSACTION_DESCRIPTION } from "@/api/graphql/documents/item";

type Item = NonNullable<ResultOf<typeof USER_GET_DIRECT_TRANSACTION_DESCRIPTION>["userGetItem"]>;

/** What the server says of a trade of the item from hand to hand, asked anew with every return to the page. */
export function useDirectTrade(itemId: string) {
  const [description, setDescription] = useState<Item["directTransactionDescription"]>();

  useFocusEffect(
    useCallback(() => {
      let isAwaited = true;
      graphqlClient
        .query({
          query: USER_GET_DIRECT_TRANSACTION_DESCRIPTION,
          variables: { itemId },
          fetchPolicy: "network-only",
        })
        .then(({ data }) => {
          if (isAwaited) setDescription(data?.userGetItem?.directTransactionDescription);
        })
        .catch(() => undefined);
      return () => {
        isAwaited = false;
      };
    }, [itemId]),
  );

  return description;
}
