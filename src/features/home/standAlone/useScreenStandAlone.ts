import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useEffect, useState } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import { useAskAgain } from "@/features/home/useAskAgain";
import { userVar } from "@/state/person/session";
import { deviceInfo } from "@/state/shell/device";
import { onGetDiscoveryGetDeck } from "@/state/slices/homeDecks";

async function fetchDeck(deckId: string) {
  const { data } = await onGetDiscoveryGetDeck({ deckId });
  return data.results[0]?.discoveryGetDeck?.deck;
}

/** A deck that is shown on a page of its own. Each person sees a deck of theirs, so signing in loads it anew. */
export function useScreenStandAlone(deckId: string) {
  const [deck, setDeck] = useState<DiscoveryGetDeckResult_Deck>();
  const [hasFailed, setHasFailed] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const user = useReactiveVar(userVar);
  const deviceId = useReactiveVar(deviceInfo).value?.uniqueId;
  const logView = useLogView();

  const load = useCallback(async () => {
    setHasFailed(false);
    const answer = await fetchDeck(deckId).catch(() => undefined);
    if (answer) setDeck(answer);
    else setHasFailed(true);
    return answer;
  }, [deckId]);

  const open = useCallback(async () => {
    const answer = await load();
    if (answer) logView(answer);
  }, [load, logView]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another person, test group or phone is another view
  useEffect(() => void open(), [open, user?.id, user?.userAbTest, deviceId]);
  const isMissed = useAskAgain({ isThere: deck !== undefined, hasFailed, ask: open });

  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };

  return { deck, isMissed, open, refreshing, onRefresh };
}

function useLogView() {
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();

  return useCallback(
    ({ id, name }: DiscoveryGetDeckResult_Deck) => {
      logEvent({
        event_id: EnumBrazeEventIds.ViewCampaignPage,
        screen: EnumAmplitudeReferral.CampaignPage,
        campaign: name,
      });
      logAppsFlyerEvent(EnumAppsFlyerEventIds.ViewItemList, {
        deck_id: id,
        deck_name: name,
        campaign_id: null,
        campaign_name: null,
      });
    },
    [logEvent, logAppsFlyerEvent],
  );
}
