interface BrandRate {
  brand: string;
  model: string;
  rate: string;
}

interface OtherRate {
  custom: string;
  rate: string;
}

export type CommissionRate = BrandRate | OtherRate;

/** Only for display. The server calculates the commission of a request. */
const CONSIGNMENT_RATE_TABLE_DATA: readonly { type: "title" | "content"; value: CommissionRate }[] = [
  { type: "title", value: { brand: "브랜드", model: "모델", rate: "수수료" } },
  { type: "content", value: { rate: "3.5%", brand: "에르메스", model: "벌킨, 켈리 2024년 W각인" } },
  { type: "content", value: { rate: "7%", brand: "에르메스", model: "벌킨, 켈리 2024년 W각인 제외 모든 각인" } },
  {
    type: "content",
    value: {
      rate: "7%",
      brand: "롤렉스, 예거 르쿨트르, 오메가, 파네라이, 브레게, IWC, 위블로, 오데마피게, 파텍필립",
      model: "전모델",
    },
  },
  {
    type: "content",
    value: { rate: "10%", brand: "에르메스", model: "가든파티, 피코탄, 린디, 콘스탄스, 에블린, 볼리드" },
  },
  { type: "content", value: { rate: "10%", brand: "샤넬", model: "베니티, 가브리엘, 코코핸들, 클래식" } },
  { type: "content", value: { rate: "10%", brand: "디올", model: "레이디백" } },
  { type: "content", value: { rate: "10%", brand: "까르띠에", model: "러브" } },
  { type: "content", value: { rate: "10%", brand: "반클리프 아펠", model: "알함브라, 빼를리" } },
  {
    type: "content",
    value: { rate: "13%", custom: "그 외 모든 브랜드 가방, 스몰레더굿즈, 주얼리, 시계, 잡화, 액세서리" },
  },
  { type: "content", value: { rate: "15%", custom: "그 외 모든 브랜드 의류, 신발, 안경, 선글라스, 모자" } },
];

const rates = CONSIGNMENT_RATE_TABLE_DATA.filter(({ type }) => type === "content").map(({ value }) => value);

export const rateGroups = [...new Set(rates.map(({ rate }) => rate))].map((rate) => ({
  rate,
  rows: rates.filter((row) => row.rate === rate),
}));
