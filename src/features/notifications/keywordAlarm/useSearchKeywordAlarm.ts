import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import {
  useRegisterInterestKeywordMutation,
  useToggleInterestKeywordMutation,
} from "@/features/notifications/keywordAlarm/useInterestKeywordMutations";
import { useOwnKeywords } from "@/features/notifications/keywordAlarm/useOwnKeywords";
import { askToSignIn } from "@/navigation/links/signInGate";
import { hideKeyboard } from "@/platform/keyboard";
import { handleKeywordListVar, keywordListVar } from "@/state/messages/notifications";
import { userVar } from "@/state/person/session";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const REGISTERED = "관심 키워드로 등록되었습니다.";

/** Has the person told of new items that a search would find. */
export function useSearchKeywordAlarm() {
  const keywords = useOwnKeywords();
  const { mutateAsync: register } = useRegisterInterestKeywordMutation();
  const { mutateAsync: toggle } = useToggleInterestKeywordMutation();
  const logEvent = useLogEvent();

  async function registerKeyword(keyword: string) {
    const known = keywords.find((entry) => entry.keyword === keyword);
    if (known?.isAlertEnabled) return;
    if (known) {
      await toggle({ id: known.id });
      handleOpenToastMessage(REGISTERED);
    }

    const answer = await register({ keyword });
    logEvent({ event_id: EnumBrazeEventIds.TapAddToWishKeyword, keyword, screen: EnumAmplitudeReferral.SearchPage });
    if (!answer.keyword) return;
    handleOpenToastMessage(REGISTERED);
    handleKeywordListVar([...new Set([answer.keyword, ...keywordListVar()])]);
  }

  // A failure has been reported where it happened.
  const start = (keyword: string) => registerKeyword(keyword).catch(() => undefined);

  function onHandleKeywordAlarm(keyword: string) {
    if (userVar()) {
      void start(keyword);
      return;
    }
    hideKeyboard();
    askToSignIn(() => start(keyword));
  }

  return { onHandleKeywordAlarm };
}
