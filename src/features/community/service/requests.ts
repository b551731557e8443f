import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import graphqlClient from "@/api/graphql/client";

/** The community's answers are never cached: lists keep in step by what is announced to them. */
const uncached = { context: { serviceName: "pc" }, fetchPolicy: "no-cache" } as const;

export async function queryCommunity<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  // A question that is asked again after a change must not be given the answer that was under way before it.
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
