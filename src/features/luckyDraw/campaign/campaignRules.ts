import type { LuckyDrawCampaign } from "@/api/graphql/documents/event";
import { buildSettings } from "@/config/appConfig";

/** A running campaign wins over the one that was asked for, and so does any other that the server lists. */
export function chooseCampaign(listed: readonly { id: string; isActive: boolean }[], askedId: string) {
  const first = listed.find(({ isActive }) => isActive) ?? listed[0];
  return first?.id || askedId || buildSettings.luckyDrawId;
}

export function mainButtonOf(draw: Pick<LuckyDrawCampaign, "announcementAt" | "isParticipated">, hasEnded: boolean) {
  if (!hasEnded) return { label: draw.isParticipated ? "응모완료" : "응모하기", isEnabled: !draw.isParticipated };
  const isAnnounced = draw.announcementAt < Date.now();
  return { label: isAnnounced ? "당첨자 확인하기" : "당첨자 발표 대기 중", isEnabled: isAnnounced };
}
