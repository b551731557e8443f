import {
  EnumFAQContent,
  EnumFAQMainCategory,
  EnumFAQSubCategory,
  type FAQBlock,
  type FAQEntry,
} from "@/features/faq/faqModel";

const paragraph = (text: string): FAQBlock => ({ type: EnumFAQContent.Text, text });
const heading = (text: string): FAQBlock => ({ type: EnumFAQContent.Title, text });
const bullets = (...texts: string[]): FAQBlock[] => texts.map((text) => ({ type: EnumFAQContent.Bullet, text }));

const grade = (name: string, condition: string, ...benefits: string[]) => [
  heading(name),
  paragraph(condition),
  ...bullets(...benefits),
];

export const FAQConstants: readonly FAQEntry[] = [
  {
    mainCategory: EnumFAQMainCategory.Sell,
    subCategory: EnumFAQSubCategory.Common,
    title: "판매 수수료는 얼마인가요?",
    contents: [
      paragraph("상품 등록은 무료이며, 수수료는 거래가 완료된 상품에만 부과됩니다."),
      heading("판매 수수료"),
      ...bullets("판매가의 7.7% (VAT 포함), 첫 판매는 무료"),
      paragraph("수수료를 뺀 정산 예정 금액은 판매가를 입력할 때 미리 확인하실 수 있습니다."),
    ],
    appContentNum: 2,
  },
  {
    mainCategory: EnumFAQMainCategory.Sell,
    subCategory: EnumFAQSubCategory.Common,
    title: "판매자 등급과 혜택이 궁금해요.",
    contents: [
      paragraph("판매자 인증을 마치면 White 등급으로 시작하며, 판매 실적에 따라 등급이 올라갑니다."),
      paragraph("등급은 아래 기준으로 매월 1일에 새로 정해집니다."),
      ...bullets("최근 6개월 동안 구매 확정된 판매 건수", "같은 기간의 판매 취소 및 페널티 이력"),
      ...grade("Diamond", "50건 이상 판매", "전담 매니저 배정", "기획전 우선 노출"),
      ...grade("Premium", "30건 이상 판매", "검수 우선 진행", "기획전 참여"),
      ...grade("Platinum", "15건 이상 판매", "우선 상담", "판매자 추천 영역 노출"),
      ...grade("Gold", "5건 이상 판매", "등급 배지 표시", "판매자 전용 이벤트 초대"),
      ...grade("Silver", "1건 이상 판매", "등급 배지 표시"),
    ],
    appContentNum: 3,
  },
  {
    mainCategory: EnumFAQMainCategory.Sell,
    subCategory: EnumFAQSubCategory.Settlement,
    best5: 5,
    title: "판매 대금은 언제 정산되나요?",
    contents: [paragraph("구매자가 구매를 확정하면 영업일 기준 3-5일 안에 등록하신 정산 계좌로 입금됩니다.")],
    appContentNum: 1,
  },
  {
    mainCategory: EnumFAQMainCategory.Consignment,
    subCategory: EnumFAQSubCategory.Common,
    title: "위탁 상품은 판매까지 얼마나 걸리나요?",
    contents: [
      paragraph(
        "브랜드와 모델, 상품 상태에 따라 다르지만 인기 모델은 등록 후 평균 5일 안에 판매됩니다. 위탁 판매 기간은 3개월입니다.",
      ),
    ],
    appContentNum: 5,
  },
  {
    mainCategory: EnumFAQMainCategory.Consignment,
    subCategory: EnumFAQSubCategory.Common,
    title: "위탁 수수료는 얼마인가요?",
    contents: [
      paragraph("브랜드와 모델에 따라 차등 적용되며, 상품이 판매된 경우에만 부과됩니다. (VAT 별도)"),
      { type: EnumFAQContent.ConsignmentFeeTable, text: "" },
    ],
    appContentNum: 6,
  },
  {
    mainCategory: EnumFAQMainCategory.Consignment,
    subCategory: EnumFAQSubCategory.AfterRequest,
    title: "위탁한 상품은 어디에서 판매되나요?",
    contents: [
      paragraph("맡겨주신 상품은 아래 채널에서 동시에 판매됩니다."),
      ...bullets("베스크 앱", "베스크 스마트스토어", "제휴몰 오라델", "베스크쇼룸"),
    ],
    appContentNum: 4,
  },
];
