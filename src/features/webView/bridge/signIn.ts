import graphqlClient from "@/api/graphql/client";
import { USER_GET_USER_DEEPLINK } from "@/navigation/links/documents";
import { userVar } from "@/state/person/session";

/** Whether the server knows the person. Fails when it cannot tell; its refusal of a visitor is an answer. */
export async function isSignedIn(): Promise<boolean> {
  try {
    const { data } = await graphqlClient.query({ query: USER_GET_USER_DEEPLINK });
    return Boolean(data?.userGetUser);
  } catch (error) {
    if (userVar()) throw error;
    return false;
  }
}
