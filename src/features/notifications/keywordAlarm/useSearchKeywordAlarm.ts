import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import {
  handleKeywordRegistered,
  useRegisterInterestKeywordMutation,
  useToggleInterestKeywordMutation,
} from "@/features/notifications/keywordAlarm/useInterestKeywordMutations";
import { useOwnKeywords } from "@/features/notifications/keywordAlarm/useOwnKeywords";
import { askToSignIn } from "@/navigation/whenSignedIn";
import { hideKeyboard } from "@/platform/keyboard";
import { doNothing } from "@/state/doNothing";
import { userVar } from "@/state/user/session";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Registers an alarm for new items that match a search. */
export function useSearchKeywordAlarm() {
  const keywords = useOwnKeywords();
  const { mutateAsync: register } = useRegisterInterestKeywordMutation();
  const { mutateAsync: toggle } = useToggleInterestKeywordMutation();
  const logEvent = useLogEvent();

  const [registerKeyword] = useSendOnce(async (keyword: string) => {
    const existing = keywords.find((entry) => entry.keyword === keyword);
    if (existing?.isAlertEnabled) return;
    if (existing) await toggle(existing);

    const answer = await register({ keyword });
    logEvent({ event_id: EnumBrazeEventIds.TapAddToWishKeyword, keyword, screen: EnumAmplitudeReferral.SearchPage });
    if (answer.keyword) handleKeywordRegistered(answer.keyword);
  });

  function onHandleKeywordAlarm(keyword: string, onFailure = doNothing) {
    // The mutations have already reported the failure.
    const registerOrRecover = () => registerKeyword(keyword).catch(onFailure);
    if (userVar()) return registerOrRecover();
    hideKeyboard();
    return askToSignIn(registerOrRecover);
  }

  return { onHandleKeywordAlarm };
}
