import { useMutation } from "@tanstack/react-query";
import { askGateway } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { handleKeywordListVar, keywordListVar } from "@/state/messages/notifications";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** A change of the person's keywords: afterwards every list of them that is shown asks the server again. */
function useKeywordChange<Request, Answer>(change: (request: Request) => Promise<Answer>, report: string) {
  return useMutation({
    mutationFn: change,
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: queryKeys.keywords.interestKeywords() }),
    onError(error) {
      toastFailure(error);
      trackErrorBase({ error, message: report });
    },
  });
}

export function useRegisterInterestKeywordMutation() {
  return useKeywordChange(
    ({ keyword }: { keyword: string }) => askGateway("notificationRegisterKeywordNotification", { keyword }),
    "interest keyword register error",
  );
}

/** Says so, and lists the word until the server's own list has come. */
export function announceRegistered(keyword: string) {
  handleOpenToastMessage("관심 키워드로 등록되었습니다.");
  handleKeywordListVar([...new Set([keyword, ...keywordListVar()])]);
}

/** Switches a keyword's alarm on or off. */
export function useToggleInterestKeywordMutation() {
  return useKeywordChange(
    ({ id }: { id: string }) => askGateway("notificationToggleKeywordNotificationAlertEnable", { id }),
    "interest keyword toggle error",
  );
}

export function useUnregisterInterestKeywordMutation() {
  return useKeywordChange(
    ({ id }: { id: string }) => askGateway("notificationUnregisterKeywordNotification", { id }),
    "interest keywrod unregister error",
  );
}

export function useClearInterestKeywordsMutation() {
  return useKeywordChange(
    () => askGateway("notificationClearAllKeywordNotification", {}),
    "interest keyword clear error",
  );
}
