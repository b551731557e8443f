import type { Color, ItemCondition } from "../items";
import { type Kind, type TopKind, topKind } from "../kinds";
import type { Random } from "./random";

export const COLOR_NAMES: Record<Color, string> = {
  RED: "레드",
  YELLOW: "옐로우",
  GREEN: "그린",
  BLACK: "블랙",
  WHITE: "화이트",
  GRAY: "그레이",
  BEIGE: "베이지",
  BROWN: "브라운",
  NAVY: "네이비",
  BLUE: "블루",
  PINK: "핑크",
  ORANGE: "오렌지",
  KHAKI: "카키",
  MINT: "민트",
  PURPLE: "퍼플",
  GOLD: "골드",
  SILVER: "실버",
  MULTIPLE: "멀티",
};

const LEATHER_COLORS = { BLACK: 30, BEIGE: 13, BROWN: 13, WHITE: 7, GRAY: 7, NAVY: 6, PINK: 5, RED: 6, BLUE: 4 };
const CLOTH_COLORS = { BLACK: 26, BEIGE: 14, NAVY: 13, GRAY: 13, WHITE: 12, BROWN: 8, KHAKI: 6, BLUE: 6, RED: 3 };
const BRIGHT_COLORS = {
  BLACK: 14,
  BEIGE: 10,
  RED: 8,
  NAVY: 8,
  BLUE: 8,
  PINK: 8,
  ORANGE: 6,
  GREEN: 6,
  BROWN: 8,
  MINT: 3,
};

/** How often each colour occurs. */
export const COLOR_WEIGHTS: Record<TopKind, Partial<Record<Color, number>>> = {
  BAG: { ...LEATHER_COLORS, GREEN: 4, ORANGE: 3, PURPLE: 2 },
  WALLET: LEATHER_COLORS,
  SHOES: { ...LEATHER_COLORS, WHITE: 20 },
  CLOTHES: CLOTH_COLORS,
  JEWELRY: { GOLD: 6, SILVER: 5 },
  WATCH: { SILVER: 6, GOLD: 3, BLACK: 2 },
  ACCESSORY: BRIGHT_COLORS,
};

const MATERIALS: Record<TopKind, readonly [string, ...string[]]> = {
  BAG: ["캐비어 금장", "램스킨 은장", "카프스킨 금장", "그레인 은장", "스웨이드 금장", "캔버스 금장"],
  WALLET: ["캐비어", "사피아노", "카프스킨", "그레인"],
  SHOES: ["235", "240", "245", "250", "260", "270", "275"],
  CLOTHES: ["36", "38", "40", "42", "S", "M", "L"],
  JEWELRY: ["18K", "다이아 세팅", "950 실버"],
  WATCH: ["풀세트", "오토매틱", "쿼츠"],
  ACCESSORY: ["공용", "한정판", "정품 박스 포함"],
};

export function subName(kind: Kind, color: Color, random: Random): string {
  return `${COLOR_NAMES[color]} ${random.pick(MATERIALS[topKind(kind)])}`;
}

const OPENINGS = [
  "매장에서 직접 구매한 제품입니다.",
  "선물 받았는데 제 스타일이 아니라 내놓습니다.",
  "옷장을 정리하면서 아끼던 제품을 보냅니다.",
  "해외 부티크에서 구매했고 영수증이 있습니다.",
] as const;

const CONDITION_LINES: Record<ItemCondition, string> = {
  SS: "한 번도 사용하지 않은 새 제품이며 보호 필름도 그대로입니다.",
  S: "한두 번 사용해서 눈에 띄는 흔적이 없습니다.",
  A: "열 번 이내로 사용했고 모서리에 아주 작은 사용감이 있습니다.",
  B: "자연스러운 사용감이 있습니다. 사진을 꼼꼼히 봐 주세요.",
  V: "지금은 구하기 어려운 빈티지 제품으로, 세월의 멋이 있습니다.",
  UNKNOWN: "상태는 사진을 참고해 주세요.",
};

const INCLUDED: Record<TopKind, string> = {
  BAG: "구성품: 더스트백, 개런티 카드, 쇼핑백",
  WALLET: "구성품: 박스, 더스트백",
  SHOES: "구성품: 박스, 더스트백 2개. 정사이즈로 신으시면 됩니다.",
  CLOTHES: "구성품: 옷걸이, 커버. 드라이클리닝을 마쳤습니다.",
  JEWELRY: "구성품: 케이스, 보증서",
  WATCH: "구성품: 케이스, 보증서, 여분 링크",
  ACCESSORY: "구성품: 박스",
};

const CLOSINGS = [
  "궁금한 점은 채팅으로 편하게 물어보세요.",
  "검수 거래를 환영합니다.",
  "평일 오후 3시 전에 결제하시면 그날 보내 드립니다.",
] as const;

export function writeDescription(kind: Kind, condition: ItemCondition, random: Random): string {
  return [random.pick(OPENINGS), CONDITION_LINES[condition], "", INCLUDED[topKind(kind)], random.pick(CLOSINGS)].join(
    "\n",
  );
}

export const SHOPS = ["백화점 매장", "플래그십 스토어", "공식 온라인 스토어", "파리 본점", "면세점", ""] as const;
export const PLACES = ["강남역 11번 출구", "서울숲역", "한남동 일대", "판교역", "홍대입구역", "부산 센텀시티"] as const;
