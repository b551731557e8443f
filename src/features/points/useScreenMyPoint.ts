import { useQuery } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { USER_LIST_VESKPOINT_TXS } from "@/api/graphql/documents/event";
import { useCanEnterCode } from "@/features/points/codes/useCanEnterCode";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

export function useScreenMyPoint() {
  const { data, error, refetch } = useQuery(USER_LIST_VESKPOINT_TXS, { fetchPolicy: "network-only" });
  const { pointInputButtonText = "" } = useAtomValue(serverlessServiceControllerAtom).inviteCodeController ?? {};
  const canEnterCode = useCanEnterCode();
  const logEvent = useLogEvent();

  function openInviteCode() {
    logEvent({ event_id: EnumBrazeEventIds.ViewReferralCode, screen: EnumAmplitudeReferral.PointPage });
    handleOpenBottomModal("InviteCode");
  }

  return {
    history: data && (data.userListVeskPointTxs ?? []),
    hasFailed: !data && error !== undefined,
    reload: () => refetch().catch(() => undefined),
    inviteLabel: canEnterCode ? pointInputButtonText : undefined,
    openInviteCode,
  };
}
