/*
 * Lets staff decide which users fail the fraud check. A record is the user's phone number in
 * `outside.fraudRecords`; the POST flips it and renders the list again, so the button then offers
 * the opposite action.
 */
import type { Routes } from "../../http/router";
import type { LocalWorld } from "../../localWorld";
import { markup } from "./markup";
import { readForm } from "./page";
import { staffPage } from "./staffPage";

function recordsPage({ users, outside }: LocalWorld): Response {
  const candidates = users.all.filter((user) => user.isCertified && !user.sellerCertification.isCheaterChecked);
  return staffPage(
    "/operator/fraud-records",
    "Users who have not passed the fraud check of the seller certification yet. Those with a record fail it.",
    markup`<div class="row cards">${candidates.map(
      ({ id, nickname, name, phoneNumber }) => markup`<section aria-label="${nickname}"><h2>${nickname}</h2>
<p class="hint">${name} · ${phoneNumber}</p>
<form method="post"><button name="userId" value="${id}">${outside.fraudRecords.has(phoneNumber) ? "이력 지우기" : "이력 남기기"}</button></form></section>`,
    )}</div>`,
  );
}

export const fraudRecordRoutes: Routes = {
  "GET /operator/fraud-records": ({ world }) => recordsPage(world),

  async "POST /operator/fraud-records"({ request, world }) {
    const { phoneNumber } = world.users.getOrThrow((await readForm(request)).get("userId") ?? "");
    const { fraudRecords } = world.outside;
    // `delete` tells whether the number was there, which makes this a toggle: the first press
    // finds nothing and adds it, the second removes it. Users with the same phone number share a
    // record.
    if (!fraudRecords.delete(phoneNumber)) fraudRecords.add(phoneNumber);
    return recordsPage(world);
  },
};
