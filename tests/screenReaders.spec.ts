import { createRequire } from "node:module";
import type { Page } from "@playwright/test";
import { openRoomList } from "./support/chatting";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { heading } from "./support/locators";

interface AxeResults {
  violations: { help: string; nodes: { html: string }[] }[];
}

const findAxe = () => createRequire(import.meta.url).resolve("axe-core/axe.min.js");

// The colours are given by the design.
const rules = { "color-contrast": { enabled: false } };

/** Excluded: a rank is shown as a number but read with its unit, which the rules report as a different text. */
const RANK = /^<button aria-label="\d+위 /;

/** Returns the violations of the accessibility rules. */
async function findViolations(page: Page) {
  const options = JSON.stringify({ resultTypes: ["violations"], rules });
  const { violations }: AxeResults = await page.evaluate(`axe.run(document, ${options})`);
  return violations.flatMap(({ help, nodes }) =>
    nodes.filter(({ html }) => !RANK.test(html)).map(({ html }) => `${help}: ${html}`),
  );
}

/** Links to the main screens, and a heading on each. */
const screens = {
  visitor: {
    "vesk://home": "홈",
    "vesk://search": "검색",
    "vesk://items/IT0000000003": /^GG 마몽/,
    "vesk://designers/DGCHANEL0001": "CHANEL",
    "vesk://users/UR0000000002": "한남동옷장",
    "vesk://styles": "구매 리뷰",
    "vesk://vesk-consignment": "베스크위탁",
  },
  buyer: {
    "vesk://my-page/buy": "구매 내역",
    "vesk://purchases/PUARRIVED": "진행상황",
    "vesk://my-page/coupons": "쿠폰",
    "vesk://vesk-points": "포인트",
    "vesk://notifications": "알림",
    "vesk://lucky-draw-campaign": "대상",
  },
  seller: {
    "vesk://my-page/sale": "판매 내역",
    "vesk://my-page/settings": "사용자 설정",
  },
} as const;

for (const [person, links] of Object.entries(screens)) {
  test(`a ${person}'s screens have a heading and no accessibility violations`, async ({ page, signInAs }) => {
    test.slow();
    if (person === "buyer" || person === "seller") await signInAs(person);
    await openLink(page, "vesk://home");
    await page.addScriptTag({ path: findAxe() });
    for (const [link, title] of Object.entries(links)) {
      await followLink(page, link);
      await expect(heading(page, title).filter({ visible: true }).first(), link).toBeVisible();
      // Retried, because a list that is still loading breaks the rule that a scrollable area needs a focusable element.
      await expect.poll(() => findViolations(page), link).toEqual([]);
    }
  });
}

/** Returns the texts that Chromium gives to a screen reader, in reading order. */
async function getReadTexts(page: Page): Promise<string[]> {
  const browser = await page.context().newCDPSession(page);
  const { nodes } = await browser.send("Accessibility.getFullAXTree");
  const byId = new Map(nodes.map((node) => [node.nodeId, node]));
  const read = (id: string): string[] => {
    const node = byId.get(id);
    if (!node) return [];
    const own = node.role?.value === "StaticText" && !node.ignored ? [String(node.name?.value)] : [];
    return [...own, ...(node.childIds ?? []).flatMap(read)];
  };
  return read(nodes[0]?.nodeId ?? "");
}

test("screen readers read chat messages from old to new, each with its author", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await openRoomList(page);
  await page
    .getByRole("button", { name: /궁금한 점 있으면/ })
    .first()
    .tap();
  await expect(page.getByText("오늘 결제하면 언제 보내 주시나요?").filter({ visible: true })).toBeVisible();
  const said = (await getReadTexts(page)).join(" ");
  expect(said).toMatch(
    /나: 오늘 결제하면.*한남동옷장: 내일 오전에.*나: 감사합니다.*한남동옷장: 감사합니다\. 궁금한 점/,
  );
});
