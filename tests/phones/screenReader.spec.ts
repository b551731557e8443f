import { expect, test } from "./fixtures";
import { hidesContent } from "./native/renderer";
import type { Phone } from "./Phone";

const ON_HOME = "지금 많이 보는 상품";

/** Whether the phone's own reader passes over a view, because of itself or of one around it. */
async function isHidden(phone: Phone, wording: string) {
  const { tag } = await phone.find(wording);
  return phone.views.some((view) => hidesContent(view.props) && holds(view, tag));
}

function holds(view: { tag: number; children: Phone["views"] }, tag: number): boolean {
  return view.tag === tag || view.children.some((child) => holds(child, tag));
}

const read = (phone: Phone) => phone.callsOf("sendAccessibilityEvent");

test("a sheet is read from its title on, alone, and then the button that opened it", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.find(ON_HOME);
  phone.navigation.navigate("ScreenProductDetail", phone.device.inside({ id: "IT0000000027" }));
  await phone.tap("구매하기");
  await phone.find("택배거래");
  expect(read(phone)).toEqual([["택배거래", "focus"]]);
  expect(await isHidden(phone, "판매자 정보")).toBe(true);
  expect(await isHidden(phone, "택배거래")).toBe(false);
  if (!phone.isAndroid) expect(phone.views.some(({ props }) => props.accessibilityViewIsModal)).toBe(true);

  await phone.tap("닫기");
  await phone.gone("택배거래");
  expect(read(phone).at(-1)).toEqual(["구매하기", "focus"]);
  expect(await isHidden(phone, "판매자 정보")).toBe(false);
});

test("who listens to a chat hears the newest message last, and who wrote it", async ({ launch }) => {
  const phone = launch("buyer");
  await phone.tap(/^채팅/);
  await phone.tap(/궁금한 점 있으면/);
  await phone.find("결제가 완료되었습니다*");
  const placeOf = (part: string) => phone.texts.findIndex((text) => text.includes(part));
  expect(placeOf("궁금한 점 있으면")).toBeLessThan(placeOf("결제가 완료되었습니다"));

  phone.device.emit(phone.isAndroid ? "touchExplorationDidChange" : "screenReaderChanged", true);
  await phone.wait();
  expect(placeOf("궁금한 점 있으면")).toBeGreaterThan(placeOf("결제가 완료되었습니다"));
  expect(phone.texts[placeOf("궁금한 점 있으면") - 1]).toBe("한남동옷장:");
});
