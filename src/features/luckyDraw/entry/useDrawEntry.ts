import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { LuckyDrawCampaign } from "@/api/graphql/documents/event";
import { useParticipateInLuckyDrawHook } from "@/features/luckyDraw/entry/useParticipateInLuckyDrawHook";
import { askToSignIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { watchScreen } from "@/routes/watchScreen";
import { userVar } from "@/state/user/session";
import { pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface DrawEntry {
  draw?: LuckyDrawCampaign;
  /** The id in the route's parameters. */
  luckyDrawId: string;
  /** True to continue an entry that was interrupted by the sign-in. */
  shouldResume: boolean;
  refetchDraw: () => Promise<LuckyDrawCampaign | null | undefined>;
}

/** Returns the handler of the button "응모하기". */
export function useDrawEntry({ draw, luckyDrawId, shouldResume, refetchDraw }: DrawEntry) {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const participate = useParticipateInLuckyDrawHook();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const navigation = useNavigation();

  function askToBecomeMember() {
    const returnToDraw = () =>
      navigate("ScreenLuckyDrawLanding", { params: { afterLogin: true, luckDrawId: luckyDrawId } });
    showMessagePopup("VESK앱 회원만 응모 가능합니다.", "회원가입/로그인 화면으로 이동합니다.", () =>
      askToSignIn(returnToDraw),
    );
  }

  function enterLuckyDraw(drawData: LuckyDrawCampaign) {
    const { id, type, endAt } = drawData;
    if (endAt < Date.now()) return showMessagePopup("마감된 이벤트입니다.", "다른 이벤트를 기다려주세요.");
    logEvent({
      event_id: EnumBrazeEventIds.TapEnterDraw,
      screen: EnumAmplitudeReferral.LuckyDrawPage,
      lucky_draw_id: id,
    });
    if (type === "SIGN_UP") return participate(id);
    if (type === "KEYWORD_NOTIFICATION")
      return pushOntoModalStack({ category: "LuckyKeyword", drawData, luckyDrawCampaignId: id });
  }

  // Fetches the draw again, because the answer before the sign-in does not say whether the user has entered.
  const resume = useStableCallback(async () => {
    const isStillInFront = watchScreen(navigation);
    const refetched = await refetchDraw().catch(() => undefined);
    if (isStillInFront() && refetched && !refetched.isParticipated) enterLuckyDraw(refetched);
  });
  const hasResumed = useRef(false);
  const canResume = shouldResume && isSignedIn && draw !== undefined;
  useEffect(() => {
    if (!canResume || hasResumed.current) return;
    hasResumed.current = true;
    void resume();
  }, [canResume, resume]);

  return function handleParticipate() {
    if (!isSignedIn) return askToBecomeMember();
    return draw && enterLuckyDraw(draw);
  };
}
