import type { Gallery } from "../gallery";
import type { Kind } from "../kinds";
import type { LuckyDraw } from "../luckyDraws";

const DAY = 86_400_000;

interface Prize {
  title: string;
  kind: Kind;
  /** Days from today. */
  from: number;
  to: number;
  winners: [group: string, reward: string, name: string, nickname: string][];
}

const PRIZES: Prize[] = [
  { title: "클래식 플랩백 응모 이벤트", kind: "SHOULDER", from: -5, to: 20, winners: [] },
  {
    title: "카드지갑 응모 이벤트",
    kind: "CARD_WALLET",
    from: -60,
    to: -32,
    winners: [
      ["1등", "카드지갑", "김*연", "오후의수집가"],
      ["2등", "10,000 포인트", "박*윤", "한남동옷장"],
      ["2등", "10,000 포인트", "이*우", "새벽산책"],
    ],
  },
];

export function seedLuckyDraws(gallery: Gallery, now: number): LuckyDraw[] {
  return PRIZES.map(({ title, kind, from, to, winners }, index) => ({
    id: `LD000000000${index + 1}`,
    title,
    targetDescription: "VESK 회원이라면 누구나",
    howToParticipate: "응모하기 버튼을 누르면 한 번 참여할 수 있어요.",
    banner: gallery.hang("BANNER", `LUCKY_DRAW_${index + 1}`, {
      type: "poster",
      title,
      kind,
      color: "BEIGE",
      height: 100,
    }),
    numberOfWinners: 3,
    startAt: now + from * DAY,
    endAt: now + to * DAY,
    announcementAt: now + (to + 3) * DAY,
    winners: winners.map(([groupName, rewardName, userName, userNickname]) => ({
      groupName,
      rewardName,
      userName,
      userNickname,
    })),
  }));
}
