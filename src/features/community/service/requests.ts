import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import graphqlClient from "@/api/graphql/client";

/** The answers are never cached, because the post lists are kept up to date through `momentUpdateItemInfoVar`. */
const uncached = { context: { serviceName: "pc" }, fetchPolicy: "no-cache" } as const;

export async function queryCommunity<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  // A query that follows a change must not share the answer of an earlier query that is still running.
  const context = { ...uncached.context, queryDeduplication: false };
  const { data } = await graphqlClient.query<Data>({ ...uncached, context, query, variables });
  return data;
}

export async function mutateCommunity<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  const { data } = await graphqlClient.mutate<Data>({ ...uncached, mutation, variables });
  return data;
}
