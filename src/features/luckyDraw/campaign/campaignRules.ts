import type { LuckyDrawCampaign } from "@/api/graphql/documents/event";
import { buildSettings } from "@/config/appConfig";

/** Prefers an active campaign, then any other that the server lists, then the requested one. */
export function chooseCampaign(listed: readonly { id: string; isActive: boolean }[], requestedId: string) {
  const first = listed.find(({ isActive }) => isActive) ?? listed[0];
  return first?.id || requestedId || buildSettings.luckyDrawId;
}

export function getMainButton(draw: Pick<LuckyDrawCampaign, "announcementAt" | "isParticipated">, hasEnded: boolean) {
  if (!hasEnded) return { label: draw.isParticipated ? "응모완료" : "응모하기", isEnabled: !draw.isParticipated };
  const isAnnounced = draw.announcementAt < Date.now();
  return { label: isAnnounced ? "당첨자 확인하기" : "당첨자 발표 대기 중", isEnabled: isAnnounced };
}
