import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IS_PARTICIPATED, USER_LIST_VESKPOINT_TXS } from "@/api/graphql/documents/event";
import { visibleVeskPointInsertButtonVar } from "@/state/person/myPage";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";

export function useScreenMyPoint() {
  const { data, error, refetch } = useQuery(USER_LIST_VESKPOINT_TXS, { fetchPolicy: "network-only" });
  const { data: invitation } = useQuery(IS_PARTICIPATED, { fetchPolicy: "network-only" });
  const { pointInputButtonText = "" } = useAtomValue(serverlessServiceControllerAtom).inviteCodeController ?? {};
  const mayEnterCode = useReactiveVar(visibleVeskPointInsertButtonVar);
  const logEvent = useLogEvent();

  useEffect(() => {
    if (invitation) visibleVeskPointInsertButtonVar(!invitation.isParticipated);
  }, [invitation]);

  function openInviteCode() {
    logEvent({ event_id: EnumBrazeEventIds.ViewReferralCode, screen: EnumAmplitudeReferral.PointPage });
    handleOpenBottomModal("InviteCode");
  }

  return {
    history: data && (data.userListVeskPointTxs ?? []),
    hasFailed: !data && error !== undefined,
    reload: () => void refetch().catch(() => undefined),
    inviteLabel: mayEnterCode ? pointInputButtonText : undefined,
    openInviteCode,
  };
}
