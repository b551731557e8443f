import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import {
  IS_PARTICIPATED,
  USER_GET_BRAND_FOLLOW_CAMPAIGN_VESKPOINT_AMOUNT,
  USER_GET_PAYABLE_POINT_AMOUNT,
  USER_LIST_VESKPOINT_TXS,
  USER_PARTICIPATE_BRAND_FOLLOW_CAMPAIGN,
  USER_PARTICIPATED_INVITATION_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { USER_INSERT_ORADEL_NAVER_CAFE_ID } from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { readServerError } from "@/api/serverError";
import { spendPromotionCode } from "@/session/externalPromotion";
import { isParticipatedErrorVar, isParticipatedVar } from "@/state/person/myPage";
import { userVar } from "@/state/person/session";
import { NOT_REACHED } from "@/ui/popup/explainRefusal";

function rereadPoints() {
  const fetchPolicy = "network-only";
  void Promise.allSettled([
    graphqlClient.query({ query: USER_GET_PAYABLE_POINT_AMOUNT, fetchPolicy }),
    graphqlClient.query({ query: USER_LIST_VESKPOINT_TXS, fetchPolicy }),
    graphqlClient.query({ query: IS_PARTICIPATED, fetchPolicy }),
  ]);
}

/** What the optional steps send. None of it rejects, and only a refused invite code is shown, as `errorMsg`. */
export function useSignUpFront() {
  const logEvent = useLogEvent();
  const [errorMsg, setErrorMsg] = useState<string>();
  const { data: viewCostPoint } = useQuery(USER_GET_BRAND_FOLLOW_CAMPAIGN_VESKPOINT_AMOUNT);

  async function onParticipateBrandFollowCampaign(designerIds: string[]) {
    try {
      await graphqlClient.mutate({
        mutation: USER_PARTICIPATE_BRAND_FOLLOW_CAMPAIGN,
        variables: { userParticipateBrandFollowCampaignInput: { designerIds } },
      });
      logEvent({ event_id: EnumBrazeEventIds.GiveBrandFollowCampaignPoint });
      rereadPoints();
    } catch (error) {
      sendError("userParticipateBrandFollowCampaign", error);
    }
  }

  /** Tells whether the code was accepted. */
  async function onParticipateInvitationCampaign(inviteCode: string): Promise<boolean> {
    try {
      await graphqlClient.mutate({
        mutation: USER_PARTICIPATED_INVITATION_CAMPAIGN,
        variables: { participateInvitationCampaign: { inviteCode } },
      });
    } catch (error) {
      sendError("userParticipateInvitationCampaign", error);
      setErrorMsg(readServerError(error).message || NOT_REACHED);
      isParticipatedVar(false);
      isParticipatedErrorVar(true);
      return false;
    }
    logEvent({ event_id: EnumBrazeEventIds.TapReferralCodeOk, referral_code: inviteCode });
    isParticipatedVar(true);
    isParticipatedErrorVar(false);
    spendPromotionCode(inviteCode);
    rereadPoints();
    return true;
  }

  async function onInsertOradelNaverCafeId(oradelNaverCafeId: string) {
    try {
      const mutation = USER_INSERT_ORADEL_NAVER_CAFE_ID;
      const { data } = await graphqlClient.mutate({ mutation, variables: { oradelNaverCafeId } });
      const user = userVar();
      if (user) userVar({ ...user, oradelNaverCafeId: data?.userInsertOradelNaverCafeId });
      logEvent({ event_id: EnumBrazeEventIds.InsertOradelNaverCafeId, naver_cafe_id: oradelNaverCafeId });
    } catch (error) {
      sendError("userInsertOradelNaverCafeId", error);
    }
  }

  return {
    onParticipateBrandFollowCampaign,
    onParticipateInvitationCampaign,
    onInsertOradelNaverCafeId,
    errorMsg,
    setErrorMsg,
    viewCostPoint,
  };
}
