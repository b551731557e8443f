import graphqlClient from "@/api/graphql/client";
import { USER_GET_USER_DEEPLINK } from "@/navigation/links/documents";
import { handleloginPathSet } from "@/state/person/session";
import { openLoginSheet } from "@/ui/popup/modalStack";

type Action = () => unknown;

/** Asks the server who is signed in. Whatever keeps it from telling counts as nobody. */
export async function getSignedInUser() {
  try {
    const { data } = await graphqlClient.query({ query: USER_GET_USER_DEEPLINK, fetchPolicy: "network-only" });
    return data?.userGetUser ?? undefined;
  } catch {
    return undefined;
  }
}

/** Opens the sign-in sheet. The action waits for the next sign-in, even one that starts from elsewhere. */
export function askToSignIn(action: Action) {
  handleloginPathSet(async () => {
    await action();
  });
  openLoginSheet();
}

/** Acts at once for whoever is signed in, and for a visitor after signing in. */
export async function signedIn(action: Action, afterSignIn = action) {
  if (await getSignedInUser()) await action();
  else askToSignIn(afterSignIn);
}

const checkAuth = ({ callback }: { callback?: Action }) => signedIn(() => callback?.());

export function useCheckAuthWithDeepLink() {
  return checkAuth;
}
