/*
 * Supplies the Korean wording and the colour frequencies for generated listings. `subName` joins a
 * colour with a feature that suits the model, and `describeItem` builds the description from a
 * line on origin, condition, contents and a closing. Both draw from the generator they are given,
 * so the number of draws per call is part of what keeps the data stable.
 */
import type { Color, ItemCondition } from "../items";
import { type Kind, type TopKind, topKind } from "../kinds";
import type { Model } from "./catalogue";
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

/**
 * These are relative weights, not percentages: they add up to 91, so black has 30 of 91. `BAG`
 * adds three colours to reach 100, and `SHOES` replaces the 7 of white with 20.
 */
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

/**
 * At least one word is required, so that `Random.pick` returns a string and no title can contain
 * "undefined".
 */
type Words = readonly [string, ...string[]];

const WOMENS_SIZES: Words = ["225", "230", "235", "240", "245", "250", "255"];

/** What a listing's title says after the colour. */
const FEATURES: Record<TopKind, Words> = {
  BAG: ["카프스킨 금장", "램스킨 은장", "카프스킨 은장", "그레인 은장", "스웨이드 금장", "그레인 금장"],
  WALLET: ["카프스킨", "그레인", "램스킨"],
  SHOES: ["235", "240", "245", "250", "260", "270", "275"],
  CLOTHES: ["36", "38", "40", "42", "S", "M", "L"],
  JEWELRY: ["풀세트", "보증서 포함", "케이스 포함"],
  WATCH: ["풀세트", "보증서 포함", "케이스 포함"],
  ACCESSORY: ["공용", "한정판", "정품 박스 포함"],
};

/**
 * Takes precedence over `FEATURES`, whose sizes for shoes go up to 275.
 */
const FEATURES_OF_KINDS: Partial<Record<Kind, Words>> = {
  HEELS: WOMENS_SIZES,
  FLAT: WOMENS_SIZES,
  SANDAL: WOMENS_SIZES,
};

/** Bags and wallets that are made of one material only, by brand and model. The first match counts. */
const MATERIALS: [models: RegExp, materials: Words][] = [
  [/RIMOWA 에센셜/, ["폴리카보네이트"]],
  [/RIMOWA/, ["알루미늄"]],
  [/STELLA/, ["비건 가죽"]],
  [/나일론|리에디션/, ["나일론"]],
  [/사피아노/, ["사피아노"]],
  [/바스켓백/, ["라피아"]],
  [/북토트|우디 토트백|GG 카드지갑/, ["캔버스"]],
  [/GOYARD/, ["코팅 캔버스"]],
  [/BOTTEGA/, ["나파 가죽"]],
  [/LOUIS VUITTON/, ["에피 가죽", "앙프렝뜨 가죽"]],
  [/HERMES/, ["토고 금장", "엡송 금장", "토고 은장", "엡송 은장"]],
  [/CHANEL/, ["캐비어 금장", "램스킨 금장", "캐비어 은장", "램스킨 은장"]],
];

function featuresOf({ kind, designer, product }: Model): Words {
  const top = topKind(kind);
  // The patterns see brand and model as one string, and specific ones must precede general ones:
  // with `RIMOWA` first, the 에센셜 models would become aluminium.
  const [, materials] = MATERIALS.find(([models]) => models.test(`${designer.name} ${product.name}`)) ?? [];
  const isMadeOfMaterials = top === "BAG" || top === "WALLET";
  // Materials count only for bags and wallets, so CHANEL heels get a size and not a leather. A bag
  // or wallet that matches no pattern falls back to the general list.
  return (isMadeOfMaterials ? materials : FEATURES_OF_KINDS[kind]) ?? FEATURES[top];
}

export function subName(model: Model, color: Color, random: Random): string {
  return `${COLOR_NAMES[color]} ${random.pick(featuresOf(model))}`;
}

/** The shops of a present. */
const UNKNOWN: Words = [""];

/** How the seller got the item, and the shops where it may have been bought. */
const ORIGINS = [
  { text: "매장에서 직접 구매한 제품입니다.", shops: ["백화점 매장", "플래그십 스토어"] },
  { text: "선물 받았는데 제 스타일이 아니라 내놓습니다.", shops: UNKNOWN },
  { text: "옷장을 정리하면서 아끼던 제품을 보냅니다.", shops: ["백화점 매장", "면세점", ""] },
  { text: "해외 부티크에서 구매했고 영수증이 있습니다.", shops: ["파리 매장", "밀라노 매장"] },
] as const;

/**
 * The `Record` type demands a line for each condition, so a new condition fails to compile until
 * it has one.
 */
const CONDITION_LINES: Record<ItemCondition, string> = {
  SS: "한 번도 사용하지 않은 새 제품입니다.",
  S: "한두 번 사용해서 눈에 띄는 흔적이 없습니다.",
  A: "열 번 이내로 사용했고 아주 작은 사용감이 있습니다.",
  B: "자연스러운 사용감이 있습니다. 사진을 꼼꼼히 봐 주세요.",
  V: "발매된 지 10년이 넘은 빈티지 제품으로, 세월의 멋이 있습니다.",
  UNKNOWN: "상태는 사진을 참고해 주세요.",
};

const INCLUDED: Record<TopKind, string> = {
  BAG: "구성품: 더스트백, 개런티 카드, 쇼핑백",
  WALLET: "구성품: 박스, 더스트백",
  SHOES: "구성품: 박스, 더스트백 2개. 정사이즈로 신으시면 됩니다.",
  CLOTHES: "구성품: 옷걸이, 커버",
  JEWELRY: "구성품: 케이스, 보증서",
  WATCH: "구성품: 케이스, 보증서",
  ACCESSORY: "구성품: 박스",
};

const CLOSINGS: Words = [
  "궁금한 점은 채팅으로 편하게 물어보세요.",
  "꼼꼼하게 포장해 드립니다.",
  "평일 오후 3시 전에 결제하시면 그날 보내 드립니다.",
];

/** Writes a listing's description, and returns it with the shops where the item may have been bought. */
export function describeItem(kind: Kind, condition: ItemCondition, random: Random) {
  const { text, shops } = random.pick(ORIGINS);
  const lines = [text, CONDITION_LINES[condition], "", INCLUDED[topKind(kind)], random.pick(CLOSINGS)];
  // `isPresent` compares by identity. The origin for presents must hold the `UNKNOWN` constant
  // itself; an equal array written out there would give false.
  return { description: lines.join("\n"), shops, isPresent: shops === UNKNOWN };
}

export const PLACES = ["강남역 11번 출구", "서울숲역", "한남동 일대", "판교역", "홍대입구역", "부산 센텀시티"] as const;
