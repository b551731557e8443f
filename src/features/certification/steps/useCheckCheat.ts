import { CombinedGraphQLErrors, ServerError, ServerParseError } from "@apollo/client";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_CHEATER } from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { setCheck } from "@/state/user/certification";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { showOfflinePopup } from "@/ui/overlay/popup/showOfflinePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const FAILED = "사기 이력을 조회하지 못했습니다.";

/** True if the server has responded. Checks the error's type, because the messages of network errors differ by platform. */
const hasResponse = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || ServerError.is(error) || ServerParseError.is(error);

export function markCheatCheckUnreached() {
  setCheck("isCheaterChecked", { done: false, error: false, networkError: true });
}

/** Returns a function that lets the server check the user for known fraud. */
export function useCheckCheat(onChecked: () => Promise<void>) {
  const watchScreen = useWatchScreen();
  return async () => {
    const isStillInFront = watchScreen();
    try {
      const { data } = await graphqlClient.mutate({ mutation: USER_CHECK_CHEATER, fetchPolicy: "no-cache" });
      for (const event_id of [EnumBrazeEventIds.AuthenticationComplete1, EnumBrazeEventIds.AuthenticationComplete2]) {
        void logEvent({ event_id, authentication_complete_date: new Date() });
      }
      const isCheater = data?.userCheckCheater.cheaterCheck?.isCheater ?? false;
      setCheck("isCheaterChecked", { done: true, error: isCheater, networkError: false });
    } catch (error) {
      if (hasResponse(error)) {
        if (isStillInFront()) showFailurePopup(error, FAILED);
        else handleOpenToastMessage(FAILED);
        return sendError("userCheckCheater", error);
      }
      markCheatCheckUnreached();
      return isStillInFront() ? showOfflinePopup() : undefined;
    }
    await onChecked();
  };
}
