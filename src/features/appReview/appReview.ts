import { makeVar } from "@apollo/client/cache";
import { Platform } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPDATE_APP_REVIEW } from "@/api/graphql/documents/appReview";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const MONTHS_UNTIL_NEXT_REQUEST = 4;

/** The id of the server's current request for a review; 0 if there is none. */
const appReviewVar = makeVar<{ payload: string | 0 }>({ payload: 0 });

export function handleAppReviewVar(id?: string | null) {
  if (id) appReviewVar({ payload: id });
}

/** True for some months after an answer, during which the user is not asked again. */
export function hasAnsweredRecently(): boolean {
  return Date.now() < (VeskStorage.getNumber(VeskStorageIds.AppReviewState) ?? 0);
}

/** Sends the user's answer. Returns what the server has saved, or undefined if the request failed. */
export async function sendAppReview(responseType: "GOOD" | "UNKNOWN" | "BAD", responseContent: string | null = null) {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: SELLER_UPDATE_APP_REVIEW,
      variables: {
        updateAppReviewRequest: {
          appReviewRequestId: String(appReviewVar().payload),
          clientOsType: Platform.OS === "ios" ? "IOS_APPSTORE" : "AOS_GOOGLE_PLAY",
          responseType,
          responseContent,
        },
      },
    });
    const nextRequestAt = new Date();
    nextRequestAt.setMonth(nextRequestAt.getMonth() + MONTHS_UNTIL_NEXT_REQUEST);
    VeskStorage.set(VeskStorageIds.AppReviewState, nextRequestAt.getTime());
    return data?.userUpdateAppReviewRequest;
  } catch (error) {
    sendError(EnumResolverName.userUpdateAppReviewRequest, error);
    return undefined;
  }
}
