/*
 * Shows the open orders to staff and moves them forward, and answers the app's parcel searches.
 * Which orders are listed, which buttons a card has and which posted steps are accepted all depend
 * on `availableSteps`, so the three agree. A POST changes the order through `takeStep` and then
 * renders the list anew.
 */
import type { Routes } from "../../http/router";
import type { Consignment } from "../../world/consignments";
import { COURIERS } from "../../world/couriers";
import { availableSteps, takeStep } from "../../world/orderSteps";
import { type Delivery, type Purchase, sellerIdOf } from "../../world/purchases";
import type { World } from "../../world/world";
import { type Markup, markup } from "./markup";
import { page, readForm } from "./page";
import { caseCard, staffPage } from "./staffPage";

const TRADES = { DELIVERY: "일반 거래", INSPECTION: "정품 검수 거래", DIRECT: "직거래" };
const STATUSES = {
  NEGOTIATING: "주문서 작성 중",
  ACCEPTED: "결제 대기",
  PAID: "결제 완료",
  ON_DELIVERY: "배송 중",
  SOLD: "구매 확정",
  CLOSED: "거래 취소",
};
/**
 * The buyer and seller labels repeat because different delivery types can run between the same two
 * parties: S2I and R2I read alike, and so do I2S and I2R.
 */
const ROUTES = {
  S2B: "판매자 → 구매자",
  S2I: "판매자 → 베스크랩",
  I2B: "베스크랩 → 구매자",
  I2S: "베스크랩 → 판매자",
  R2I: "판매자 → 베스크랩",
  I2R: "베스크랩 → 판매자",
};
const DELIVERY_STATUSES = { PENDING: "집화 대기", ON_GOING: "이동 중", ARRIVED: "도착", CANCELED: "취소" };

const describeDelivery = ({ type, status }: Delivery | Consignment["parcels"][number]) =>
  `${ROUTES[type]}: ${DELIVERY_STATUSES[status]}`;

function orderCard(world: World, purchase: Purchase): Markup {
  const { id, itemId, buyerId, status, transactionType, deliveries } = purchase;
  const { name, sellerId, thumbnail } = world.items.getOrThrow(itemId);
  // Only the first delivery is described. An order without deliveries gets just its trade and
  // status, because the slice is then empty.
  const facts = [TRADES[transactionType], STATUSES[status], ...deliveries.slice(0, 1).map(describeDelivery)];
  return caseCard(world.origin, {
    id,
    title: name,
    picture: thumbnail,
    state: facts.join(" · "),
    people: `판매 ${world.users.getOrThrow(sellerId).nickname} · 구매 ${world.users.getOrThrow(buyerId).nickname}`,
    steps: availableSteps(world, purchase),
  });
}

function ordersPage(world: World): Response {
  // Collected once, as the comparison below asks for both orders each time it runs.
  const prepared = new Set(world.preparedPeople.map(({ userId }) => userId));
  const involvesPreparedPerson = (purchase: Purchase) =>
    prepared.has(purchase.buyerId) || prepared.has(sellerIdOf(world, purchase));
  // A paid order stays listed even when no step is available. The sort subtracts booleans as
  // numbers: if just `other` involves a prepared person, 1 - 0 is positive and `other` goes first.
  // If both or neither do, the 0 falls through to the creation time, newest first.
  const open = world.purchases.all
    .filter((purchase) => purchase.status === "PAID" || availableSteps(world, purchase).length > 0)
    .toSorted(
      (one, other) =>
        Number(involvesPreparedPerson(other)) - Number(involvesPreparedPerson(one)) || other.createdAt - one.createdAt,
    );

  return staffPage(
    "/operator/orders",
    "Open orders, those of the prepared users first. Each button simulates a bank, a courier, an inspector or the passing of time. Open the order again in the app to see the change.",
    markup`<div class="row cards">${open.map((purchase) => orderCard(world, purchase))}</div>`,
  );
}

/** The search engine's answer to a courier's name and an invoice number. */
function trackingPage({ purchases, consignments }: World, query: string): Response {
  // Parcels of orders and of consignments are searched as one list, and the first match is shown.
  const delivery = [
    ...purchases.all.flatMap(({ deliveries }) => deliveries),
    ...consignments.all.flatMap(({ parcels }) => parcels),
  ].find(({ company, invoiceNumber }) => {
    const courier = COURIERS.find(({ type }) => type === company);
    // The whole query must equal the courier's name, one space and the invoice number. A partial
    // number finds nothing.
    return query === `${courier?.name} ${invoiceNumber}`;
  });
  return page({
    title: "택배 조회",
    content: markup`<main><h1>택배 조회</h1>
<section><h2>${query}</h2><p>${delivery ? describeDelivery(delivery) : "조회되는 운송장이 없습니다."}</p></section></main>`,
  });
}

export const orderRoutes: Routes = {
  "GET /operator/orders": ({ world }) => ordersPage(world),

  async "POST /operator/orders"({ request, world }) {
    const form = await readForm(request);
    const purchase = world.purchases.getOrThrow(form.get("id") ?? "");
    // A missing step becomes an empty name, which is then looked up among the available steps like
    // any other.
    const step = form.get("step") ?? "";
    // Buyer or seller may have changed the order since this page was loaded. Then only the page is refreshed.
    if (availableSteps(world, purchase).some(([name]) => name === step)) takeStep(world, purchase, step);
    return ordersPage(world);
  },

  "GET /outside/search/search.naver": ({ url, world }) => trackingPage(world, url.searchParams.get("query") ?? ""),
};
