/*
 * Supplies the text for a brand's page: a handwritten one if there is one, otherwise a sentence
 * built from the brand's first two lines and its Korean name.
 */
import type { Brand } from "./brands";

/**
 * The keys must equal `Brand.name` exactly, including case and spaces.
 */
const DESCRIPTIONS: Record<string, string> = {
  CHANEL:
    "검정과 베이지, 트위드와 체인. 편안해야 우아합니다. 그 생각 하나에서 출발한 파리의 하우스입니다.\n\n퀼팅 플랩백은 해가 바뀌어도 찾는 이가 줄지 않아, 가죽과 금장의 상태에 따라 값이 크게 달라집니다. 모서리의 마모와 체인의 도금을 사진으로 꼭 살펴보세요.",
  HERMES:
    "마구를 짓던 바느질로 가방을 만듭니다. 한 사람의 장인이 처음부터 끝까지 한 점을 맡습니다.\n\n매장에서 만나기 어려운 색과 크기를 베스크에서 찾아보세요. 각인의 연도와 구성품은 상품 설명에 적혀 있습니다.",
  "LOUIS VUITTON":
    "여행 트렁크에서 시작해 매일 드는 가방이 된 캔버스. 손잡이 가죽이 꿀빛으로 익어 가는 것도 이 하우스의 멋입니다.",
  DIOR: "허리선 하나로 시대를 바꾼 쿠튀르 하우스.",
};

/** The text of the brand's page. Undefined for brands with only one product line. */
export function brandDescription({ name, localizedName, lines }: Brand): string | undefined {
  // Checked before the lookup, so even a handwritten text needs two lines.
  const [first, second] = lines;
  if (!first || !second) return undefined;
  return (
    DESCRIPTIONS[name] ??
    `${first[0]}부터 ${second[0]}까지, 오래 사랑받아 온 ${localizedName}의 대표 모델을 한자리에 모았습니다. 상태와 가격을 견주어 보고 마음에 드는 한 점을 골라보세요.`
  );
}
