import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import {
  announceRegistered,
  useRegisterInterestKeywordMutation,
  useToggleInterestKeywordMutation,
} from "@/features/notifications/keywordAlarm/useInterestKeywordMutations";
import { useOwnKeywords } from "@/features/notifications/keywordAlarm/useOwnKeywords";
import { askToSignIn } from "@/navigation/links/signInGate";
import { hideKeyboard } from "@/platform/keyboard";
import { userVar } from "@/state/person/session";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Has the person told of new items that a search would find. */
export function useSearchKeywordAlarm() {
  const keywords = useOwnKeywords();
  const { mutateAsync: register } = useRegisterInterestKeywordMutation();
  const { mutateAsync: toggle } = useToggleInterestKeywordMutation();
  const logEvent = useLogEvent();

  const [registerKeyword] = useSendOnce(async (keyword: string) => {
    const known = keywords.find((entry) => entry.keyword === keyword);
    if (known?.isAlertEnabled) return;
    if (known) await toggle(known);

    const answer = await register({ keyword });
    logEvent({ event_id: EnumBrazeEventIds.TapAddToWishKeyword, keyword, screen: EnumAmplitudeReferral.SearchPage });
    if (answer.keyword) announceRegistered(answer.keyword);
  });

  // A failure has been reported where it happened.
  const start = (keyword: string) => registerKeyword(keyword).catch(() => undefined);

  function onHandleKeywordAlarm(keyword: string) {
    if (userVar()) return start(keyword);
    hideKeyboard();
    return askToSignIn(() => start(keyword));
  }

  return { onHandleKeywordAlarm };
}
