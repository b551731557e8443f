import { ApolloLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { tap } from "rxjs";
import { noticeSessionRefusal } from "@/api/sessionRefusal";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

declare module "@apollo/client" {
  interface DefaultContext {
    /** The token with which the operation was sent. */
    sessionToken?: string;
  }
}

function renewedToken(operation: ApolloLink.Operation): string | undefined {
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
      // A late answer says nothing about a session that began, or was renewed, after its request.
      const isCurrent = VeskStorage.getString(VeskStorageIds.AccessToken) === sessionToken;
      if ("errors" in result) noticeSessionRefusal(result, sessionToken);
      if (!isCurrent) return;

      const token = renewedToken(operation);
      if (token) VeskStorage.set(VeskStorageIds.AccessToken, token);
    }),
  ),
);
