/*
 * Takes consignment requests through an introduction, a form and an endpoint. The introduction's
 * button sends a message to the app, and the form page waits for the app to send a token. On
 * submit, the script posts the chosen product's id with that token in the authorization header.
 * The endpoint finds the user through signedInUser and passes both on to requestConsignment. On
 * success the script sends BACK_AND_REFETCH, and otherwise it shows the failure text and enables
 * the button again.
 */
import type { Routes } from "../http/router";
import { signedInUser } from "../http/session";
import { markup } from "../outside/pages/markup";
import { listingsOf, requestConsignment } from "../world/consignmentRequests";
import type { World } from "../world/world";
import { articleMarkup } from "./pages/article";
import { storePageWithHeader } from "./pages/pageWithHeader";

/**
 * Built once when the module loads, because nothing in it depends on the world or the user.
 */
const introduction = articleMarkup({
  title: "사진도 설명도 대신해 드려요",
  lead: "보내 주시면 검수하고, 찍고, 팔아 드립니다.",
  sections: {
    "1. 신청하고 보내기": "모델을 골라 신청한 뒤 2일 안에 택배로 보내고 앱에 운송장 번호를 입력해 주세요.",
    "2. 견적 받고 결정하기":
      "검수가 끝나면 최종 견적을 알려드립니다. 마음에 들지 않으면 비용 없이 돌려받을 수 있습니다.",
    "3. 정산받기": "위탁은 구매가 확정된 뒤에, 매입은 1영업일 안에 정산됩니다.",
  },
  buttons: { "위탁 신청하기": { key: "DIDIRERUDREG" } },
});

/** The app sends the access token to the shop's own pages as soon as they have loaded. */
const registrationScript = markup`<script>
let token = "";
const form = document.querySelector("form");
const submitButton = form.querySelector("button");
onAppMessage(({ data }) => {
  if (!data?.codePushVersion) return;
  token = data.token ?? "";
  submitButton.textContent = token ? "신청하기" : "로그인하고 신청하기";
  submitButton.disabled = false;
});
form.addEventListener("submit", async (event) => {
  event.preventDefault();
  if (!token) return postToApp(JSON.stringify({ key: "LOGIN" }));
  submitButton.disabled = true;
  const address = "/web/landing/didirerud/requests/" + new FormData(form).get("productId");
  const answer = await fetch(address, { method: "POST", headers: { authorization: token } }).catch(() => undefined);
  if (answer?.ok) return postToApp(JSON.stringify({ key: "BACK_AND_REFETCH" }));
  document.getElementById("failure").hidden = false;
  submitButton.disabled = false;
});
</script>`;

/**
 * Offers only products that have at least one listing, grouped in the order of the designers.
 */
function modelChoices(world: World) {
  const accepted = world.products.all.filter(({ id }) => listingsOf(world, id).length > 0);
  return world.designers.all.map(({ id: designerId, localizedName }) => {
    const models = accepted.filter((product) => product.designerId === designerId);
    const options = models.map(({ id, name }) => markup`<option value="${id}">${localizedName} ${name}</option>`);
    // A designer without accepted models yields false instead of a group, which avoids an empty
    // heading in the list.
    return models.length > 0 && markup`<optgroup label="${localizedName}">${options}</optgroup>`;
  });
}

/**
 * The form's button starts disabled and the script enables it when the app's message arrives,
 * since before that the page cannot tell a visitor from a signed-in user. The first option has an
 * empty value, so "required" makes the browser hold back the form until a model is chosen.
 */
export const consignmentRoutes: Routes = {
  "GET /web/landing/didirerud": ({ world }) => storePageWithHeader(world.origin, "위탁 판매", introduction),

  "GET /web/landing/didirerud/registration": ({ world }) =>
    storePageWithHeader(
      world.origin,
      "위탁 / 매입 신청",
      markup`<h1>어떤 상품을 맡기시겠어요?</h1><p class="lead">검수가 끝난 뒤 견적을 보고 판매 여부를 정하시면 됩니다.</p>
      <form><section><label>브랜드와 모델<select name="productId" required><option value="">선택해 주세요</option>${modelChoices(world)}</select></label>
      <p class="hint">신청하신 뒤 2일 안에 선불 택배로 보내 주세요.</p></section>
      <p id="failure" class="zone" role="alert" hidden>신청하지 못했습니다. 잠시 후 다시 시도해 주세요.</p>
      <button class="main" disabled>신청하기</button></form>${registrationScript}`,
    ),

  "POST /web/landing/didirerud/requests/:productId"(context) {
    requestConsignment(context.world, signedInUser(context), context.params.productId ?? "");
    // The script looks only at whether the answer is ok, so an empty body is enough.
    return new Response(null, { status: 204 });
  },
};
