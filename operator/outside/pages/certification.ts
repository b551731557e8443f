import type { Routes } from "../../http/router";
import { randomDigits } from "../../world/ids";
import { newAttemptId } from "../../world/payments";
import { markup } from "./markup";
import { closingPage, page, readForm } from "./page";

const CARRIERS = ["SKT", "KT", "LG U+", "알뜰폰"];
const CANCELLED = "사용자가 인증을 취소하였습니다.";
const REFUSED = "입력하신 정보가 통신사 가입 정보와 일치하지 않습니다.";

/** Shown because the app leaves this page open after a failure. */
const refusal = markup`<h1>인증하지 못했습니다</h1><p role="alert">${REFUSED}</p>
<p class="hint">창을 닫고 처음부터 다시 시도해 주세요.</p>`;

function merchantUid(url: URL): string {
  const request: { merchant_uid?: string } = JSON.parse(url.searchParams.get("request") ?? "{}");
  return request.merchant_uid ?? "";
}

export const certificationRoutes: Routes = {
  "GET /outside/certification": ({ world }) =>
    page({
      title: "본인인증",
      accent: "#17306b",
      content: markup`
<form method="post">
<div class="bar"><span>휴대폰 본인인증</span><button name="outcome" value="cancelled" formnovalidate>취소</button></div>
<main>
<section>
<label>통신사<select name="carrier">${CARRIERS.map((carrier) => markup`<option>${carrier}</option>`)}</select></label>
<label>이름<input name="name" required value="홍길동"></label>
<label>생년월일<input name="birthDate" type="date" required value="1992-05-17"></label>
<label>휴대폰 번호<input name="phoneNumber" type="tel" required pattern="01[0-9]{8,9}" value="010${randomDigits(8)}"></label>
</section>
<button class="main" name="outcome" value="certified">인증하기</button>
<button name="outcome" value="refused" formnovalidate>정보가 맞지 않아 실패</button>
<h2 style="margin-top: 28px">이미 가입한 번호로 인증</h2>
${world.preparedPeople.map(({ userId }) => {
  const { name, nickname } = world.users.getOrThrow(userId);
  return markup`<button class="choice" name="memberId" value="${userId}" formnovalidate><strong>${name}</strong><span class="hint">${nickname}</span></button>`;
})}
</main>
</form>`,
    }),

  async "POST /outside/certification"({ request, url, world }) {
    const form = await readForm(request);
    const field = (name: string) => form.get(name) ?? "";
    const answer = { imp_uid: newAttemptId(), merchant_uid: merchantUid(url) };
    const member = world.users.get(field("memberId"));
    if (field("outcome") === "cancelled") return closingPage({ ...answer, success: false, error_msg: CANCELLED });
    if (field("outcome") === "refused") return closingPage({ ...answer, success: false, error_msg: REFUSED }, refusal);
    world.outside.certifications.set(answer.imp_uid, {
      id: answer.imp_uid,
      name: member?.name ?? field("name"),
      phoneNumber: member?.phoneNumber ?? field("phoneNumber"),
      birthDate: field("birthDate"),
    });
    return closingPage({ ...answer, success: true });
  },
};
