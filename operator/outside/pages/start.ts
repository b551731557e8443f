/*
 * Builds the operator's start page, from which a developer signs people out, sends pushes, edits
 * remote documents and causes network failures. Its forms have no `method`, so the submit handler
 * of `page` leaves them alone; they carry `data-send`, a method and a path, or `data-document`
 * instead. Sections that don't depend on the world are built once when the module loads, while the
 * people and the chat are rendered for each request.
 */
import type { Routes } from "../../http/router";
import type { LocalWorld } from "../../localWorld";
import { documentPaths } from "../initialDocuments";
import { type Markup, markup } from "./markup";
import { englishNote, staffPage } from "./staffPage";
import { startScript } from "./startScript";

/**
 * Choices of the filter above the reports. An option without a value uses its text, so these names
 * are also the values.
 */
const SINKS = [
  "analytics",
  "monitoring",
  "marketing",
  "attribution",
  "performance",
  "push",
  "facebook",
  "customerChat",
];

/**
 * Looks up each prepared person's current names in the users. A prepared person without a user
 * makes the whole page fail, because `getOrThrow` throws.
 */
function people({ preparedPeople, users }: LocalWorld): Markup {
  return markup`<section><h2>로그인할 수 있는 사람</h2>${englishNote("The users to sign in as: a buyer, a seller and a new user.")}
${preparedPeople.map(({ userId, description }) => {
  const { nickname, name } = users.getOrThrow(userId);
  return markup`<p><strong>${nickname}</strong> (${name})<br><span class="hint">${description}</span></p>`;
})}
<p class="hint">앱에서 네이버, 카카오, Apple 로그인을 누르면 고를 수 있습니다.</p>
<form data-send="DELETE /operator/sessions"><button>모두 로그아웃</button><output></output></form></section>`;
}

/**
 * The codes are plain text for the developer to copy; changing them here changes nothing else.
 * Each button has a form of its own because a form carries a single `data-send`, and its own
 * `output` beside it.
 */
const events = markup`<section><h2>이벤트</h2>${englishNote("Codes to try. The buttons end the lucky draw, start the next one, and show or hide a popup banner.")}
<p>쿠폰 코드 <strong>THANKYOU</strong>, <strong>PACKWELCOME</strong><br>포인트 코드 <strong>WELCOME2024</strong></p>
<div class="row">
<form data-send="POST /operator/lucky-draw/end"><button>럭키드로우 마감</button><output></output></form>
<form data-send="POST /operator/lucky-draw/next"><button>다음 드로우 시작</button><output></output></form>
</div>
<div class="row">
<form data-send="PUT /operator/greeting"><button>첫 화면 배너 걸기</button><output></output></form>
<form data-send="DELETE /operator/greeting"><button>배너 내리기</button><output></output></form>
</div></section>`;

/**
 * `data` starts as an empty object, so the field holds valid JSON even if it isn't touched. The
 * empty `arrival` is the first option and thus the default, which leaves the app's state as it is.
 */
const push = markup`<section><h2>푸시 보내기</h2>${englishNote("Sends a push to every app that is open.")}
<form data-send="POST /operator/push">
<label>제목<input name="title" value="좋아요한 상품의 가격이 내렸어요"></label>
<label>내용<input name="body" value="지금 확인해 보세요."></label>
<label>열 링크<input name="deeplink" value="vesk://notifications"></label>
<label>다른 데이터 (JSON)<textarea name="data">{}</textarea></label>
<label>앱의 상태<select name="arrival">
<option value="">지금 그대로</option>
<option value="foreground">앱을 쓰는 중에 도착</option>
<option value="background">앱이 뒤에 있을 때 도착</option>
<option value="tap">알림을 눌러서 앱을 엶</option>
</select></label>
<button class="main">보내기</button><output></output>
</form></section>`;

const marketingPush = markup`<section><h2>마케팅 푸시 보내기</h2>${englishNote("Sends a push of the marketing service, as if it was tapped.")}
<form data-send="POST /operator/marketing-push">
<label>제목<input name="title" value="이번 주의 기획전"></label>
<label>열 링크<input name="url" value="vesk://search"></label>
<button class="main">보내기</button><output></output>
</form></section>`;

const attributionLink = markup`<section><h2>유입 링크로 들어오기</h2>${englishNote("Opens the app as a short link would.")}
<form data-send="POST /operator/attribution-link">
<label>링크 값 (JSON)<textarea name="data">{ "deepLink": "vesk%3A%2F%2Fsearch" }</textarea></label>
<label>설치<select name="isDeferred">
<option value="">이미 설치된 앱을 열었음</option>
<option value="yes">링크를 누른 뒤 앱을 설치했음</option>
</select></label>
<button class="main">들어오기</button><output></output>
</form></section>`;

/**
 * The options are the known document paths, and the text of the chosen one is the value of `path`.
 * The delete button needs `type="button"`, since a plain button would submit the form like the
 * save button.
 */
const documents = markup`<section><h2>원격 문서</h2>${englishNote("Remote switches and banners. The app reads them when it starts.")}
<form data-document>
<label>문서<select name="path">${documentPaths.map((path) => markup`<option>${path}</option>`)}</select></label>
<label>내용 (JSON)<textarea name="fields" rows="14"></textarea></label>
<button class="main">저장</button><button type="button" data-delete>문서 없애기</button><output></output>
<p class="hint">앱은 시작할 때 문서를 읽습니다. 바꾼 뒤 앱을 다시 여세요.</p>
</form></section>`;

/**
 * Empty fields have meanings of their own, given by the placeholders: no `times` means until it is
 * ended, and no `path` means all addresses. For `fail`, 0 is a dropped connection, so it must not
 * be treated like an empty field. Ending the failure is another request and has its own form.
 */
const network = markup`<section><h2>네트워크 장애</h2>${englishNote("Delays answers, or makes requests fail.")}
<form data-send="POST /operator/network">
<div class="row">
<label>지연 (ms)<input name="delay" type="number" min="0" value="0"></label>
<label>실패할 상태 코드<input name="fail" type="number" placeholder="0은 연결 끊김"></label>
<label>횟수<input name="times" type="number" min="1" placeholder="계속"></label>
<label>주소에 든 말<input name="path" placeholder="모든 주소"></label>
</div>
<button class="main">장애 일으키기</button><output></output>
</form>
<form data-send="DELETE /operator/network"><button>장애 끝내기</button><output></output></form></section>`;

/**
 * Shows the last 20 entries of the log in their stored order; of 25 entries, the 6th to the 25th.
 * Staff messages get a fixed label and others the sender's name. The section shows the log as it
 * was when the page was rendered.
 */
const customerChat = ({
  outside,
}: LocalWorld) => markup`<section><h2>고객센터 문의</h2>${englishNote("Messages of the customer chat.")}
${outside.customerChat.log.slice(-20).map(({ name, from, text }) => markup`<p>${from === "staff" ? "상담원" : name}: ${text}</p>`)}
${outside.customerChat.log.length === 0 && markup`<p class="hint">아직 없습니다.</p>`}</section>`;

const reset = markup`<section><h2>처음으로</h2>${englishNote("Resets the shop to its initial data.")}
<p class="hint">상점을 처음 상태로 되돌리고 모두 로그아웃합니다.</p>
<form data-send="POST /operator/reset"><button>초기화</button><output></output></form></section>`;

/**
 * The list is empty in the HTML and has to be filled in the browser. The select stands outside any
 * form and is found by its id. `aria-live="off"` keeps screen readers from announcing each change
 * of the list.
 */
const reports = markup`<section><h2>앱이 보낸 보고</h2>${englishNote("What the app has reported to outside services, newest first.")}
<label>서비스<select id="sink"><option value="">모두</option>${SINKS.map((sink) => markup`<option>${sink}</option>`)}</select></label>
<div id="reports" aria-live="off"></div></section>`;

/**
 * The sections flow down the first column and then the second, in the order of the array. The
 * script comes last, so that the forms and the report list already exist when it runs.
 */
export const startRoutes: Routes = {
  "GET /operator": ({ world }) =>
    staffPage(
      "/operator",
      "The local operator simulates the shop's servers and the outside services. The pages above continue orders and consignments, and make a seller's certification fail.",
      markup`<div class="columns">${[people(world), events, push, marketingPush, attributionLink, documents, network, reset, customerChat(world)]}</div>
${reports}
<script>${startScript}</script>`,
    ),
};
