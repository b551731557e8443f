import { skipToken, useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import {
  CHECK_ACTIVATED_LUCKYDRAW_CAMPAIGN_LIST,
  USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
} from "@/api/graphql/documents/event";
import { chooseCampaign } from "@/features/luckyDraw/campaign/campaignRules";

const SEEN_AFTER_MS = 1000;
const fetchPolicy = "network-only";

export function useLuckyDraw(askedId: string) {
  const list = useQuery(CHECK_ACTIVATED_LUCKYDRAW_CAMPAIGN_LIST, {
    variables: { listLuckyDrawCampaigns: { fromAt: null } },
    fetchPolicy,
  });
  const id = list.data ? chooseCampaign(list.data.userListLuckyDrawCampaigns ?? [], askedId) : askedId;
  const campaign = useQuery(
    USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
    id ? { variables: { getLuckyDrawCampaign: { luckyDrawCampaignId: id } }, fetchPolicy } : skipToken,
  );

  const logEvent = useLogEvent();
  const isListed = Boolean(list.data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list chooses anew, even when it confirms the campaign
  useEffect(() => {
    if (!id) return;
    const log = () => logEvent({ event_id: EnumBrazeEventIds.ViewLuckyDrawPage, lucky_draw_id: id });
    const timer = setTimeout(log, SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [id, isListed, logEvent]);

  const draw = campaign.data?.userGetLuckyDrawCampaign ?? undefined;
  return {
    draw,
    /** No other campaign is going to take its place. */
    isChosen: !list.loading,
    hasFailed: !draw && !list.loading && !campaign.loading,
    retry: () => (id ? campaign.refetch() : list.refetch()).catch(() => undefined),
    reread: async () => (await campaign.refetch()).data?.userGetLuckyDrawCampaign,
  };
}
