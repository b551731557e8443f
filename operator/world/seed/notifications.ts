import { HOUR } from "../durations";
import { serialId } from "../ids";
import type { Item } from "../items";
import type { Notification } from "../notifications";
import type { Purchase } from "../purchases";
import { BUYER_ID, SELLER_ID } from "./people";

type Sample = Pick<Notification, "type" | "title" | "body"> & { deepLink?: string };

const SAMPLES: Sample[] = [
  {
    type: "NOTICE",
    title: "정품 검수 안내",
    body: "이제 100만원 이상 상품은 검수가 무료예요.",
    deepLink: "vesk://vesk-notice",
  },
  {
    type: "ACTIVITY",
    title: "포인트가 적립되었어요",
    body: "출석 체크로 1,000P가 적립되었어요.",
    deepLink: "vesk://vesk-points",
  },
];

export function seedNotifications(items: Item[], purchases: Purchase[], now: number): Notification[] {
  const bought = purchases.findLast(({ buyerId, status }) => buyerId === BUYER_ID && status === "ON_DELIVERY");
  const trade = {
    type: "TRANSACTION",
    action: "BuyerDeliveryS2BSent",
    title: "배송이 시작되었어요",
    body: "상품을 받으면 구매를 확정해 주세요.",
  } as const;
  const flapBag = items.find(({ name, status }) => name.includes("플랩백") && status === "PUBLISHED");
  const alarm = {
    type: "KEYWORD",
    action: "UserItemKeywordNotification",
    title: "[플랩백] 새 상품이 등록되었어요",
    body: flapBag?.name ?? "",
    itemId: flapBag?.id,
  } as const;
  const forBuyer = [
    ...SAMPLES,
    alarm,
    { ...trade, itemId: bought?.itemId, deepLink: `vesk://purchases/${bought?.id}` },
  ];
  const all = [
    ...forBuyer.map((sample) => ({ ...sample, userId: BUYER_ID })),
    ...SAMPLES.map((sample) => ({ ...sample, userId: SELLER_ID })),
  ];
  return all.map((notice, index) => ({
    ...notice,
    id: serialId("NO", index + 1),
    isRead: index % 3 === 2,
    sentAt: now - (all.length - index) * 3 * HOUR,
  }));
}
