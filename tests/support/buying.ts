import type { Locator, Page } from "@playwright/test";
import { expect } from "./fixtures";
import { openLink } from "./followLink";
import { drag } from "./gestures";
import { button, firstVisible, heading, radio } from "./locators";

/** Items in the initial data. See operator/world/seed/items.ts. */
export const BAG = "IT0000000003";
export const CHEAP = "IT0000000049";
export const FROM_ABROAD = "IT0000000055";
export const AWAITS_DEPOSIT = "IT0000000344";

/** The bag's price plus the fee, minus the buyer's best coupon. */
export const BAG_TOTAL = 798_000 + 27_930 - 50_000;

export const formatWon = (amount: number) => `${amount.toLocaleString("en")}원`;
export const payButton = (page: Page) => page.getByRole("button", { name: /^(안전 결제하기|가상계좌 (발급|보기))$/ });

/** Repeats the tap, because it can miss while the sheet is still opening. */
export async function tapOption(option: Locator) {
  await expect(async () => {
    await option.tap();
    await expect(option).toBeChecked({ timeout: 2000 });
  }).toPass();
}

/** Opens an item and its checkout with delivery by parcel. */
export async function openCheckout(page: Page, itemId: string) {
  await openLink(page, `vesk://items/${itemId}`);
  await button(page, "구매하기").tap();
  if (itemId !== FROM_ABROAD) await tapOption(radio(page, /일반거래/));
  await button(page, "다음").tap();
  await expect(heading(page, "결제방법")).toBeVisible();
}

export const bestCoupon = (page: Page) => firstVisible(page, "최대 할인가격이 적용되었습니다");

export async function agreeToAll(page: Page) {
  for (const name of [/안전 결제하기/, /구매 ?확정/, /환불 및 반품/])
    await page.getByRole("checkbox", { name }).tap({ position: { x: 9, y: 9 } });
}

/** Swipes to the next registered card. */
export async function swipeTo(page: Page, card: RegExp) {
  const chosen = page.getByRole("img", { name: /카드 \d/ });
  await chosen.hover();
  const { y = 0, height = 0 } = (await chosen.boundingBox()) ?? {};
  await drag(page, [320, y + height / 2], [50, y + height / 2]);
  await expect(chosen).toHaveAccessibleName(card);
}

export async function chooseBank(page: Page) {
  await radio(page, "가상계좌 결제").tap();
  await button(page, "은행을 선택하세요.").tap();
  await page.getByRole("dialog").getByText("신한은행").tap();
  await expect(page.getByRole("dialog")).toBeHidden();
}

interface PurchaseState {
  id: string;
  status: string;
  transactionType: string;
  couponId?: string;
  points: number;
  customsCode?: string;
  recipient?: string;
  shippingAddress?: { roadAddress: string; detail: string; phoneNumber: string };
  payments: { virtualAccount?: { number: string; refundTo: { bank: string; number: string } } }[];
  charges: { amount: number; by?: string; months?: number }[];
}

/** Reads the current purchase of an item from the operator. */
export async function readPurchase(page: Page, itemId: string): Promise<PurchaseState> {
  return (await page.request.get(`/operator/items/${itemId}/purchase`)).json();
}

export async function simulateBank(page: Page, itemId: string, step: "deposit" | "lapse") {
  const { id } = await readPurchase(page, itemId);
  await expect(await page.request.post(`/operator/purchases/${id}/${step}`)).toBeOK();
}

/** Pays with the selected registered card. */
export async function chargeCard(page: Page) {
  await payButton(page).tap();
  await button(page, "바로 결제하기").tap();
}
