import { ServerError } from "@apollo/client";
import { useAtomValue } from "jotai";
import { useEffect, useRef, useState } from "react";
import { Platform, type TextInput } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { sendError } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { redeemInviteCode } from "@/features/points/earning";
import { promotionCodeVar } from "@/navigation/links/linkVariables";
import { hideKeyboard, onKeyboard } from "@/platform/keyboard";
import { readExternalPromotion, spendPromotionCode } from "@/session/externalPromotion";
import { isParticipatedErrorVar, isParticipatedVar } from "@/state/person/myPage";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { useRefusal } from "@/ui/input/useRefusal";
import { bottomModalVar } from "@/ui/popup/bottomModal";
import type { BottomModalProps } from "@/ui/popup/contents";
import { describeFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const TOAST_DELAY_MS = 1000;
const NO_PART_OF_A_CODE = /[^A-Za-z0-9]+$/;

export function useInviteCode(close: BottomModalProps["close"]) {
  const controller = useAtomValue(serverlessServiceControllerAtom).inviteCodeController ?? {};
  const [{ isFriendInvite, givenCode }] = useState(readOpener);
  const [code, setCode] = useState(givenCode);
  const [offer] = useState(offeredCode);
  const [refusal, refuse] = useRefusal(code);
  const field = useRef<TextInput>(null);
  const logEvent = useLogEvent();

  useEffect(() => {
    if (Platform.OS === "android") return onKeyboard("didHide", close());
    return () => void promotionCodeVar("");
  }, [close]);

  function cancel() {
    isParticipatedErrorVar(false);
    hideKeyboard();
    close()();
  }

  function askAgain(reason: string) {
    field.current?.focus();
    refuse(reason);
  }

  const [submit] = useSendOnce(async () => {
    if (!code) return askAgain("코드를 입력해 주세요.");
    try {
      await redeemInviteCode(code);
    } catch (error) {
      askAgain(explain(error));
      isParticipatedVar(false);
      isParticipatedErrorVar(true);
      return;
    }
    logEvent({ event_id: EnumBrazeEventIds.TapReferralCodeOk, referral_code: code });
    if (controller.veskTapButtonText !== "친구초대") isParticipatedVar(true);
    spendPromotionCode(code);
    cancel();
    setTimeout(() => handleOpenToastMessage("포인트가 지급되었습니다."), TOAST_DELAY_MS);
  });

  return {
    texts: isFriendInvite ? controller.inviteFriendCodeBottomSheet : controller.inviteCodeBottomSheet,
    field,
    code,
    message: refusal ?? offer,
    change: (typed: string) => setCode(typed.replace(NO_PART_OF_A_CODE, "")),
    submit,
    cancel,
  };
}

/** The page of invitations opens the sheet in a mode of its own, and may hand over the friend's code. */
function readOpener() {
  const { option, onClick } = bottomModalVar();
  const isFriendInvite = option === EnumScreenNames.ScreenCommonWebView;
  return { isFriendInvite, givenCode: isFriendInvite && typeof onClick === "string" ? onClick : "" };
}

/** The code with which a partner or a link has brought the person here. */
function offeredCode() {
  const promotion = readExternalPromotion();
  return promotion ? (promotion.promotionCode ?? "") : promotionCodeVar();
}

function explain(error: unknown) {
  if (ServerError.is(error) && error.statusCode === 400) return "코드를 입력해주세요.";
  sendError("userParticipateInvitationCampaign", error);
  return describeFailure(error).message;
}
