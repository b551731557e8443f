import { ApolloProvider } from "@apollo/client/react";
import { QueryClientProvider } from "@tanstack/react-query";
import type { PropsWithChildren } from "react";
import { Provider as StoreProvider } from "react-redux";
import graphqlClient from "@/api/graphql/client";
import { queryClient } from "@/state/serverLists/queryClient";
import { store } from "@/state/store";

/** Provides the app's store and caches to a test. */
export function StateProviders({ children }: PropsWithChildren) {
  return (
    <StoreProvider store={store}>
      <ApolloProvider client={graphqlClient}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </ApolloProvider>
    </StoreProvider>
  );
}
