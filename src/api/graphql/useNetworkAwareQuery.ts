import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useConnection } from "@/platform/network";

const SETTLED_MS = 100;

/** A query that waits for the network: it is sent once the phone has been connected for a moment. */
export function useNetworkAwareQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: { variables?: Variables; fetchPolicy?: WatchQueryFetchPolicy; context?: object; skip?: boolean },
) {
  const connection = useConnection();
  const [isHeldBack, setHeldBack] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setHeldBack(connection !== "connected"), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [connection]);

  return useQuery<Data, OperationVariables>(document, { ...options, skip: isHeldBack || options?.skip });
}
