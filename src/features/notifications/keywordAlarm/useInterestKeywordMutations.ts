import { useMutation } from "@tanstack/react-query";
import { callGateway } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { createOnce, sendOrFind } from "@/api/outcome";
import type { KeywordNotificationDto } from "@/api/protocol/records/notification";
import { onGetInterestKeywords } from "@/features/notifications/useInterestKeywordsQuery";
import { handleKeywordListVar, keywordListVar } from "@/state/messages/notifications";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

async function findKeyword(id: string) {
  const { keywordNotifications } = await onGetInterestKeywords();
  return keywordNotifications.find((entry) => entry.id === id);
}

/** Changes the user's keywords. Reloads all visible lists of keywords afterwards, even after a failure. */
function useKeywordMutation<Request, Answer>(change: (request: Request) => Promise<Answer>, errorMessage: string) {
  return useMutation({
    mutationFn: change,
    onSettled: () => void queryClient.invalidateQueries({ queryKey: queryKeys.keywords.interestKeywords() }),
    onError(error) {
      showFailureToast(error);
      trackErrorBase({ error, message: errorMessage });
    },
  });
}

export function useRegisterInterestKeywordMutation() {
  return useKeywordMutation(
    ({ keyword }: { keyword: string }) => callGateway("notificationRegisterKeywordNotification", { keyword }),
    "interest keyword register error",
  );
}

/** Shows a toast, and adds the keyword to the local list until the server's list has loaded. */
export function handleKeywordRegistered(keyword: string) {
  handleOpenToastMessage("관심 키워드로 등록되었습니다.");
  handleKeywordListVar([...new Set([keyword, ...keywordListVar()])]);
}

/** Switches a keyword's alarm on or off. Uses `createOnce`, because a repeated request would switch it back. */
function toggleAlert({ id, isAlertEnabled: wasOn }: Pick<KeywordNotificationDto, "id" | "isAlertEnabled">) {
  return createOnce<object>(
    JSON.stringify(["keyword alert", id, !wasOn]),
    () => callGateway("notificationToggleKeywordNotificationAlertEnable", { id }),
    async () => {
      const found = await findKeyword(id);
      return found?.isAlertEnabled === !wasOn ? found : undefined;
    },
  );
}

export function useToggleInterestKeywordMutation() {
  return useKeywordMutation(toggleAlert, "interest keyword toggle error");
}

/**
 * Removes a keyword. Checks the list after a refusal, because the client repeats a request whose response was lost, and
 * the server refuses the second one.
 */
function unregister({ id }: { id: string }) {
  return sendOrFind<object>(
    () => callGateway("notificationUnregisterKeywordNotification", { id }),
    async () => ((await findKeyword(id)) ? undefined : {}),
  );
}

export function useUnregisterInterestKeywordMutation() {
  return useKeywordMutation(unregister, "interest keywrod unregister error");
}

export function useClearInterestKeywordsMutation() {
  return useKeywordMutation(
    () => callGateway("notificationClearAllKeywordNotification", {}),
    "interest keyword clear error",
  );
}
