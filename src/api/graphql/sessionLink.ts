import { ApolloLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { tap } from "rxjs";
import { handleSessionRefusal } from "@/api/sessionRefusal";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

declare module "@apollo/client" {
  interface DefaultContext {
    /** The token with which the operation was sent. */
    sessionToken?: string;
  }
}

function readRenewedToken(operation: ApolloLink.Operation): string | undefined {
  if (operation.operationName !== "UserGetUser") return undefined;
  const header: string | null | undefined = operation.getContext().response?.headers.get("authorization");
  return header?.includes("Bearer") ? header : undefined;
}

export const authorisationLink = new SetContextLink(({ headers }) => {
  const sessionToken = VeskStorage.getString(VeskStorageIds.AccessToken);
  return { sessionToken, headers: sessionToken ? { ...headers, authorization: sessionToken } : headers };
});

export const responseLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap((result) => {
      const { sessionToken } = operation.getContext();
      // False for a late response to a request that was sent with an older token.
      const isCurrent = VeskStorage.getString(VeskStorageIds.AccessToken) === sessionToken;
      if ("errors" in result) handleSessionRefusal(result, sessionToken);
      if (!isCurrent) return;

      const token = readRenewedToken(operation);
      if (token) VeskStorage.set(VeskStorageIds.AccessToken, token);
    }),
  ),
);
