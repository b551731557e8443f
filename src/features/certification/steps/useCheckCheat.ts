import { CombinedGraphQLErrors, ServerError, ServerParseError } from "@apollo/client";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_CHEATER } from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { setCheck } from "@/state/person/certification";
import { explainFailure } from "@/ui/popup/explainFailure";
import { sayOffline } from "@/ui/popup/sayOffline";

/** Each system has words of its own for a request that got nowhere, so it is known by the missing answer. */
const wasAnswered = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || ServerError.is(error) || ServerParseError.is(error);

export function markCheatCheckUnreached() {
  setCheck("isCheaterChecked", { done: false, error: false, networkError: true });
}

/** Gives the function that has the server look the person up in the records of fraud. */
export function useCheckCheat(onChecked: () => Promise<void>) {
  return async () => {
    try {
      const { data } = await graphqlClient.mutate({ mutation: USER_CHECK_CHEATER, fetchPolicy: "no-cache" });
      for (const event_id of [EnumBrazeEventIds.AuthenticationComplete1, EnumBrazeEventIds.AuthenticationComplete2]) {
        void logEvent({ event_id, authentication_complete_date: new Date() });
      }
      const isCheater = data?.userCheckCheater.cheaterCheck?.isCheater ?? false;
      setCheck("isCheaterChecked", { done: true, error: isCheater, networkError: false });
    } catch (error) {
      if (wasAnswered(error)) {
        explainFailure(error, "사기 이력을 조회하지 못했습니다.");
        return sendError("userCheckCheater", error);
      }
      markCheatCheckUnreached();
      return sayOffline();
    }
    await onChecked();
  };
}
