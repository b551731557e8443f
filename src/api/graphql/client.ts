import { ApolloClient, ApolloLink, HttpLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { Observable, tap } from "rxjs";
import { appConfig } from "@/config/appConfig";
import { graphqlHeaders } from "@/platform/monitoring";
import { onSessionContinued, onSignOut } from "@/session/signOut";
import { cache } from "./cache";
import { lateReadLink } from "./lateReadLink";
import { spellOutOwnFragments } from "./ownFragments";
import { plainValuesLink } from "./plainValues";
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

let departures = 0;
onSignOut(() => {
  departures += 1;
  void cache.reset();
});

/** An answer to somebody who has left meanwhile is cached all the same. It goes again before the next person can read it. */
const departureLink = new ApolloLink((operation, forward) => {
  const departuresBefore = departures;
  return forward(operation).pipe(
    tap({
      complete() {
        if (departures > departuresBefore) void cache.reset();
      },
    }),
  );
});

const TIME_LIMIT_MS = 60_000;

/** Android would wait for ever, and with it a veil, a locked checkout and every request queued behind this one. */
const timeLimitLink = new ApolloLink(
  (operation, forward) =>
    new Observable((caller) => {
      const timer = setTimeout(() => caller.error(new Error("The server did not answer in time")), TIME_LIMIT_MS);
      caller.add(() => clearTimeout(timer));
      return forward(operation).subscribe(caller);
    }),
);

const monitoringLink = new SetContextLink(({ headers }, { operationType, operationName, variables }) => ({
  headers: {
    ...headers,
    ...graphqlHeaders({ type: operationType, name: operationName, variables }),
  },
}));

const endpointLink = new HttpLink({
  uri: (operation) => ENDPOINTS[operation.getContext().serviceName ?? "pd"] ?? ENDPOINTS.pd,
  enhancedClientAwareness: { transport: false },
});

const graphqlClient = new ApolloClient({
  cache,
  documentTransform: spellOutOwnFragments,
  link: ApolloLink.from([
    departureLink,
    lateReadLink,
    monitoringLink,
    authorisationLink,
    responseLink,
    plainValuesLink,
    timeLimitLink,
    endpointLink,
  ]),
});

onSessionContinued(() => {
  for (const query of graphqlClient.getObservableQueries()) {
    if (query.getCurrentResult().error) query.refetch().catch(() => undefined);
  }
});

export default graphqlClient;
export { cache };
