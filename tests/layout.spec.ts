import type { Page } from "@playwright/test";
import { pickAddress } from "./support/addresses";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, field } from "./support/locators";
import { holdAnswers, waitForNetworkIdle } from "./support/requests";

const loadingPages = [
  {
    name: "a brand's page",
    link: "vesk://designers/DGCHANEL0001",
    answers: ["userListTop10ProductsForHourByDesigners", "userListLineupsByDesigners"],
    below: (page: Page) => page.getByText("거래완료 안보기"),
  },
  {
    name: "an item that a link opens",
    link: "vesk://items/IT0000000058",
    answers: ["sellingGetItemDetail"],
    below: (page: Page) => page.getByText("배송", { exact: true }),
  },
];

for (const { name, link, answers, below } of loadingPages) {
  test(`${name} keeps room for what is still loading`, async ({ page }) => {
    await page.goto("/");
    await waitForNetworkIdle(page);
    const held = await Promise.all(answers.map((answer) => holdAnswers(page, answer)));
    await followLink(page, link);
    for (const { count } of held) await expect.poll(count).toBeGreaterThan(0);
    const top = async () => (await below(page).boundingBox())?.y ?? 0;
    const before = await top();
    for (const { release } of held) release();
    await waitForNetworkIdle(page);
    expect(Math.abs((await top()) - before)).toBeLessThan(8);
  });
}

test("a long text leaves room for what is beside it", async ({ page, signInAs }) => {
  const long = "LimitedEdition2024SpringSummerCollection";
  await signInAs("newcomer");
  await openLink(page, "vesk://keyword-noti-setting");
  await page.getByPlaceholder("키워드를 입력해주세요.").fill(long);
  await button(page, "등록").tap();
  await expect(button(page, `${long} 삭제`)).toBeInViewport({ ratio: 1 });

  await followLink(page, "vesk://my-page/shipping-addresses");
  await field(page, "이름").fill(long);
  await field(page, "휴대폰 번호").fill("01012345678");
  await pickAddress(page, "가로수길");
  await button(page, "저장하기").tap();
  const badge = page.getByRole("listitem").getByText("기본 주소");
  expect((await badge.boundingBox())?.height, "the badge has one line").toBeLessThan(26);
});
