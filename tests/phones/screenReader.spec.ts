import { expect, test } from "./fixtures";
import { hidesContent } from "./native/renderer";
import type { Phone } from "./Phone";

const ON_HOME = "지금 많이 보는 상품";

/** Whether a view or one of its ancestors is hidden from the screen reader. */
async function isHidden(phone: Phone, query: string) {
  const { tag } = await phone.find(query);
  return phone.views.some((view) => hidesContent(view.props) && holds(view, tag));
}

function holds(view: { tag: number; children: Phone["views"] }, tag: number): boolean {
  return view.tag === tag || view.children.some((child) => holds(child, tag));
}

const getAccessibilityEvents = (phone: Phone) => phone.callsOf("sendAccessibilityEvent");

test("a sheet moves the focus to its title, hides the screen, and returns the focus to its button when closed", async ({
  launch,
}) => {
  const phone = launch("buyer");
  await phone.find(ON_HOME);
  phone.navigation.navigate("ScreenProductDetail", phone.device.copyToApp({ id: "IT0000000027" }));
  await phone.tap("구매하기");
  await phone.find("택배거래");
  expect(getAccessibilityEvents(phone)).toEqual([["택배거래", "focus"]]);
  expect(await isHidden(phone, "판매자 정보")).toBe(true);
  expect(await isHidden(phone, "택배거래")).toBe(false);
  if (!phone.isAndroid) expect(phone.views.some(({ props }) => props.accessibilityViewIsModal)).toBe(true);

  await phone.tap("닫기");
  await phone.waitUntilGone("택배거래");
  expect(getAccessibilityEvents(phone).at(-1)).toEqual(["구매하기", "focus"]);
  expect(await isHidden(phone, "판매자 정보")).toBe(false);
});

test("with a screen reader, a chat lists the newest message last, and each message has its author", async ({
  launch,
}) => {
  const phone = launch("buyer");
  await phone.tap(/^채팅/);
  await phone.tap(/궁금한 점 있으면/);
  await phone.find("결제가 완료되었습니다*");
  const indexOfText = (part: string) => phone.texts.findIndex((text) => text.includes(part));
  expect(indexOfText("궁금한 점 있으면")).toBeLessThan(indexOfText("결제가 완료되었습니다"));

  phone.device.emit(phone.isAndroid ? "touchExplorationDidChange" : "screenReaderChanged", true);
  await phone.wait();
  expect(indexOfText("궁금한 점 있으면")).toBeGreaterThan(indexOfText("결제가 완료되었습니다"));
  expect(phone.texts[indexOfText("궁금한 점 있으면") - 1]).toBe("한남동옷장:");
});
