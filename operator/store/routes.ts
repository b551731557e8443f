import { json, type Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { brandPayRoutes } from "./brandPay";
import { catalogueRoutes } from "./catalogue";
import { consignmentRoutes } from "./consignment";
import { appMessages } from "./messages";
import { quickTransferRoutes } from "./quickTransfer";
import { storePage, tellButton } from "./storePage";

const DAY = 86_400_000;

const TITLES: Record<string, string> = {
  faq: "자주 묻는 질문",
  invite: "친구 초대",
  "landing/serviceguide": "서비스 이용 방법",
  "landing/cardevent": "카드 혜택",
  "landing/review": "리뷰 이벤트",
  "tips/sellertips": "판매 잘하는 방법",
};

/** The deal behind an advertisement, for whoever installs the app because of it. */
function promotions(origin: string) {
  const promotion = {
    open: true,
    expiredAt: Date.now() + 30 * DAY,
    promotionCode: "WELCOME",
    modalImageUrl: `${origin}/media/BANNER/images/BN0000000002`,
    channel: "magazine",
  };
  return { magazine: promotion };
}

/** The shop's web pages, as far as the app opens them. */
export const storeRoutes: Routes = {
  ...brandPayRoutes,
  ...quickTransferRoutes,
  ...consignmentRoutes,
  ...catalogueRoutes,

  /** Any other page offers all that a page can ask of the app, and shows what it receives. */
  "GET /web/*": ({ params: { rest = "" }, world }) =>
    storePage(
      TITLES[rest] ?? rest,
      markup`<h1>${TITLES[rest] ?? "베스크 웹"}</h1><p class="hint">/${rest}</p>
        <section><h2>앱에서 받은 메시지</h2><pre id="received"></pre></section>
        <section><h2>앱에 보내기</h2>${appMessages(world.origin).map((message) => tellButton(message.key, message))}</section>`,
    ),

  "GET /store/:platform": ({ params }) =>
    storePage("앱 스토어", markup`<h1>베스크</h1><p>${params.platform === "ios" ? "App Store" : "Google Play"}</p>`),

  "GET /functions/appServerlessData"({ world }) {
    const table = promotions(world.origin);
    return json({ body: JSON.stringify({ showExternalNoticeModal: { dev: table, prod: table } }) });
  },
};
