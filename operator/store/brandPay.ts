/*
 * Serves the pages on which a user registers cards and bank accounts or removes them. A GET builds
 * a form, and the POST to the same path reads the value of the pressed button, so the forms need
 * no script. Registration appends to the account's payMethods and sets a flag in the customer's
 * sellerCertification, while the manage page filters the same list. The key in the path leads to
 * the user, and the user's id leads to the account. The POST handlers answer with a closingPage
 * that carries the outcome.
 */
import type { RouteContext, Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { closingPage, page, readForm } from "../outside/pages/page";
import type { PayMethod } from "../world/accounts";
import { newId, randomDigits } from "../world/ids";
import type { User } from "../world/users";

const BLUE = "#1b64da";

/** A customer key is the user's id with a prefix of two letters. */
function customerOf({ params, world }: RouteContext): User {
  // Dropping the first two characters turns a key such as "ab123" into the id "123". The prefix
  // itself is not compared with anything.
  return world.users.getOrThrow((params.key ?? "").slice(2));
}

/**
 * The issuers become part of a button's value, which register splits at a space, so a name with a
 * space in it would be cut short.
 */
const KINDS: Record<PayMethod["type"], { label: string; issuers: string[] }> = {
  card: { label: "카드", issuers: ["신한", "국민", "현대", "삼성", "롯데"] },
  bank: { label: "계좌", issuers: ["토스", "카카오", "국민", "우리"] },
};

/**
 * "신한" becomes "신한카드" for a card and "토스" becomes "토스은행" for a bank. The button label and the
 * stored name both come from here, so the user sees the same name in both places.
 */
const nameOf = (type: PayMethod["type"], issuer: string) => `${issuer}${type === "card" ? "카드" : "은행"}`;

/**
 * Returns a handler, so one function serves the three GET routes with different kinds. The form
 * has no action and therefore posts to its own address, which keeps the key in the path.
 */
const registrationForm = (kinds: PayMethod["type"][]) => () =>
  page({
    title: "베스크페이",
    accent: BLUE,
    content: markup`<form method="post"><div class="bar">베스크페이 등록<button name="method" value="cancel">닫기</button></div>
      <main>${kinds.map(
        (kind) =>
          markup`<section><h2>${KINDS[kind].label} 등록</h2>${KINDS[kind].issuers.map(
            (issuer) =>
              markup`<button class="choice" name="method" value="${kind} ${issuer}">${nameOf(kind, issuer)}</button>`,
          )}</section>`,
      )}<button name="method" value="fail">본인 명의가 아니어서 실패</button></main></form>`,
  });

async function register(context: RouteContext): Promise<Response> {
  const choice = (await readForm(context.request)).get("method") ?? "cancel";
  // A form without a "method" field counts as cancelled. Both early returns come before the
  // customer is looked up, so they leave the account as it was.
  if (choice === "cancel") return closingPage({ success: false, message: JSON.stringify({ code: "USER_CANCEL" }) });
  if (choice === "fail") return closingPage({ success: false });

  const customer = customerOf(context);
  const { payMethods } = context.world.accounts.getOrThrow(customer.id);
  // The value "bank 토스" gives the kind "bank" and the issuer "토스".
  const [kind, issuer = ""] = choice.split(" ");
  const type = kind === "bank" ? "bank" : "card";
  // The number has 16 characters: 8 digits, four asterisks, 3 digits and a last asterisk.
  payMethods.push({
    id: newId("BP"),
    type,
    name: nameOf(type, issuer),
    issuer,
    number: `${randomDigits(8)}****${randomDigits(3)}*`,
    limit: 50_000_000,
    registeredAt: Date.now(),
  });
  customer.sellerCertification[type === "card" ? "isBrandPayCardRegistered" : "isBrandPayBankRegistered"] = true;
  const methodsOfType = (wanted: PayMethod["type"]) => payMethods.filter((method) => method.type === wanted);
  // The lists are filtered after the push, so they contain the new method along with those
  // registered earlier. The message is a JSON string inside the result, not a nested object.
  return closingPage({
    success: true,
    message: JSON.stringify({ accounts: methodsOfType("bank"), cards: methodsOfType("card") }),
  });
}

export const brandPayRoutes: Routes = {
  "GET /web/toss/card/:key": registrationForm(["card"]),
  "GET /web/toss/account/:key": registrationForm(["bank"]),
  "GET /web/toss/accountorcard/:key": registrationForm(["card", "bank"]),
  "POST /web/toss/card/:key": register,
  "POST /web/toss/account/:key": register,
  "POST /web/toss/accountorcard/:key": register,

  "GET /web/brandpay/manage/:key"(context) {
    const { payMethods } = context.world.accounts.getOrThrow(customerOf(context).id);
    return page({
      title: "결제수단 관리",
      accent: BLUE,
      content: markup`<form method="post"><div class="bar">결제수단 관리<button>닫기</button></div><main>${payMethods.map(
        ({ id, name, number }) => markup`<section><strong>${name}</strong> <span class="hint">${number}</span>
          <button name="removed" value="${id}">삭제</button></section>`,
      )}</main></form>`,
    });
  },

  async "POST /web/brandpay/manage/:key"(context) {
    // The close button has no name, so pressing it sends no "removed" field. The value is then
    // null, which equals no id, and the filter below keeps the whole list.
    const removed = (await readForm(context.request)).get("removed");
    const account = context.world.accounts.getOrThrow(customerOf(context).id);
    account.payMethods = account.payMethods.filter(({ id }) => id !== removed);
    return closingPage({ success: true });
  },
};
