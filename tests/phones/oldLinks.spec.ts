import { expect, test } from "./fixtures";

/** A link to something that does not exist, the route that it opens, and what that page says. */
const oldLinks: [link: string, route: string, message: string][] = [
  ["items/", "ScreenProductDetail", "더 이상 볼 수 없는 상품입니다."],
  ["items/ITGONE", "ScreenProductDetail", "더 이상 볼 수 없는 상품입니다."],
  ["designers", "ScreenBrandEnd", "더 이상 볼 수 없는 브랜드입니다."],
  ["designers/DGGONE", "ScreenBrandEnd", "더 이상 볼 수 없는 브랜드입니다."],
  ["campaigns/CSGONE", "ScreenItemList", "더 이상 볼 수 없는 기획전입니다."],
  ["decks/DKGONE", "ScreenStandAlone", "더 이상 볼 수 없는 기획전입니다."],
  ["attendance-campaigns", "ScreenAttendanceCampaign", "더 이상 볼 수 없는 이벤트입니다."],
  ["attendance-campaigns/ACGONE", "ScreenAttendanceCampaign", "더 이상 볼 수 없는 이벤트입니다."],
  ["users", "ScreenSeller", "더 이상 볼 수 없는 판매자입니다."],
  ["users/URGONE", "ScreenSeller", "더 이상 볼 수 없는 판매자입니다."],
];

test("an old link says that its target is gone, asks no more, and leads to Home @android", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  for (const [link, route, message] of oldLinks) {
    await phone.openLink(`vesk://${link}`);
    expect(phone.navigation.getCurrentRoute()?.name, link).toBe(route);
    await phone.find(message);
    phone.device.faults.length = 0;
    await phone.wait(10_000);
    expect(phone.device.faults, `refused requests after ${link}`).toEqual([]);
    await phone.tap("홈으로 가기");
    expect(phone.navigation.getCurrentRoute()?.name, link).toBe("ScreenHome");
  }
});
