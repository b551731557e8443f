/*
 * Lets a buyer pay for a purchase by bank transfer. The page announces that it has loaded, and the
 * app answers with the purchase and the user. Pressing the pay button posts the purchase's id with
 * the user's access token, and the script reports the result to the app as a success or failure
 * message.
 */
import type { Routes } from "../http/router";
import { signedInUser } from "../http/session";
import { markup } from "../outside/pages/markup";
import { requireOwnPurchase } from "../world/ordering";
import { receiveMoney } from "../world/paying";
import { messageButton, storePage } from "./storePage";

/** The page requests the purchase once, after loading. The app treats a second request as a cancellation. */
const transferScript = markup`<script>
let purchase, user;
window.addEventListener("message", ({ data }) => {
  try { ({ purchase, user } = JSON.parse(data)); } catch { return; }
  if (purchase) document.getElementById("sum").textContent = purchase.payAmount.toLocaleString("ko-KR") + "원";
});
document.getElementById("pay").addEventListener("click", async () => {
  const { ok } = await fetch("/web/toss/quick-transfer/payments/" + purchase.id, {
    method: "POST",
    headers: { authorization: user.accessToken },
  }).catch(() => ({ ok: false }));
  postToApp(JSON.stringify(ok
    ? { key: "QUICK_TRANSFER_SUCCESS", payData: { purchaseId: purchase.id } }
    : { key: "QUICK_TRANSFER_FAIL", errorData: { message: "이체할 수 없는 거래입니다." } }));
});
postToApp(JSON.stringify({ key: "QUICK_TRANSFER_PAGE_LOAD_END" }));
</script>`;

/**
 * Contains no purchase data; the sum stays empty until the app sends it. The three extra buttons
 * report other outcomes without calling the endpoint, so the purchase stays unchanged.
 */
const transferPage = () =>
  storePage(
    "퀵계좌이체",
    markup`<h1>퀵계좌이체</h1><section><p class="sum" id="sum"></p><button class="main" id="pay">이체하기</button></section>
      ${messageButton("잔액 부족으로 실패", { key: "QUICK_TRANSFER_FAIL", errorData: { message: "계좌 잔액이 부족합니다." } })}
      ${messageButton("알 수 없는 카드사", { key: "INVALID_CARD_COMPANY" })}
      ${messageButton("취소", { key: "USER_CANCEL" })}${transferScript}`,
  );

export const quickTransferRoutes: Routes = {
  "GET /web/toss/quick-transfer/": transferPage,

  "POST /web/toss/quick-transfer/payments/:purchaseId"(context) {
    const { params, world } = context;
    // The arguments are evaluated first, so no money is recorded if finding the user or the
    // purchase throws.
    receiveMoney(world, requireOwnPurchase(world, signedInUser(context), params.purchaseId ?? ""));
    return new Response(null, { status: 204 });
  },
};
