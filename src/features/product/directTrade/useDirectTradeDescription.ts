import { useFocusEffect } from "@react-navigation/native";
import type { ResultOf } from "gql.tada";
import { useCallback, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_DIRECT_TRANSACTION_DESCRIPTION } from "@/api/graphql/documents/item";
import { loadUntilDone } from "@/api/recovery";

type Item = NonNullable<ResultOf<typeof USER_GET_DIRECT_TRANSACTION_DESCRIPTION>["userGetItem"]>;

/** The server's notice about a direct trade of the item. It is fetched each time the page is focused. */
export function useDirectTradeDescription(itemId: string) {
  const [description, setDescription] = useState<Item["directTransactionDescription"]>();

  useFocusEffect(
    useCallback(() => {
      let isActive = true;
      const stopLoading = loadUntilDone(async () => {
        const { data } = await graphqlClient.query({
          query: USER_GET_DIRECT_TRANSACTION_DESCRIPTION,
          variables: { itemId },
          fetchPolicy: "network-only",
        });
        if (isActive) setDescription(data?.userGetItem?.directTransactionDescription);
      });
      return () => {
        isActive = false;
        stopLoading();
      };
    }, [itemId]),
  );

  return description;
}
