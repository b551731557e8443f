import { useMutation } from "@tanstack/react-query";
import { askGateway } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { createOnce, sendOrFind } from "@/api/outcome";
import type { KeywordNotificationDto } from "@/api/protocol/records/notification";
import { onGetInterestKeywords } from "@/features/notifications/useInterestKeywordsQuery";
import { handleKeywordListVar, keywordListVar } from "@/state/messages/notifications";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

async function findKeyword(id: string) {
  const { keywordNotifications } = await onGetInterestKeywords();
  return keywordNotifications.find((entry) => entry.id === id);
}

/** A change of the person's keywords: afterwards, even if it failed, every list that is shown asks the server again. */
function useKeywordChange<Request, Answer>(change: (request: Request) => Promise<Answer>, report: string) {
  return useMutation({
    mutationFn: change,
    onSettled: () => void queryClient.invalidateQueries({ queryKey: queryKeys.keywords.interestKeywords() }),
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

/** Switches a keyword's alarm on or off. A second request would switch it back. */
function toggleAlert({ id, isAlertEnabled: wasOn }: Pick<KeywordNotificationDto, "id" | "isAlertEnabled">) {
  return createOnce<object>(
    JSON.stringify(["keyword alert", id, !wasOn]),
    () => askGateway("notificationToggleKeywordNotificationAlertEnable", { id }),
    async () => {
      const found = await findKeyword(id);
      return found?.isAlertEnabled === !wasOn ? found : undefined;
    },
  );
}

export function useToggleInterestKeywordMutation() {
  return useKeywordChange(toggleAlert, "interest keyword toggle error");
}

/** The gateway repeats a removal whose answer was lost, and the server refuses the second one. */
function unregister({ id }: { id: string }) {
  return sendOrFind<object>(
    () => askGateway("notificationUnregisterKeywordNotification", { id }),
    async () => ((await findKeyword(id)) ? undefined : {}),
  );
}

export function useUnregisterInterestKeywordMutation() {
  return useKeywordChange(unregister, "interest keywrod unregister error");
}

export function useClearInterestKeywordsMutation() {
  return useKeywordChange(
    () => askGateway("notificationClearAllKeywordNotification", {}),
    "interest keyword clear error",
  );
}
