import { useState } from "react";
import { useParticipateInLuckyDrawHook } from "@/features/luckyDraw/entry/useParticipateInLuckyDrawHook";
import { useRegisterInterestKeywordMutation } from "@/features/notifications/keywordAlarm/useInterestKeywordMutations";
import { onGetInterestKeywords } from "@/features/notifications/useInterestKeywordsQuery";
import { toggled } from "@/ui/list/arrays";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { useSendOnce } from "@/ui/timing/sendOnce";

export const MIN_KEYWORDS = 3;

export function useLuckyKeyword(luckyDrawCampaignId: string, onEntered: () => void) {
  const [chosen, setChosen] = useState<string[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const { mutateAsync: register } = useRegisterInterestKeywordMutation();
  const participate = useParticipateInLuckyDrawHook();
  const isOpen = useIsLayerOpen();

  async function registerAndEnter() {
    const registered = (await onGetInterestKeywords()).keywordNotifications.map(({ keyword }) => keyword);
    for (const keyword of chosen) if (isOpen() && !registered.includes(keyword)) await register({ keyword });
    // The user has closed the sheet.
    if (!isOpen()) return false;
    return participate(luckyDrawCampaignId);
  }

  const [enter, isEntering] = useSendOnce(async () => {
    const isEntered = await registerAndEnter().catch(() => false);
    setHasFailed(!isEntered);
    if (isEntered) onEntered();
  });

  function toggle(keyword: string) {
    setChosen(toggled(chosen, keyword));
  }

  return { chosen, toggle, canEnter: chosen.length >= MIN_KEYWORDS && !isEntering, hasFailed, enter };
}
