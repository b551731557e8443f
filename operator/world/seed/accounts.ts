/*
 * Builds one account per user, in the order of the users. Nested helpers fill a fresh account in
 * place with addresses, payout accounts and cards, all drawing from one random generator, so the
 * order of the calls decides who gets which values. Every user but the newcomer gets an address
 * and a payout account; the buyer and the seller also get a second address, the cards and some
 * points. Dates are counted back from `now`.
 */
import { type Account, addSavedEntry, createAccount, type PayMethod } from "../accounts";
import { findAddresses } from "../addresses";
import { BANK_NAMES, type Bank } from "../banks";
import { DAY } from "../durations";
import { earnedEntry } from "../points";
import type { User } from "../users";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "./people";
import { Random } from "./random";

/** The last card has a low limit, to try a refused payment. */
const CARDS: Pick<PayMethod, "name" | "issuer" | "number" | "limit">[] = [
  { name: "신한카드", issuer: "신한", number: "43301234****123*", limit: 50_000_000 },
  { name: "국민카드", issuer: "국민", number: "53272345****456*", limit: 50_000_000 },
  { name: "현대카드", issuer: "현대", number: "40211234****789*", limit: 10_000 },
];

/** The new user's account is empty. */
export function seedAccounts(users: User[], now: number): Account[] {
  const random = new Random(7);
  // If nothing is found, `saveAddress` returns early and the accounts simply have no address.
  const streets = findAddresses("서울");
  const banks = Object.keys(BANK_NAMES) as Bank[];

  function saveAddress({ addresses }: Account, { id, name, phoneNumber }: User) {
    const street = random.pick(streets);
    if (!street) return;
    const detail = `${random.between(1, 24)}층 ${random.between(1, 9)}호`;
    // The id ends in the list's length before the entry is added, so a user's first address ends
    // in 0. The phone number gets hyphens as 3-4-4 digits; one without eleven digits in a row
    // stays as it is.
    addSavedEntry(addresses, {
      id: `SA${id}${addresses.length}`,
      name,
      address: { ...street, detail, phoneNumber: phoneNumber.replace(/(\d{3})(\d{4})(\d{4})/, "$1-$2-$3") },
      isDefault: false,
      createdAt: now - 20 * DAY,
      updatedAt: now - 20 * DAY,
    });
  }

  // Both bounds have twelve digits, so the account number never needs leading zeros.
  function openPayout({ payouts }: Account, { id, name }: User) {
    addSavedEntry(payouts, {
      id: `SM${id}${payouts.length}`,
      bank: random.pick(banks) ?? "KOOKMIN",
      number: String(random.between(100_000_000_000, 999_999_999_999)),
      holder: name,
      isDefault: false,
      createdAt: now - 15 * DAY,
      updatedAt: now - 15 * DAY,
    });
  }

  // Replaces the account's cards instead of adding to them, which keeps the index in each id
  // unique within the account.
  function registerCards(account: Account, count: number) {
    account.payMethods = CARDS.slice(0, count).map((card, index) => ({
      ...card,
      id: `BP${account.id}${index}`,
      type: "card",
      registeredAt: now - 10 * DAY,
    }));
    account.brandPayTermsAgreedAt = now - 10 * DAY;
    // `AGREEMENTS` is declared further down, so this may run only once the module has finished
    // loading.
    account.agreedTermIds = new Set(AGREEMENTS.map(({ id }) => id));
  }

  return users.map((user) => {
    const account = createAccount(user.id, user.createdAt);
    // Returns before any random draw, so the newcomer does not shift the values of the users after
    // it.
    if (user.id === NEWCOMER_ID) return account;

    saveAddress(account, user);
    openPayout(account, user);
    if (user.id === BUYER_ID || user.id === SELLER_ID) {
      saveAddress(account, user);
      registerCards(account, CARDS.length);
      account.hasChosenBrands = true;
      account.points = [
        earnedEntry("출석 체크", "매일 출석하고 받은 포인트", 1_000, now - DAY),
        earnedEntry("친구 초대", "초대한 친구가 가입했어요", 10_000, now - 30 * DAY),
        earnedEntry("리뷰 작성", "소중한 리뷰 감사합니다", 1_000, now - 345 * DAY),
      ];
    }
    return account;
  });
}

/** The terms for paying with registered cards. */
export const AGREEMENTS = [
  { id: "AG0000000001", title: "전자금융거래 이용약관", path: "/landing/terms" },
  { id: "AG0000000002", title: "개인정보 수집 및 이용 동의", path: "/landing/privacy" },
  { id: "AG0000000003", title: "개인정보 제3자 제공 동의", path: "/landing/privacy" },
];
