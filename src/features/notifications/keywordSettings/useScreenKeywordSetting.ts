import { useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { KeywordNotificationDto } from "@/api/protocol/records/notification";
import {
  handleKeywordRegistered,
  useClearInterestKeywordsMutation,
  useRegisterInterestKeywordMutation,
  useToggleInterestKeywordMutation,
  useUnregisterInterestKeywordMutation,
} from "@/features/notifications/keywordAlarm/useInterestKeywordMutations";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { playHaptic } from "@/platform/haptics";
import { hideKeyboard } from "@/platform/keyboard";
import { useIsInFront } from "@/routes/useIsInFront";
import { handleKeywordListVar, keywordListVar } from "@/state/messages/notifications";
import { ask } from "@/ui/overlay/popup/ask";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { createWishes } from "@/ui/timing/createWishes";
import { createSendLock } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const screen = EnumAmplitudeReferral.WishKeywordSettings;

/** Shows each change only after the server has confirmed it. */
export function useScreenKeywordSetting() {
  const { data, isError, refetch } = useInterestKeywordsQuery();
  const keywords = data?.keywordNotifications;
  const [text, setText] = useState("");
  const isInFront = useIsInFront();
  /** False if the user is already typing the next keyword. */
  const isStillTyped = useStableCallback((keyword: string) => keyword === text);
  const [registerOnce] = useState(createSendLock);
  const [alertWishes] = useState(createWishes);
  const register = useRegisterInterestKeywordMutation();
  const toggle = useToggleInterestKeywordMutation();
  const unregister = useUnregisterInterestKeywordMutation();
  const clear = useClearInterestKeywordsMutation();
  const logEvent = useLogEvent();

  useEffect(() => logEvent({ event_id: EnumBrazeEventIds.ViewMyWishSettings, screen }), [logEvent]);

  async function add() {
    if (text.trim() === "") return;
    if (keywordListVar().includes(text)) {
      setText("");
      handleOpenToastMessage("이미 추가된 키워드입니다.");
      return;
    }
    if (!(await registerOnce(text, () => isSuccessful(register.mutateAsync({ keyword: text }))))) return;
    logEvent({ event_id: EnumBrazeEventIds.TapAddToWishKeyword, screen, keyword: text });
    handleKeywordRegistered(text);
    if (!isStillTyped(text)) return;
    if (isInFront()) hideKeyboard();
    setText("");
  }

  async function switchAlert(entry: KeywordNotificationDto) {
    const wasOn = entry.isAlertEnabled;
    hideKeyboard();
    const pending = alertWishes.reverse(entry.id);
    if (pending) return void (await pending);
    const send = (isWanted: boolean) => isSuccessful(toggle.mutateAsync({ ...entry, isAlertEnabled: !isWanted }));
    if (!(await alertWishes.send(entry.id, !wasOn, send))) return;
    if (!wasOn) playHaptic("impactLight");
    handleOpenToastMessage(wasOn ? "관심 키워드 알림을 받지 않습니다." : "관심 키워드 알림을 받습니다.");
  }

  async function remove({ id, keyword }: KeywordNotificationDto) {
    hideKeyboard();
    logEvent({ event_id: EnumBrazeEventIds.TapDeleteWishKeyword });
    if (!(await isSuccessful(unregister.mutateAsync({ id })))) return;
    handleKeywordListVar(keywordListVar().filter((other) => other !== keyword));
    handleOpenToastMessage("관심 키워드가 삭제되었습니다.");
  }

  async function clearAll() {
    logEvent({ event_id: EnumBrazeEventIds.TapDeleteWishKeywordHistory });
    if (!(await isSuccessful(clear.mutateAsync(undefined)))) return;
    handleKeywordListVar([]);
    handleOpenToastMessage("등록한 관심 키워드가 모두 삭제되었습니다.");
  }

  async function askToClear() {
    hideKeyboard();
    if (await ask({ text: "등록한 관심 키워드를\n모두 삭제하시겠습니까?" }, "confirm")) await clearAll();
  }

  const reload = () => refetch();
  return { keywords, hasFailed: isError && !keywords, reload, text, setText, add, switchAlert, remove, askToClear };
}

/**
 * Resolves to false after a failure, which the mutation has reported. Needed because the callbacks of `mutate` run only
 * for the last tap, and not after the screen has closed.
 */
function isSuccessful(change: Promise<unknown>) {
  return change.then(
    () => true,
    () => false,
  );
}
