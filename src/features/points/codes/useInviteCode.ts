import { ServerError } from "@apollo/client";
import { useAtomValue } from "jotai";
import { useEffect, useRef, useState } from "react";
import { Platform, type TextInput } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { sendError } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { redeemInviteCode } from "@/features/points/pointRequests";
import { promotionCodeVar } from "@/navigation/links/linkVariables";
import { hideKeyboard, onKeyboard } from "@/platform/keyboard";
import { readExternalPromotion, removeUsedPromotion } from "@/session/externalPromotion";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { isParticipatedErrorVar, isParticipatedVar } from "@/state/user/myPage";
import { loadingOff, loadingOn } from "@/state/user/session";
import { useInputError } from "@/ui/input/useInputError";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { describeFailure } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const TOAST_DELAY_MS = 1000;
const INVALID_CHARACTERS = /[^A-Za-z0-9]+$/;

export function useInviteCode(close: BottomModalProps["close"]) {
  const controller = useAtomValue(serverlessServiceControllerAtom).inviteCodeController ?? {};
  const [{ isFriendInvite, givenCode }] = useState(readOpener);
  const [code, setCode] = useState(givenCode);
  const [offer] = useState(offeredCode);
  const [refusal, refuse] = useInputError(code);
  const field = useRef<TextInput>(null);
  const isOpen = useIsLayerOpen();
  const logEvent = useLogEvent();

  const closeIfEmpty = useStableCallback(() => code === "" && close()());
  useEffect(() => {
    if (Platform.OS === "android") return onKeyboard("didHide", closeIfEmpty);
    return () => void promotionCodeVar("");
  }, [closeIfEmpty]);

  function cancel() {
    isParticipatedErrorVar(false);
    hideKeyboard();
    close()();
  }

  function showError(reason: string) {
    field.current?.focus();
    refuse(reason);
  }

  const [submit] = useSendOnce(async () => {
    if (!code) return showError("코드를 입력해 주세요.");
    loadingOn();
    try {
      await redeemInviteCode(code).finally(loadingOff);
    } catch (error) {
      showError(errorText(error));
      isParticipatedVar(false);
      isParticipatedErrorVar(true);
      return;
    }
    logEvent({ event_id: EnumBrazeEventIds.TapReferralCodeOk, referral_code: code });
    if (controller.veskTapButtonText !== "친구초대") isParticipatedVar(true);
    removeUsedPromotion(code);
    if (isOpen()) cancel();
    setTimeout(() => handleOpenToastMessage("포인트가 지급되었습니다."), TOAST_DELAY_MS);
  });

  return {
    texts: isFriendInvite ? controller.inviteFriendCodeBottomSheet : controller.inviteCodeBottomSheet,
    field,
    code,
    message: refusal ?? offer,
    change: (text: string) => setCode(text.replace(INVALID_CHARACTERS, "")),
    submit,
    cancel,
  };
}

/** The invitation web page opens the sheet in a different mode, and can pass the friend's code. */
function readOpener() {
  const { option, onClick } = bottomModalVar();
  const isFriendInvite = option === EnumScreenNames.ScreenCommonWebView;
  return { isFriendInvite, givenCode: isFriendInvite && typeof onClick === "string" ? onClick : "" };
}

/** Returns the code of the partner's promotion or of the link through which the user came. */
function offeredCode() {
  const promotion = readExternalPromotion();
  return promotion ? (promotion.promotionCode ?? "") : promotionCodeVar();
}

function errorText(error: unknown) {
  if (ServerError.is(error) && error.statusCode === 400) return "코드를 입력해주세요.";
  sendError("userParticipateInvitationCampaign", error);
  return describeFailure(error).message;
}
