import { ApolloClient, ApolloLink, HttpLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { appConfig } from "@/app/config";
import { graphqlHeaders } from "@/platform/monitoring";
import { onSignOut } from "@/state/signOut";
import { cache } from "./cache";
import { authorisationLink, responseLink } from "./sessionLink";

const ENDPOINTS = {
  pd: appConfig.GRAPHQL_URL,
  ps: appConfig.GRAPHQL_URL2,
  pb: appConfig.GRAPHQL_URL3,
  pl: appConfig.GRAPHQL_URL4,
  pm: appConfig.GRAPHQL_URL5,
  pc: appConfig.GRAPHQL_URL6,
};
export type ServiceName = keyof typeof ENDPOINTS;

declare module "@apollo/client" {
  interface DefaultContext {
    /** Which service answers the operation; "pd" unless named. */
    serviceName?: ServiceName;
  }
}

const monitoringLink = new SetContextLink(({ headers }, { operationType, operationName, variables }) => ({
  headers: {
    ...headers,
    ...graphqlHeaders({ type: operationType, name: operationName, variables: variables }),
  },
}));

const endpointLink = new HttpLink({
  uri: (operation) => ENDPOINTS[operation.getContext().serviceName ?? "pd"] ?? ENDPOINTS.pd,
  enhancedClientAwareness: { transport: false },
});

const graphqlClient = new ApolloClient({
  cache,
  link: ApolloLink.from([monitoringLink, authorisationLink, responseLink, endpointLink]),
});

onSignOut(() => {
  void cache.reset();
});

export default graphqlClient;
export { cache };
