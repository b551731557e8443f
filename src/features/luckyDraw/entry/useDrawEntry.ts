import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { LuckyDrawCampaign } from "@/api/graphql/documents/event";
import { useParticipateInLuckyDrawHook } from "@/features/luckyDraw/entry/useParticipateInLuckyDrawHook";
import { askToSignIn } from "@/navigation/links/signInGate";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/person/session";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { pushOntoModalStack } from "@/ui/popup/modalStack";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface DrawEntry {
  draw?: LuckyDrawCampaign;
  /** The one that the route names. */
  luckyDrawId: string;
  /** An entry was broken off for a sign-in, and goes on by itself. */
  resumes: boolean;
  reread: () => Promise<LuckyDrawCampaign | null | undefined>;
}

/** Gives the action of "응모하기". */
export function useDrawEntry({ draw, luckyDrawId, resumes, reread }: DrawEntry) {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const participate = useParticipateInLuckyDrawHook();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  function askToBecomeMember() {
    const comeBack = () =>
      navigate("ScreenLuckyDrawLanding", { params: { afterLogin: true, luckDrawId: luckyDrawId } });
    explainRefusal("VESK앱 회원만 응모 가능합니다.", "회원가입/로그인 화면으로 이동합니다.", () =>
      askToSignIn(comeBack),
    );
  }

  function enterLuckyDraw(drawData: LuckyDrawCampaign) {
    const { id, type, endAt } = drawData;
    if (endAt < Date.now()) return explainRefusal("마감된 이벤트입니다.", "다른 이벤트를 기다려주세요.");
    logEvent({
      event_id: EnumBrazeEventIds.TapEnterDraw,
      screen: EnumAmplitudeReferral.LuckyDrawPage,
      lucky_draw_id: id,
    });
    if (type === "SIGN_UP") return participate(id);
    if (type === "KEYWORD_NOTIFICATION")
      return pushOntoModalStack({ category: "LuckyKeyword", drawData, luckyDrawCampaignId: id });
  }

  // What a visitor was shown does not say whether the member has entered.
  const resume = useStableCallback(async () => {
    const own = await reread().catch(() => undefined);
    if (own && !own.isParticipated) enterLuckyDraw(own);
  });
  const hasResumed = useRef(false);
  const isDue = resumes && isSignedIn && draw !== undefined;
  useEffect(() => {
    if (!isDue || hasResumed.current) return;
    hasResumed.current = true;
    void resume();
  }, [isDue, resume]);

  return function handleParticipate() {
    if (!isSignedIn) return askToBecomeMember();
    return draw && enterLuckyDraw(draw);
  };
}
