/*
 * Turns article objects into pages of the shop. For most paths, the part after /web/ is looked up
 * in a table that gives a header title and an article, and articleMarkup renders the article.
 * Several paths share one article, and some articles come from the documents that are also served
 * by id, so an edit to a text can change several pages. The service guide and the inspection
 * report have their own routes, because one needs a script and no back header and the other needs
 * an item.
 */
import type { Routes } from "../../http/router";
import { markup } from "../../outside/pages/markup";
import type { Item } from "../../world/items";
import { storePage } from "../storePage";
import { type Article, articleMarkup } from "./article";
import { documents } from "./documents";
import { bridgeTools, storePageWithHeader } from "./pageWithHeader";

/**
 * Builds the message that asks the app to open one of its own addresses, in the form that an
 * article's buttons expect.
 */
const link = (deeplink: string) => ({ key: "DEEPLINK", deeplink });

/**
 * The order of the sections matters here, because the app scrolls to one by its index. Position 1
 * means the second section, on seller certification, so inserting a section before it would shift
 * the target. Position 0 is falsy and causes no scrolling, which leaves the page at its start.
 */
const guide: Article = {
  title: "처음이어도 안심하고 거래하세요",
  lead: "찾고, 사고, 파는 모든 과정을 베스크가 함께합니다.",
  sections: {
    구매하기:
      "마음에 드는 상품은 채팅으로 물어보고 바로 결제하세요. 결제 금액은 구매를 확정할 때까지 베스크가 보관하고, 검수 거래를 고르면 정품 검수를 거쳐 배송됩니다.",
    "5단계 판매자 인증":
      "모든 판매자는 본인, 사기 이력, 계좌, 카드, 주소를 차례로 인증합니다. 사기 이력이 있으면 상품을 올릴 수 없습니다.",
    판매하기:
      "판매자 인증을 한 번 마치면 사진과 설명만으로 상품을 등록할 수 있습니다. 직접 팔기 번거롭다면 위탁이나 매입을 신청해 보세요.",
    "놓치지 않기": "하트를 누른 상품은 관심 탭에 모이고, 키워드를 등록해 두면 새 상품이 올라올 때 알려드립니다.",
  },
  buttons: {
    "상품 둘러보기": { key: "LANDING" },
    "판매 시작하기": { key: "SELL" },
    "키워드 알림 설정하기": { key: "KEYWORD" },
    "자주 묻는 질문": { key: "FAQ" },
  },
};

/** Scrolls to the section that the app requests. */
const scrollToSection = markup`<script>
onAppMessage(({ data }) => data?.scrollPosition && document.querySelectorAll("section")[data.scrollPosition]?.scrollIntoView());
</script>`;

/**
 * Three paths below show this article, so its text must fit all of them. It has no buttons, and
 * articleMarkup then uses an empty object.
 */
const cardBenefits: Article = {
  title: "이달의 카드 혜택",
  lead: "결제할 때 카드사를 고르면 자동으로 적용됩니다.",
  sections: {
    "무이자 할부": "5만 원 이상 결제하면 카드사에 따라 2개월부터 무이자 할부를 이용할 수 있습니다.",
    "유의 사항": "법인·체크·선불 카드는 제외되며, 카드사 사정에 따라 일찍 끝날 수 있습니다.",
  },
};

/**
 * Both paths for the selling tips point to this one object, which keeps the two pages identical.
 */
const sellerTips: Article = {
  title: "빨리 팔리는 판매글의 비결",
  lead: "세 가지만 챙겨도 문의가 달라집니다.",
  sections: {
    "밝은 곳에서 찍으세요": "낮의 창가에서 단색 배경에 놓고 정면, 모서리, 안쪽을 빠짐없이 찍어 주세요.",
    "흠집은 먼저 알려주세요": "사용감을 솔직하게 적은 글이 더 빨리 팔리고 검수에서도 문제가 생기지 않습니다.",
    "시세를 확인하세요": "같은 모델의 최근 거래가를 참고하고, 보증서와 더스트백 같은 구성품을 함께 적어 주세요.",
  },
};

/**
 * The sections appear in the order in which they are written, so a new notice belongs where it
 * should be read. A heading made up only of digits would break this, because JavaScript puts
 * integer-like keys first.
 */
const notices: Article = {
  title: "베스크의 새 소식",
  lead: "서비스에서 달라지는 점을 알려드립니다.",
  sections: {
    "분할결제를 시작합니다": "한 주문을 여러 결제수단으로 나눠 낼 수 있습니다. 결제 화면에서 분할결제를 골라 주세요.",
    "공휴일 검수와 정산 안내": "주말과 공휴일에는 베스크랩이 쉽니다. 검수와 정산은 다음 영업일부터 차례로 진행됩니다.",
    "외부 거래 유도에 주의하세요":
      "앱 밖에서 보낸 돈은 보호해 드릴 수 없습니다. 계좌 이체를 요구받으면 채팅방에서 신고해 주세요.",
  },
};

/** By path: the title in the page's header, and the article. */
const pages: Record<string, [name: string, article: Article]> = {
  "landing/terms": ["이용약관", documents["terms-of-service"]],
  "landing/privacy": ["개인정보처리방침", documents["privacy-policy"]],
  "landing/penalty": ["페널티 정책", documents["penalty-policy"]],
  "landing/inspection": ["검수 기준", documents.inspection],
  "landing/notice": ["공지사항", notices],
  // Used while the build has no setting for the address of the payment provider's terms.
  "terms/user": ["전자금융거래 기본약관", documents["terms-of-service"]],
  "terms/brandpay/privacy": ["개인정보 수집 및 이용 동의", documents["privacy-policy"]],
  "terms/brandpay/privacy3": ["개인정보 제3자 제공 동의", documents["privacy-policy"]],
  "landing/cardevent": ["카드 혜택", cardBenefits],
  "landing/cardevent/installment": ["카드 혜택", cardBenefits],
  "landing/cardevent/check": ["카드 혜택", cardBenefits],
  "landing/split-payment": [
    "분할결제",
    {
      title: "여러 결제수단으로 나눠 내세요",
      lead: "카드 한도가 모자라도 괜찮습니다.",
      sections: {
        "이용 방법": "결제 화면에서 분할결제를 고르고, 결제수단마다 낼 금액을 입력해 차례로 결제합니다.",
        "결제를 마치지 못했다면": "제한 시간 안에 전액이 결제되지 않으면 먼저 낸 금액은 자동으로 취소됩니다.",
      },
    },
  ],
  "landing/review": [
    "리뷰 이벤트",
    {
      title: "후기를 남기고 포인트 받으세요",
      lead: "다음 구매자에게 큰 도움이 됩니다.",
      sections: {
        "참여 방법": "구매를 확정한 주문에서 사진과 함께 후기를 작성해 주세요. 포인트는 작성을 마치면 적립됩니다.",
      },
      buttons: { "구매 내역 보기": { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMyBuy", needLogin: true } },
    },
  ],
  "landing/event/challenge": [
    "베스크 챌린지",
    {
      title: "나만의 스타일을 보여주세요",
      lead: "매달 가장 사랑받은 스타일을 소개합니다.",
      sections: { "참여 방법": "아끼는 아이템을 착용한 사진을 스타일에 올리고 브랜드와 모델을 태그해 주세요." },
      buttons: { "스타일 구경하기": { key: "STYLE" } },
    },
  ],
  "landing/popup-store": [
    "팝업스토어",
    {
      title: "팝업스토어를 앱에서 만나세요",
      lead: "매장에 걸렸던 상품을 그대로 옮겨 왔습니다.",
      sections: { "어떤 상품인가요?": "전문가가 고른 명품을 팝업스토어에서와 같은 할인가로 구매할 수 있습니다." },
      buttons: { "팝업스토어 상품 보기": { key: "POPUPLIST", id: "CA20220504B" } },
    },
  ],
  "landing/inviteRedirect": [
    "친구 초대",
    {
      title: "친구가 베스크에 초대했어요",
      lead: "가입하고 초대코드를 입력하면 혜택을 드립니다.",
      sections: { "코드는 어디에 있나요?": "친구가 보낸 메시지의 마지막 줄에 적혀 있습니다." },
      buttons: { "초대코드 입력하기": { key: "INVITE_CODE" } },
    },
  ],
  "tips/sellertips": ["판매 팁", sellerTips],
  // The same page under a path for deep links, because the app opens the sell tab for any link that contains "sell".
  "tips/listing": ["판매 팁", sellerTips],
  "contents/consignment/overview/showroom": [
    "베스크 쇼룸",
    {
      title: "직접 보고, 직접 맡기세요",
      lead: "전문 컨설턴트가 위탁과 매입을 상담해 드립니다.",
      sections: {
        "운영 시간": "화요일부터 일요일까지 오전 11시에서 오후 7시까지 예약제로 운영합니다.",
        "가져오실 것": "상품과 구성품, 신분증을 챙겨 주세요. 상담은 30분쯤 걸립니다.",
      },
      buttons: { "방문 예약 문의하기": link("vesk://channelTalk?currentScreen=true") },
    },
  ],
};

/**
 * A function and not a constant, because the lead names the item. The sections are the same for
 * whichever item is passed in.
 */
const inspectionReport = ({ name, subName }: Item): Article => ({
  title: "정품으로 확인했습니다",
  lead: `${name} ${subName}`,
  sections: {
    "1차 정품 감정 · 합격": "각인, 시리얼, 금속 장식과 바느질이 브랜드의 기준과 일치합니다.",
    "2차 상태 확인 · 합격": "상태와 구성품이 판매글과 같고, 적혀 있지 않은 하자는 없습니다.",
    "개런티 카드": "베스크가 보증하는 정품 개런티 카드를 상품과 함께 보내 드립니다.",
  },
});

/**
 * Has the same shape as an entry in the table of pages, so the handler can unpack either without a
 * branch. With no sections, the page consists of a title, a lead and the button that goes back.
 */
const notFoundPage: [string, Article] = [
  "베스크",
  {
    title: "페이지를 찾을 수 없습니다",
    lead: "끝난 이벤트이거나 주소가 바뀐 페이지입니다.",
    sections: {},
    buttons: { 돌아가기: { key: "BACK" } },
  },
];

/**
 * The wildcard route takes its content from the table, so an ordinary new page needs an entry
 * there and no new route. A page needs its own route only when it depends on data or differs in
 * layout.
 */
export const articleRoutes: Routes = {
  /** The only page above which the app draws its own header. */
  "GET /web/landing/serviceguide": ({ world }) =>
    storePage(guide.title, markup`${articleMarkup(guide)}${bridgeTools(world.origin)}${scrollToSection}`),

  /** The app links here from items that have passed the inspection. */
  "GET /web/inspection-report/:itemId"({ params, world }) {
    // Uses get and not getOrThrow, so that an unknown item id still gives a useful page: the
    // general description of the inspection.
    const item = world.items.get(params.itemId ?? "");
    return storePageWithHeader(
      world.origin,
      "정품 검수",
      articleMarkup(item ? inspectionReport(item) : documents.inspection),
    );
  },

  "GET /web/*"({ params: { rest = "" }, world }) {
    // For /web/landing/notice, rest is "landing/notice", and the pair found gives the title "공지사항"
    // and its article. The comparison is exact, so a longer path under a known one does not match.
    // Searching the entries also ignores inherited names such as "constructor", which a plain
    // property access would find.
    const [name, article] = Object.entries(pages).find(([path]) => path === rest)?.[1] ?? notFoundPage;
    return storePageWithHeader(world.origin, name, articleMarkup(article));
  },
};
