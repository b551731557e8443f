/*
 * Serves the questions with a search that runs entirely in the page. The server sends all
 * questions, and the script hides those whose text lacks the query. The recent searches live in
 * the app: the page asks for them on loading, and reports additions and deletions as messages. It
 * redraws the chips only when the app sends the list, so a deleted chip stays visible until then.
 */
import type { Routes } from "../../http/router";
import { markup } from "../../outside/pages/markup";
import { messageButton } from "../storePage";
import { storePageWithHeader } from "./pageWithHeader";

/**
 * Each question is at once the key, the visible summary and the element's id. A link can open one
 * by putting the question after the "#", so rewording it breaks such links. The same object
 * supplies the sections of the FAQ document.
 */
export const questions = {
  "구매 확정은 언제 하나요?":
    "상품을 받아 확인한 뒤 주문 상세에서 구매를 확정해 주세요. 확정 전까지 결제 금액은 베스크가 보관합니다.",
  "주문을 취소하고 환불받고 싶어요.":
    "판매자가 상품을 보내기 전이라면 채팅으로 취소를 요청할 수 있습니다. 환불은 결제한 수단으로 영업일 기준 3-5일 안에 이루어집니다.",
  "정품 검수는 얼마나 걸리나요?":
    "상품이 베스크랩에 도착한 날부터 영업일 기준 3일 안에 끝나며, 합격한 상품은 바로 발송됩니다.",
  "판매 수수료는 얼마인가요?": "판매가의 7.7%이며 거래가 완료된 상품에만 부과됩니다. 첫 판매는 무료입니다.",
  "판매자 인증은 왜 필요한가요?":
    "사기 거래를 막고 판매 대금을 본인에게 정확히 정산하기 위해서입니다. 처음 판매할 때 한 번만 하면 됩니다.",
  "판매자 등급과 혜택이 어떻게 되나요?":
    "최근 6개월의 판매 실적으로 매월 1일에 정해집니다. 인증을 마치면 White 등급이고, 1건부터 Silver, 5건부터 Gold, 15건부터 Platinum, 30건부터 Premium, 50건부터 Diamond 등급입니다. 등급이 오르면 배지, 우선 상담, 기획전 참여 같은 혜택이 늘어납니다.",
  "판매글의 사진을 바꾸고 싶어요.":
    "사진 위조를 막기 위해 등록한 사진은 바꿀 수 없습니다. 판매글을 삭제한 뒤 새로 등록하거나 고객센터에 문의해 주세요.",
  "판매 대금은 언제 정산되나요?": "구매가 확정되면 영업일 기준 3-5일 안에 등록하신 정산 계좌로 입금됩니다.",
  "위탁과 매입은 어떻게 다른가요?":
    "위탁은 상품이 판매된 뒤 수수료를 빼고 정산하고, 매입은 베스크가 바로 사들여 1영업일 안에 정산합니다.",
  "위탁 운송장 등록 기한이 지났어요.":
    "신청 후 2일이 지나면 접수가 마감됩니다. 같은 상품으로 다시 신청하실 수 있습니다.",
};

/** Filters the questions. The app stores the recent searches. */
const search = markup`<script>
const field = document.getElementById("query");
function filterQuestions(query) {
  field.value = query;
  const all = [...document.querySelectorAll(".question")];
  for (const question of all) question.hidden = !question.textContent.includes(query);
  document.getElementById("nothing").hidden = all.some(({ hidden }) => !hidden);
}
function chipButton(text, label, onclick) {
  return Object.assign(document.createElement("button"), { textContent: text, ariaLabel: label, onclick });
}
field.oninput = () => field.value || filterQuestions("");
field.form.onsubmit = (event) => {
  event.preventDefault();
  filterQuestions(field.value.trim());
  if (field.value) postToApp(JSON.stringify({ key: "ADD_FAQ_SEARCH_KEYWORDS", keyword: field.value }));
};
onAppMessage(({ FAQ_SEARCH_KEYWORDS: keywords }) => keywords && document.getElementById("recent").replaceChildren(
  ...keywords.map((keyword) => {
    const chip = document.createElement("span");
    chip.append(
      chipButton(keyword, keyword, () => filterQuestions(keyword)),
      chipButton("×", keyword + " 삭제", () => postToApp(JSON.stringify({ key: "DELETE_FAQ_SEARCH_KEYWORDS", keyword }))),
    );
    return chip;
  }),
));
postToApp(JSON.stringify({ key: "GET_FAQ_SEARCH_KEYWORDS" }));
const linkedQuestion = document.getElementById(decodeURIComponent(location.hash.slice(1)));
if (linkedQuestion) linkedQuestion.open = true;
</script>`;

/**
 * The script comes last because it looks up the search field and the linked question as soon as it
 * runs. Typing does not filter until the form is submitted, except that emptying the field shows
 * everything again. A query of spaces is trimmed to nothing, which matches all questions and is
 * not stored. The search covers the answers too, because textContent includes them, and it
 * distinguishes upper and lower case.
 */
export const faqRoutes: Routes = {
  "GET /web/faq": ({ world }) =>
    storePageWithHeader(
      world.origin,
      "자주 묻는 질문",
      markup`<h1>무엇이 궁금하세요?</h1><p class="lead">많이 물어보시는 내용을 모았습니다.</p>
      <form><input id="query" type="search" aria-label="질문 검색" placeholder="검색어를 입력해 주세요"></form>
      <div id="recent" class="chips"></div>
      ${Object.entries(questions).map(([question, answer]) => markup`<details class="question" id="${question}"><summary>${question}</summary><p>${answer}</p></details>`)}
      <p id="nothing" class="lead" hidden>검색 결과가 없습니다.</p>
      ${messageButton("고객센터에 문의하기", { key: "DEEPLINK", deeplink: "vesk://channelTalk?currentScreen=true" }, "plain")}${search}`,
    ),
};
