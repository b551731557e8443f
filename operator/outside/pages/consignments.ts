import type { Routes } from "../../http/router";
import { availableConsignmentSteps, takeConsignmentStep } from "../../world/consignmentSteps";
import type { Consignment } from "../../world/consignments";
import type { World } from "../../world/world";
import { type Markup, markup } from "./markup";
import { readForm } from "./page";
import { caseCard, staffPage } from "./staffPage";

const STATUSES: Record<Consignment["status"], string> = {
  PRE_CONFIRM: "판매자의 발송을 기다림",
  IN_REGIST: "베스크랩으로 오는 중",
  LAB_ARRIVAL: "입고됨",
  CONFIRM: "판매자의 결정을 기다림",
  HALF_SETTLE: "위탁 확정",
  EXPIRED: "판매 기간 끝남",
  EXTEND: "판매 유지 중",
  SOLD: "판매됨",
  REST_SETTLE: "정산됨",
  CANCELED: "취소됨",
  DELETED: "종료됨",
};

function requestCard(world: World, request: Consignment): Markup {
  const { id, productId, sellerId, status } = request;
  const { name, thumbnail } = world.products.getOrThrow(productId);
  return caseCard(world.origin, {
    id,
    title: name,
    picture: thumbnail,
    state: STATUSES[status],
    people: `판매 ${world.users.getOrThrow(sellerId).nickname}`,
    steps: availableConsignmentSteps(request),
  });
}

function requestsPage(world: World): Response {
  const requests = world.consignments.all.toSorted((one, other) => other.createdAt - one.createdAt);
  return staffPage(
    "/operator/consignments",
    "Requests for consignment and buy-out, newest first. Each button simulates the inspection centre or the passing of time. Pull down the list in the app to see the change.",
    markup`<div class="row cards">${requests.map((request) => requestCard(world, request))}</div>`,
  );
}

export const consignmentStaffRoutes: Routes = {
  "GET /operator/consignments": ({ world }) => requestsPage(world),

  async "POST /operator/consignments"({ request, world }) {
    const form = await readForm(request);
    const consignment = world.consignments.getOrThrow(form.get("id") ?? "");
    const step = form.get("step") ?? "";
    // The seller may have changed the request since this page was loaded. Then only the page is refreshed.
    if (availableConsignmentSteps(consignment).some(([name]) => name === step))
      takeConsignmentStep(world, consignment, step);
    return requestsPage(world);
  },
};
