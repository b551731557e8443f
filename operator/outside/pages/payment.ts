/*
 * Simulates a payment window and the server check that follows it. The GET shows the request from
 * the query with a button for each outcome; the POST stores an attempt in `outside.payments` and
 * sends a result to the app. The check looks up that stored attempt, so what the app was told and
 * what was really paid can differ.
 */
import { json, type Routes } from "../../http/router";
import { formatAmount } from "../../world/amounts";
import { newAttemptId } from "../../world/payments";
import { markup } from "./markup";
import { closingPage, page, readForm } from "./page";

interface Outcome {
  label: string;
  /**
   * What the later check will see. It is stored apart from `result`, which is what the app is
   * told.
   */
  isPaid?: boolean;
  result: { imp_success?: string; error_msg?: string };
}

/**
 * The keys are the values of the page's buttons. `unclear` stores a paid attempt but sends neither
 * `imp_success` nor `error_msg`, so the app has just the ids to go by.
 */
const outcomes: Record<string, Outcome> = {
  paid: { label: "결제하기", isPaid: true, result: { imp_success: "true" } },
  overLimit: {
    label: "한도 초과로 실패",
    result: { imp_success: "false", error_msg: "카드 한도가 초과되어 승인이 거절되었습니다." },
  },
  refused: {
    label: "카드사 오류로 실패",
    result: { imp_success: "false", error_msg: "카드사에서 응답이 없습니다." },
  },
  unclear: { label: "결제는 되고 결과만 못 받기", isPaid: true, result: {} },
};

const cancelled: Outcome = {
  label: "취소",
  result: { imp_success: "false", error_msg: "사용자가 결제를 취소하였습니다" },
};

const wallets: Record<string, string> = {
  kakaopay: "카카오페이",
  naverpay: "네이버페이",
  payco: "페이코",
};

interface PaymentRequest {
  merchant_uid: string;
  amount: number;
  name: string;
  pay_method: string;
  buyer_name: string;
  /** KB Pay sends its card company and the number of months. */
  card?: { direct?: { quota: number } };
}

/**
 * A direct card takes precedence over `pay_method`. A method that isn't in `wallets` gives
 * undefined, which is shown as a credit card and stored as no wallet.
 */
const walletOf = ({ pay_method, card }: PaymentRequest) => (card?.direct ? "KB Pay" : wallets[pay_method]);

function methodOf(request: PaymentRequest): string {
  const name = walletOf(request) ?? "신용카드";
  // A quota of 0 is a payment at once and differs from no quota: 3 gives "KB Pay, 3개월", 0 gives
  // "KB Pay, 일시불", and undefined adds nothing to the name.
  const months = request.card?.direct?.quota;
  return months === undefined ? name : `${name}, ${months ? `${months}개월` : "일시불"}`;
}

export const paymentRoutes: Routes = {
  "GET /outside/payment"({ url }) {
    const request: PaymentRequest = JSON.parse(url.searchParams.get("request") ?? "{}");
    return page({
      title: "결제",
      accent: "#1f4bd8",
      content: markup`
<form method="post">
<div class="bar"><span>안전결제</span><button name="outcome" value="cancelled">취소</button></div>
<main>
<section>
<h1>${request.name}</h1>
<p class="sum">${formatAmount(Number(request.amount))}원</p>
<dl>
<dt>결제수단</dt><dd>${methodOf(request)}</dd>
<dt>주문자</dt><dd>${request.buyer_name}</dd>
<dt>주문번호</dt><dd>${request.merchant_uid}</dd>
</dl>
</section>
${Object.entries(outcomes).map(
  ([name, { label }]) =>
    markup`<button class="${name === "paid" ? "main" : ""}" name="outcome" value="${name}">${label}</button>`,
)}
</main>
</form>`,
    });
  },

  async "POST /outside/payment"({ request, url, world }) {
    // The form posts to the page's own address, so the query still carries the request.
    const asked: PaymentRequest = JSON.parse(url.searchParams.get("request") ?? "{}");
    const { merchant_uid, amount } = asked;
    const form = await readForm(request);
    const earlier = [...world.outside.payments.values()].find(
      (attempt) => attempt.merchantUid === merchant_uid && attempt.isPaid,
    );
    // An order that is already paid gets its earlier attempt back, whichever button was pressed,
    // so no second paid attempt is stored for it.
    if (earlier) return closingPage({ imp_success: "true", imp_uid: earlier.id, merchant_uid });
    // The cancel button's value isn't a key of `outcomes`, so it falls back to `cancelled`, as
    // does a form without an outcome.
    const { isPaid = false, result } = outcomes[String(form.get("outcome"))] ?? cancelled;
    const id = newAttemptId();
    world.outside.payments.set(id, {
      id,
      merchantUid: merchant_uid,
      amount: Number(amount),
      isPaid,
      wallet: walletOf(asked),
    });
    return closingPage({ ...result, imp_uid: id, merchant_uid });
  },

  /** The shop's server checks with the payment service whether an attempt was paid. */
  async "POST /pd/iamport/payments/check"({ request, world }) {
    const { imp_uid }: { imp_uid?: string } = await request.json();
    // An unknown or missing id counts as unpaid and is answered with 402.
    const isPaid = world.outside.payments.get(imp_uid ?? "")?.isPaid ?? false;
    return json({ isPaid }, { status: isPaid ? 200 : 402 });
  },
};
