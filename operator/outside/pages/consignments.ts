import type { Routes } from "../../http/router";
import { openConsignmentSteps, takeConsignmentStep } from "../../world/consignmentSteps";
import type { Consignment } from "../../world/consignments";
import type { World } from "../../world/world";
import { type Markup, markup } from "./markup";
import { readForm } from "./page";
import { staffPage, stepButtons } from "./staffPage";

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
  return markup`<section aria-label="${id}"><h2>${world.products.need(productId).name}</h2>
<p>${STATUSES[status]}<br><span class="hint">${world.users.need(sellerId).nickname} · ${id}</span></p>
${stepButtons(id, openConsignmentSteps(request))}</section>`;
}

function requestsPage(world: World): Response {
  const requests = world.consignments.all.toSorted((one, other) => other.createdAt - one.createdAt);
  return staffPage(
    "위탁 / 매입 신청",
    "베스크랩의 직원과 시간이 하는 일을 대신합니다. 앱에서는 내역을 당겨 새로고침하면 보입니다.",
    requests.map((request) => requestCard(world, request)),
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
