/*
 * Builds the Apollo client that sends each operation to the service named in its context, or to
 * "pd". An operation passes down the chain of links and its response comes back up, so their order
 * matters: recoveryLink sits above timeoutLink and sees its error as a failure of the service. A
 * failure starts a wait in which ping tests the service, and after the recovery the active queries
 * that failed are fetched again. A sign-out resets the cache, at once and again when an older
 * response completes.
 */
import { ApolloClient, ApolloLink, CombinedGraphQLErrors, gql, HttpLink, ServerError } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { Observable, tap } from "rxjs";
import { isOutcomeUnknown } from "@/api/outcome";
import { onRecovery, watchServer } from "@/api/recovery";
import { appConfig } from "@/config/appConfig";
import { graphqlHeaders } from "@/platform/monitoring";
import { onSignOut } from "@/session/signOut";
import { cache } from "./cache";
import { inlineOwnFragments } from "./ownFragments";
import { normalizeAnswerLink } from "./plainValues";
import { refetchLateReadsLink } from "./refetchLateReadsLink";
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
    /** The service that receives the operation. The default is "pd". */
    serviceName?: ServiceName;
  }
}

let signOutCount = 0;
onSignOut(() => {
  signOutCount += 1;
  void cache.reset();
});

/** Clears the cache after a response that arrives after sign-out, so that the next user cannot read it. */
const evictAfterSignOutLink = new ApolloLink((operation, forward) => {
  // Compared again on completion: if the count was 2 at the start and is 3 at the end, a sign-out
  // came in between.
  const countBefore = signOutCount;
  return forward(operation).pipe(
    tap({
      complete() {
        if (signOutCount > countBefore) void cache.reset();
      },
    }),
  );
});

async function ping(serviceName: ServiceName): Promise<void> {
  try {
    await graphqlClient.query({
      query: gql`query Ping { __typename }`,
      fetchPolicy: "no-cache",
      context: { serviceName },
    });
  } catch (error) {
    // Any other error counts as an answer from the service, so the ping succeeds.
    if (isOutcomeUnknown(error)) throw error;
  }
}

const servers: Partial<Record<ServiceName, ReturnType<typeof watchServer>>> = {};

/** When a service fails, waits until it is back. */
const recoveryLink = new ApolloLink((operation, forward) => {
  const { serviceName = "pd" } = operation.getContext();
  // One watcher for each service, created on its first operation and shared by the later ones. The
  // ping passes through this link too and finds the same watcher.
  servers[serviceName] ??= watchServer(() => ping(serviceName));
  const { waitForRecovery } = servers[serviceName];
  return forward(operation).pipe(
    tap({
      error: (error) => void waitForRecovery(ServerError.is(error) ? "error" : "no answer"),
      next: (result) => {
        // GraphQL errors arrive as a normal result, not through the error callback.
        if ("errors" in result && isOutcomeUnknown(new CombinedGraphQLErrors(result))) void waitForRecovery("error");
      },
    }),
  );
});

const REQUEST_TIMEOUT_MS = 60_000;

/** Needed because requests on Android have no timeout, and would block the screen and all queued requests. */
const timeoutLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      const timer = setTimeout(
        () => observer.error(new Error("The server did not answer in time")),
        REQUEST_TIMEOUT_MS,
      );
      // Runs on completion, failure and unsubscribe, so no timer outlives its request.
      observer.add(() => clearTimeout(timer));
      return forward(operation).subscribe(observer);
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
  documentTransform: inlineOwnFragments,
  link: ApolloLink.from([
    evictAfterSignOutLink,
    recoveryLink,
    refetchLateReadsLink,
    monitoringLink,
    authorisationLink,
    responseLink,
    normalizeAnswerLink,
    timeoutLink,
    endpointLink,
  ]),
});

onRecovery(() => {
  for (const query of graphqlClient.getObservableQueries()) {
    // The catch prevents an unhandled rejection if the query fails again.
    if (query.getCurrentResult().error) query.refetch().catch(() => undefined);
  }
});

export default graphqlClient;
export { cache };
