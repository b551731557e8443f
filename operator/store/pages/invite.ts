/*
 * Serves one invitation page for members and visitors alike. The server does not look up the user,
 * so it sends the blocks for both, and the script switches between them when the app reports who
 * is signed in.
 */
import type { Routes } from "../../http/router";
import { markup } from "../../outside/pages/markup";
import { messageButton } from "../storePage";
import { articleMarkup } from "./article";
import { storePageWithHeader } from "./pageWithHeader";

/** Shows the user's own code. The app sends the user, or null for a visitor. */
const showOwnCode = markup`<script>
onAppMessage(({ data: user }) => {
  if (user !== null && !user?.id) return;
  document.getElementById("member").hidden = !user;
  document.getElementById("visitor").hidden = Boolean(user);
  document.getElementById("code").textContent = user?.inviteCode ?? "";
});
</script>`;

const invitation = articleMarkup({
  title: "친구를 초대하고 함께 혜택 받으세요",
  lead: "친구가 내 초대코드를 입력하면 두 사람 모두에게 혜택을 드립니다.",
  sections: {
    "이렇게 참여해요":
      "초대코드를 친구에게 보내 주세요. 코드 입력은 계정마다 한 번만 할 수 있고, 초대는 몇 번이든 할 수 있습니다.",
  },
});

/**
 * The member section starts hidden, so the page suits a visitor until a message arrives. The
 * script ignores data that is neither null nor an object with an id, so that other messages from
 * the app do not change the view.
 */
export const inviteRoutes: Routes = {
  "GET /web/invite": ({ world }) =>
    storePageWithHeader(
      world.origin,
      "친구 초대",
      markup`${invitation}
      <section id="member" hidden><h2>나의 초대코드</h2><p id="code" class="sum"></p>
        ${messageButton("친구에게 공유하기", { key: "INVITE_SHARE" }, "main")}${messageButton("초대코드 복사하기", { key: "INVITE_COPY" }, "plain")}</section>
      <div id="visitor">${messageButton("로그인하고 초대코드 받기", { key: "INVITE_LOGIN" }, "main")}</div>
      ${messageButton("받은 초대코드 입력하기", { key: "INVITE_CODE" }, "plain")}${showOwnCode}`,
    ),
};
