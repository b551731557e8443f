import type { Routes } from "../../http/router";
import { openConsignmentSteps, takeConsignmentStep } from "../../world/consignmentSteps";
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
  const { name, thumbnail } = world.products.need(productId);
  return caseCard(world.origin, {
    id,
    title: name,
    picture: thumbnail,
    state: STATUSES[status],
    people: `판매 ${world.users.need(sellerId).nickname}`,
    steps: openConsignmentSteps(request),
  });
}

function requestsPage(world: World): Response {
  const requests = world.consignments.all.toSorted((one, other) => other.createdAt - one.createdAt);
  return staffPage(
    "/operator/consignments",
    "Requests for consignment and buy-out, the newest first. Each button does what the inspection centre or time would; the app shows it when its history is pulled down.",
    markup`<div class="row cards">${requests.map((request) => requestCard(world, request))}</div>`,
  );
}

export const consignmentStaffRoutes: Routes = {
  "GET /operator/consignments": ({ world }) => requestsPage(world),

  async "POST /operator/consignments"({ request, world }) {
    const form = await readForm(request);
    const consignment = world.consignments.need(form.get("id") ?? "");
    const step = form.get("step") ?? "";
    // The page may be older than what the seller did meanwhile: it then only catches up.
    if (openConsignmentSteps(consignment).some(([name]) => name === step))
      takeConsignmentStep(world, consignment, step);
    return requestsPage(world);
  },
};
