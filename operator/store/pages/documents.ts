/*
 * Keeps the texts of the shop's documents and serves them by id, next to a fixed page for
 * partners. A request picks an article, articleMarkup renders it, and storePage wraps the result.
 * The same objects are used by the article pages under other paths, and the questions come from
 * the FAQ page, so each text has a single source. Because the object is checked with "satisfies"
 * and not annotated, its exact keys stay known to the compiler. Renaming a document therefore
 * fails to compile where it is used by name, but addresses that contain the old id simply stop
 * matching.
 */
import type { Routes } from "../../http/router";
import { markup } from "../../outside/pages/markup";
import { withSeparateOrigin } from "../../outside/pages/page";
import { storePage } from "../storePage";
import { type Article, articleMarkup } from "./article";
import { questions } from "./faq";

/** The shop's documents on an external site, by the ids that the app's settings contain. */
export const documents = {
  "terms-of-service": {
    title: "서비스 이용약관",
    lead: "베스크와 회원 사이의 권리와 의무를 정합니다.",
    sections: {
      "제1조 (목적)":
        "이 약관은 회사가 운영하는 중고 명품 거래 서비스의 이용 조건과 절차를 정하는 것을 목적으로 합니다.",
      "제2조 (회사의 역할)":
        "회사는 회원 간 거래를 중개하며, 결제 대금은 구매가 확정될 때까지 회사가 보관합니다. 위탁·매입 상품은 회사가 직접 판매합니다.",
      "제3조 (금지 행위)":
        "가품이나 도난품의 등록, 외부 거래 유도, 타인의 계정 사용은 금지되며 적발 시 이용이 제한됩니다.",
      "제4조 (탈퇴)": "진행 중인 거래와 미납 페널티가 없는 회원은 설정에서 언제든지 탈퇴할 수 있습니다.",
    },
  },
  "privacy-policy": {
    title: "개인정보처리방침",
    lead: "거래에 꼭 필요한 정보만 받고, 쓰임이 끝나면 지웁니다.",
    sections: {
      "수집하는 항목": "가입할 때 닉네임과 휴대폰 번호를, 거래할 때 배송지와 정산 계좌를 받습니다.",
      "이용 목적": "본인 확인, 상품 배송, 대금 정산과 분쟁 처리에만 사용합니다.",
      "보관 기간": "탈퇴하면 바로 파기합니다. 다만 계약과 결제 기록은 법령에 따라 5년 동안 보관합니다.",
    },
  },
  "marketing-consent": {
    title: "마케팅 정보 수신 동의",
    lead: "동의하지 않아도 서비스를 이용할 수 있습니다.",
    sections: {
      "보내드리는 내용": "쿠폰과 이벤트, 관심 브랜드의 입고 소식을 앱 알림과 문자로 알려드립니다.",
      "동의 철회": "알림 설정에서 언제든지 철회할 수 있습니다. 거래에 관한 알림은 동의와 관계없이 발송됩니다.",
    },
  },
  faq: { title: "자주 묻는 질문", lead: "많이 물어보시는 내용을 모았습니다.", sections: questions },
  "penalty-policy": {
    title: "페널티 정책",
    lead: "약속을 지키는 거래를 위해 판매자에게 적용됩니다.",
    sections: {
      "판매 취소와 미발송": "결제가 끝난 거래를 취소하거나 기한 안에 운송장을 등록하지 않으면 페널티가 부과됩니다.",
      "검수 불합격": "가품으로 판정되거나 상품이 판매글과 다르면 거래가 취소되고 페널티가 부과됩니다.",
      납부: "페널티를 납부하기 전에는 새 상품을 등록할 수 없습니다. 금액은 해당 거래의 상세 화면에서 확인할 수 있습니다.",
    },
  },
  inspection: {
    title: "정품 검수 안내",
    lead: "베스크랩의 전문 검수자가 두 번 확인합니다.",
    sections: {
      "1차 정품 감정": "각인, 시리얼, 내장 칩, 금속 장식과 바느질을 브랜드별 기준과 대조합니다.",
      "2차 상태 확인": "판매글의 설명과 구성품을 실물과 비교하고 SS부터 V까지의 등급을 정합니다.",
      "불합격한 경우": "거래는 취소되고 결제 금액은 전액 환불됩니다.",
    },
  },
  "consignment-contract": {
    title: "위탁 판매 계약서",
    lead: "위탁자와 베스크는 아래와 같이 계약합니다.",
    sections: {
      "판매 기간":
        "판매를 확정한 날부터 3개월입니다. 기간이 끝나면 7일 안에 반송과 판매 유지 중 하나를 고를 수 있습니다.",
      "수수료와 정산": "수수료는 브랜드와 모델에 따라 정해지며, 구매가 확정되면 수수료를 뺀 금액을 정산합니다.",
      "중도 반환": "판매 기간이 끝나기 전에 반환을 요청하면 촬영과 보관에 든 비용이 위약금으로 청구됩니다.",
    },
  },
  "seller-grades": {
    title: "판매자 등급별 혜택",
    lead: "최근 6개월의 판매 실적으로 매월 1일에 정해집니다.",
    sections: {
      "Diamond · 50건 이상": "전담 매니저가 배정되고 기획전에 먼저 노출됩니다.",
      "Premium · 30건 이상": "검수가 먼저 진행되고 기획전에 참여할 수 있습니다.",
      "Platinum · 15건 이상": "우선 상담을 받고 판매자 추천 영역에 노출됩니다.",
      "Gold · 5건 이상": "등급 배지가 표시되고 판매자 전용 이벤트에 초대됩니다.",
      "Silver · 1건 이상": "등급 배지가 표시됩니다. 인증만 마친 판매자는 White 등급입니다.",
    },
  },
  "coupon-policy": {
    title: "쿠폰 이용 정책",
    lead: "쿠폰은 주문마다 한 장 사용할 수 있습니다.",
    sections: {
      "사용 조건": "쿠폰마다 최소 주문 금액과 사용 기한이 다릅니다. 다른 회원에게 넘기거나 현금으로 바꿀 수 없습니다.",
      "취소와 환불": "주문이 취소되면 기한이 남은 쿠폰은 쿠폰함으로 돌아옵니다.",
    },
  },
} satisfies Record<string, Article>;

/**
 * The empty sections are there because Article requires the field. The page then shows just the
 * title and the lead.
 */
const notFoundArticle: Article = {
  title: "문서를 찾을 수 없습니다",
  lead: "삭제되었거나 주소가 바뀐 문서입니다.",
  sections: {},
};

/**
 * The partner route ignores the rest of the path and gives the same page for all addresses below
 * /partner/.
 */
export const documentRoutes: Routes = {
  "GET /documents/:id"({ params }) {
    // Comparing against the entries accepts an arbitrary string from the path, whereas indexing
    // the object would need one of its known keys. For "faq" the pair's second element is the
    // article, and an id without a match leads to the article above.
    const article: Article = Object.entries(documents).find(([id]) => id === params.id)?.[1] ?? notFoundArticle;
    // withSeparateOrigin takes the finished response, so it has to be the outermost call.
    return withSeparateOrigin(storePage(article.title, articleMarkup(article)));
  },

  "GET /partner/*": () =>
    storePage(
      "파트너 센터",
      markup`<h1>파트너 센터</h1><p class="lead">제휴 매장이 준비한 소식을 곧 전해드립니다.</p>`,
    ),
};
