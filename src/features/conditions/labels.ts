import type { ItemConditionEnum } from "@/api/graphql/enums";

/** The grades that a seller can choose, the best first. */
export const grades: readonly ItemConditionEnum[] = ["SS", "S", "A", "B", "V"];

const unknown = "???";

export const ItemConditionLabels: Record<ItemConditionEnum, string> = {
  SS: "새 상품",
  S: "상태 최상",
  A: "상태 양호",
  B: "상태 보통",
  V: "빈티지",
  UNKNOWN: unknown,
  C: unknown,
  D: unknown,
};

export const ItemConditionSubtitles: Record<ItemConditionEnum, string[]> = {
  SS: ["미사용 새 상품"],
  S: ["1-2회 실착한 정도의 상태", "눈에 띄는 사용감 또는 오염 없음"],
  A: ["10회 이내 실착한 정도의 상태", "미세한 사용감 또는 오염 있음"],
  B: ["10회 이상 실착한 정도의 상태", "자연스러운 사용감 또는 오염 있음"],
  V: ["발매된 지 10년 이상 지났거나, 현재 단종되어 구할 수 없는 상품"],
  UNKNOWN: [unknown],
  C: [unknown],
  D: [unknown],
};
