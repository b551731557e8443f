import type { Routes } from "../../http/router";
import type { LocalWorld } from "../../localWorld";
import { markup } from "./markup";
import { page, readForm } from "./page";

function recordsPage({ users, outside }: LocalWorld): Response {
  const candidates = users.all.filter((user) => user.isCertified && !user.sellerCertification.isCheaterChecked);
  return page({
    title: "사기 이력",
    content: markup`<main><h1>사기 이력</h1>
<p class="hint">사기인증을 아직 마치지 않은 회원입니다. 이력이 있으면 인증에 실패합니다. <a href="/operator">로컬 운영자</a></p>
${candidates.map(
  ({ id, nickname, name, phoneNumber }) => markup`<section aria-label="${nickname}"><h2>${nickname}</h2>
<p class="hint">${name} · ${phoneNumber}</p>
<form method="post"><button name="userId" value="${id}">${outside.fraudRecords.has(phoneNumber) ? "이력 지우기" : "이력 남기기"}</button></form></section>`,
)}</main>`,
  });
}

export const fraudRecordRoutes: Routes = {
  "GET /operator/fraud-records": ({ world }) => recordsPage(world),

  async "POST /operator/fraud-records"({ request, world }) {
    const { phoneNumber } = world.users.need((await readForm(request)).get("userId") ?? "");
    const { fraudRecords } = world.outside;
    if (!fraudRecords.delete(phoneNumber)) fraudRecords.add(phoneNumber);
    return recordsPage(world);
  },
};
