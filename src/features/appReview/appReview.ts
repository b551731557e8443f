import { makeVar } from "@apollo/client/cache";
import { Platform } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPDATE_APP_REVIEW } from "@/api/graphql/documents/appReview";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const MONTHS_OF_PEACE = 4;

/** The id of the server's request for an opinion on the app, which is being answered. */
const appReviewVar = makeVar<{ payload: string | 0 }>({ payload: 0 });

export function handleAppReviewVar(id?: string | null) {
  if (id) appReviewVar({ payload: id });
}

/** Whoever has answered is not asked again for a while. */
export function hasAnsweredLately(): boolean {
  return Date.now() < (VeskStorage.getNumber(VeskStorageIds.AppReviewState) ?? 0);
}

/** Gives what the server has noted, or nothing when the answer did not reach it. */
export async function answerAppReview(responseType: "GOOD" | "UNKNOWN" | "BAD", responseContent: string | null = null) {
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
    const nextAsk = new Date();
    nextAsk.setMonth(nextAsk.getMonth() + MONTHS_OF_PEACE);
    VeskStorage.set(VeskStorageIds.AppReviewState, nextAsk.getTime());
    return data?.userUpdateAppReviewRequest;
  } catch (error) {
    sendError(EnumResolverName.userUpdateAppReviewRequest, error);
    return undefined;
  }
}
