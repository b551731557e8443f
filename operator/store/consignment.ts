import type { Routes } from "../http/router";
import { signedInUser } from "../http/session";
import { markup } from "../outside/pages/markup";
import { requestConsignment } from "../world/consignmentRequests";
import { storePage, tellButton } from "./storePage";

/** The app hands the session to its own store's pages as soon as they have loaded. */
const registrationScript = markup`<script>
let token = "";
window.addEventListener("message", ({ data }) => {
  try { token = JSON.parse(data).data.token || token; } catch {}
});
document.querySelector("form").addEventListener("submit", async (event) => {
  event.preventDefault();
  if (!token) return tellApp(JSON.stringify({ key: "LOGIN" }));
  const productId = new FormData(event.target).get("productId");
  const { ok } = await fetch("/web/landing/didirerud/requests/" + productId, {
    method: "POST",
    headers: { authorization: token },
  });
  if (ok) tellApp(JSON.stringify({ key: "BACK_AND_REFETCH" }));
});
</script>`;

export const consignmentRoutes: Routes = {
  "GET /web/landing/didirerud": () =>
    storePage(
      "위탁 판매",
      markup`<h1>사진도 설명도 대신해 드려요</h1><p>보내 주시면 검수하고, 찍고, 팔아 드립니다.</p>
        ${tellButton("위탁 신청하기", { key: "DIDIRERUDREG" }, "main")}${tellButton("돌아가기", { key: "BACK" })}`,
    ),

  "GET /web/landing/didirerud/registration": ({ world }) =>
    storePage(
      "위탁 신청",
      markup`<h1>어떤 상품을 맡기시겠어요?</h1><form><label>모델<select name="productId">${world.products.all.map(
        ({ id, name, designerId }) =>
          markup`<option value="${id}">${world.designers.need(designerId).localizedName} ${name}</option>`,
      )}</select></label><button class="main">신청하기</button></form>
      ${tellButton("돌아가기", { key: "BACK" })}${registrationScript}`,
    ),

  "POST /web/landing/didirerud/requests/:productId"(context) {
    requestConsignment(context.world, signedInUser(context), context.params.productId ?? "");
    return new Response(null, { status: 204 });
  },
};
