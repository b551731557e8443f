import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import {
  USER_GET_BRAND_FOLLOW_CAMPAIGN_VESKPOINT_AMOUNT,
  USER_PARTICIPATE_BRAND_FOLLOW_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { USER_INSERT_ORADEL_NAVER_CAFE_ID } from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { redeemInviteCode, reloadPoints } from "@/features/points/pointRequests";
import { removeUsedPromotion } from "@/session/externalPromotion";
import { isParticipatedErrorVar, isParticipatedVar } from "@/state/user/myPage";
import { rememberUser, updateUser } from "@/state/user/session";
import { describeFailure } from "@/ui/overlay/popup/showFailure";

/** Returns the requests of the optional steps. They never reject. `getRefusalReason` explains a refused invite code. */
export function useSignUpFront() {
  const logEvent = useLogEvent();
  const [refusal, setRefusal] = useState<{ inviteCode: string; reason: string }>();
  const { data: viewCostPoint } = useQuery(USER_GET_BRAND_FOLLOW_CAMPAIGN_VESKPOINT_AMOUNT);

  async function onParticipateBrandFollowCampaign(designerIds: string[]) {
    try {
      await graphqlClient.mutate({
        mutation: USER_PARTICIPATE_BRAND_FOLLOW_CAMPAIGN,
        variables: { userParticipateBrandFollowCampaignInput: { designerIds } },
      });
      logEvent({ event_id: EnumBrazeEventIds.GiveBrandFollowCampaignPoint });
      reloadPoints();
    } catch (error) {
      sendError("userParticipateBrandFollowCampaign", error);
    }
  }

  /** Resolves to false if the code was refused. */
  async function onParticipateInvitationCampaign(inviteCode: string): Promise<boolean> {
    try {
      await redeemInviteCode(inviteCode);
    } catch (error) {
      sendError("userParticipateInvitationCampaign", error);
      setRefusal({ inviteCode, reason: describeFailure(error).message });
      isParticipatedVar(false);
      isParticipatedErrorVar(true);
      return false;
    }
    logEvent({ event_id: EnumBrazeEventIds.TapReferralCodeOk, referral_code: inviteCode });
    isParticipatedVar(true);
    isParticipatedErrorVar(false);
    removeUsedPromotion(inviteCode);
    return true;
  }

  async function onInsertOradelNaverCafeId(oradelNaverCafeId: string) {
    const isSameUser = rememberUser();
    try {
      const mutation = USER_INSERT_ORADEL_NAVER_CAFE_ID;
      const { data } = await graphqlClient.mutate({ mutation, variables: { oradelNaverCafeId } });
      if (!isSameUser()) return;
      updateUser({ oradelNaverCafeId: data?.userInsertOradelNaverCafeId });
      logEvent({ event_id: EnumBrazeEventIds.InsertOradelNaverCafeId, naver_cafe_id: oradelNaverCafeId });
    } catch (error) {
      sendError("userInsertOradelNaverCafeId", error);
    }
  }

  return {
    onParticipateBrandFollowCampaign,
    onParticipateInvitationCampaign,
    onInsertOradelNaverCafeId,
    forgetRefusal: () => setRefusal(undefined),
    getRefusalReason: (inviteCode: string) => (refusal?.inviteCode === inviteCode ? refusal.reason : undefined),
    viewCostPoint,
  };
}
