import { skipToken, useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import {
  CHECK_ACTIVATED_LUCKYDRAW_CAMPAIGN_LIST,
  USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
} from "@/api/graphql/documents/event";
import { chooseCampaign } from "@/features/luckyDraw/campaign/campaignRules";

const LOG_DELAY_MS = 1000;
const fetchPolicy = "network-only";

export function useLuckyDraw(requestedId: string) {
  const list = useQuery(CHECK_ACTIVATED_LUCKYDRAW_CAMPAIGN_LIST, {
    variables: { listLuckyDrawCampaigns: { fromAt: null } },
    fetchPolicy,
  });
  const id = list.data ? chooseCampaign(list.data.userListLuckyDrawCampaigns ?? [], requestedId) : requestedId;
  const campaign = useQuery(
    USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
    id ? { variables: { getLuckyDrawCampaign: { luckyDrawCampaignId: id } }, fetchPolicy } : skipToken,
  );

  const logEvent = useLogEvent();
  const isListed = Boolean(list.data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: restarts when the list has loaded, even with the same id
  useEffect(() => {
    if (!id) return;
    const log = () => logEvent({ event_id: EnumBrazeEventIds.ViewLuckyDrawPage, lucky_draw_id: id });
    const timer = setTimeout(log, LOG_DELAY_MS);
    return () => clearTimeout(timer);
  }, [id, isListed, logEvent]);

  const draw = campaign.data?.userGetLuckyDrawCampaign ?? undefined;
  return {
    draw,
    /** False while the list may still replace the campaign. */
    isFinal: !list.loading,
    hasFailed: !draw && !list.loading && !campaign.loading,
    retry: () => (id ? campaign.refetch() : list.refetch()).catch(() => undefined),
    refetchDraw: async () => (await campaign.refetch()).data?.userGetLuckyDrawCampaign,
  };
}
