import { DAY, HOUR } from "../durations";
import type { Gallery } from "../gallery";
import type { Color } from "../items";
import type { Kind } from "../kinds";
import type { LuckyDraw } from "../luckyDraws";

const KOREA = 9 * HOUR;

type Piece = [brand: string, model: string, kind: Kind, color: Color];
type Winner = [groupName: string, rewardName: string, userName: string, userNickname: string];

interface Prize {
  piece: Piece;
  /** In days from today. */
  from: number;
  to: number;
  winners?: Winner[];
  choices?: Piece[];
  hasNoTile?: true;
}

const CHOICES: Piece[] = [
  ["CHANEL", "샤넬 플랩백", "SHOULDER", "BLACK"],
  ["HERMES", "에르메스 버킨", "TOTE", "ORANGE"],
  ["DIOR", "디올 토트백", "TOTE", "GRAY"],
  ["GUCCI", "구찌 로퍼", "LOAFER", "BROWN"],
  ["LOUIS VUITTON", "루이비통 지갑", "LONG_WALLET", "BROWN"],
  ["ROLEX", "롤렉스 시계", "WRIST_WATCH", "SILVER"],
  ["CARTIER", "까르띠에 반지", "RING", "GOLD"],
  ["PRADA", "프라다 백팩", "BACKPACK", "NAVY"],
  ["BURBERRY", "버버리 스카프", "SCARF", "BEIGE"],
];

const PRIZES: Prize[] = [
  { piece: ["CHANEL", "클래식 플랩백", "SHOULDER", "BLACK"], from: -5, to: 9 },
  {
    piece: ["HERMES", "카드지갑", "CARD_WALLET", "ORANGE"],
    from: -24,
    to: -10,
    winners: [
      ["1등", "카드지갑", "김*연", "오후의수집가"],
      ["2등", "10,000 포인트", "박*윤", "한남동옷장"],
      ["2등", "10,000 포인트", "최*원", "성수거울21"],
    ],
  },
  { piece: ["CARTIER", "골드 워치", "WRIST_WATCH", "GOLD"], from: 10, to: 17, choices: CHOICES },
  { piece: ["DIOR", "레이디 토트백", "TOTE", "PINK"], from: -9, to: -2 },
  { piece: ["GUCCI", "레더 스니커즈", "SNEAKERS", "GREEN"], from: -31, to: -17 },
  { piece: ["BURBERRY", "캐시미어 스카프", "SCARF", "RED"], from: -52, to: -38 },
  { piece: ["PRADA", "나일론 백팩", "BACKPACK", "NAVY"], from: -59, to: -45, hasNoTile: true },
];

export function seedLuckyDraws(gallery: Gallery, now: number): LuckyDraw[] {
  const today = now - ((now + KOREA) % DAY);

  return PRIZES.map(
    ({ piece: [brand, model, kind, color], from, to, winners = [], choices = [], hasNoTile }, index) => {
      const id = `LD000000000${index + 1}`;
      const poster = { type: "event", title: model, subtitle: brand, kind, color } as const;
      return {
        id,
        title: `${model} 응모 이벤트`,
        targetDescription: "VESK 회원이라면 누구나",
        howToParticipate: "응모하기 버튼을 누르면 한 번 참여할 수 있어요.",
        banner: gallery.add("BANNER", `${id}MAIN`, { ...poster, motif: "draw", height: 191 }),
        tile: hasNoTile ? undefined : gallery.add("BANNER", `${id}TILE`, { ...poster, motif: "prize", height: 100 }),
        keywords: choices.map((choice, index) => ({
          keyword: choice[1],
          image: photograph(gallery, `${id}K${index}`, choice),
        })),
        numberOfWinners: 3,
        startAt: today + from * DAY + 10 * HOUR,
        endAt: today + to * DAY + 22 * HOUR,
        announcementAt: today + (to + 4) * DAY + 14 * HOUR,
        winners: winners.map(([groupName, rewardName, userName, userNickname]) => ({
          groupName,
          rewardName,
          userName,
          userNickname,
        })),
      };
    },
  );
}

function photograph(gallery: Gallery, id: string, [brand, model, kind, color]: Piece) {
  return gallery.add("BANNER", id, { type: "piece", brand, model, kind, color, shot: 0 });
}
