import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useConnection } from "@/platform/network";

const CONNECTION_DELAY_MS = 100;

/** Like `useQuery`, but sends the query only after the phone has been connected for `CONNECTION_DELAY_MS`. */
export function useNetworkAwareQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: { variables?: Variables; fetchPolicy?: WatchQueryFetchPolicy; context?: object; skip?: boolean },
) {
  const connection = useConnection();
  const [isWaiting, setIsWaiting] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(connection !== "connected"), CONNECTION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [connection]);

  return useQuery<Data, OperationVariables>(document, { ...options, skip: isWaiting || options?.skip });
}
