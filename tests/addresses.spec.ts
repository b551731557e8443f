import type { Page } from "@playwright/test";
import { pickAddress } from "./support/addresses";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, checkbox, field, heading, servicePage } from "./support/locators";
import { holdRequests, nextAnswer, nextRequest, refuseRequests } from "./support/requests";
import { expectToast } from "./support/toasts";

const rows = (page: Page) => page.getByRole("listitem");

const openAddresses = (page: Page) => openLink(page, "vesk://my-page/shipping-addresses");

async function fillIn(page: Page, name: string) {
  await field(page, "이름").fill(name);
  await field(page, "휴대폰 번호").fill("01012345678");
  await expect(button(page, "저장하기")).toBeDisabled();
  await pickAddress(page, "가로수길", "지번");
  await field(page, "상세 주소").fill("302호");
}

test("an address is added with the postcode search, edited and deleted", async ({ page, signInAs }) => {
  await signInAs("newcomer");
  await openAddresses(page);

  const defaultBox = checkbox(page, "기본 주소로 설정");
  await defaultBox.tap();
  await expect(defaultBox).toBeChecked();
  await fillIn(page, "한서윤");
  await expect(page.getByText("서울 강남구 신사동 535-12")).toBeVisible();
  await button(page, "저장하기").tap();
  await expect(rows(page)).toHaveText(/한서윤기본 주소\(06035\) 서울 강남구 가로수길 43\s302호010-1234-5678/);

  await rows(page).getByText("한서윤").tap();
  await expect(field(page, "상세 주소")).toHaveValue("302호");
  await expect(button(page, "수정하기")).toBeDisabled();
  await expect(defaultBox).toBeHidden();
  await field(page, "휴대폰 번호").fill("");
  await expect(button(page, "수정하기")).toBeDisabled();
  await field(page, "휴대폰 번호").fill("01087654321");
  await refuseRequests(page, "userSearchAddress");
  await pickAddress(page, "센텀");
  const update = nextRequest(page, "userUpdateShippingAddress");
  await button(page, "수정하기").tap();
  const sent = (await update).postDataJSON().variables.updateShippingAddressInput;
  expect(sent).toMatchObject({ postalCode: "48060", jibunAddress: "부산 해운대구 우동 1495" });
  expect(sent).not.toHaveProperty("lat");
  await expect(rows(page)).toHaveText(/기본 주소\(48060\) 부산.*010-8765-4321/s);

  await button(page, "한서윤 더보기").tap();
  await button(page, "삭제하기").tap();
  await expect(page.getByText("등록된 주소가 없습니다.")).toBeVisible();
});

test("an address is added even if setting it as default fails, and can be set as default later", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await openAddresses(page);
  await expect(rows(page)).toHaveCount(2);
  await button(page, "+ 새로 등록하기").tap();
  await fillIn(page, "회사");
  await checkbox(page, "기본 주소로 설정").tap();
  await refuseRequests(page, "userSetDefaultShippingAddress");
  const refusal = nextAnswer(page, "userSetDefault");
  await button(page, "저장하기").tap();
  await refusal;

  const office = rows(page).filter({ hasText: "회사" });
  await expect(office).not.toContainText("기본 주소");
  await page.unrouteAll();
  await office.getByText("회사").tap();
  await checkbox(page, "기본 주소로 설정").tap();
  await button(page, "수정하기").tap();
  await expect(rows(page).filter({ hasText: "기본 주소" })).toContainText("회사");
});

test("the address form keeps its input after the search is closed and after saving fails", async ({
  page,
  signInAs,
}) => {
  await signInAs("newcomer");
  await openAddresses(page);
  await page.getByText("주소 검색").tap();
  await expect(servicePage(page).getByRole("searchbox")).toBeVisible();
  await page.goBack();
  await expect(page.locator("iframe")).toHaveCount(0);
  await fillIn(page, "한서윤");
  await page.getByText("주소 검색").tap();
  await expect(servicePage(page).getByRole("searchbox")).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(page.getByText("서울 강남구 신사동 535-12")).toBeVisible();

  await refuseRequests(page, "userCreateShippingAddress");
  const held = await holdRequests(page, "userCreateShippingAddress");
  await button(page, "저장하기").tap();
  await expect(button(page, "저장하기")).toHaveAttribute("aria-busy", "true");
  held.release();
  await expectToast(page, "주소를 저장하지 못했습니다.");
  await expect(button(page, "저장하기")).not.toHaveAttribute("aria-busy", "true");
  await expect(field(page, "이름")).toHaveValue("한서윤");

  await page.unrouteAll();
  await button(page, "저장하기").tap();
  await expect(rows(page)).toHaveCount(1);
});

test("an address that was found by the search is not discarded without a question, unless it is the saved one", async ({
  page,
  signInAs,
}) => {
  await signInAs("newcomer");
  await openAddresses(page);
  await pickAddress(page, "가로수길");
  await followLink(page, "vesk://search");
  await button(page, "계속 작성").tap();
  await expect(page.getByText("서울 강남구 가로수길 43")).toBeVisible();

  await field(page, "이름").fill("한서윤");
  await field(page, "휴대폰 번호").fill("01012345678");
  await button(page, "저장하기").tap();
  await rows(page).getByText("한서윤").tap();
  await pickAddress(page, "가로수길", "지번");
  await followLink(page, "vesk://vesk-points");
  await expect(heading(page, /^포인트$/)).toBeVisible();
});
