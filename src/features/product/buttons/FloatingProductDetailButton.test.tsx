// @vitest-environment jsdom

import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { trackLogBase } from "@/api/graphql/errorReports";
import {
  SellingGetItemDetailResult_FloatingButtonType as Buttons,
  SellingGetItemDetailResult_Item,
} from "@/api/protocol/selling";
import { dhm } from "@/features/product/buttons/countdown";
import { FloatingProductDetailButton } from "@/features/product/buttons/FloatingProductDetailButton";
import { readCafeArticle, uploadArticle } from "@/features/product/cafe/cafeArticle";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { StateProviders } from "@/state/providers.fixture";

vi.mock("@/api/graphql/errorReports", { spy: true });
vi.mock("@/features/product/cafe/cafeArticle", { spy: true });

const Stack = createNativeStackNavigator();
const images = [{ origin: { source: "https://pictures.example/one.jpg" } }];

let rootTag = document.createElement("div");

/** Renders the bar for the given `floatingButtonType`. */
function showBar(
  floatingButtonType: number,
  detail: Parameters<typeof SellingGetItemDetailResult_Item.create>[0] = {},
) {
  const sellingGetItemDetail = SellingGetItemDetailResult_Item.create({
    item: { id: "IT1", images, followCount: 7 },
    seller: { id: "UR1" },
    ...detail,
  });
  Object.assign(sellingGetItemDetail, { floatingButtonType });
  const bar = () => (
    <FloatingProductDetailButton
      sellingGetItemDetail={sellingGetItemDetail}
      setSellingGetItemDetail={() => undefined}
    />
  );
  const navigator = (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Item">{bar}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  ({ rootTag } = renderScreen(() => navigator, StateProviders));
}

afterEach(() => {
  rootTag.remove();
  vi.useRealTimers();
});

const controls = () =>
  [...rootTag.querySelectorAll("[role=switch], [role=button], iframe")].map(
    (control) => control.getAttribute("aria-label") ?? (control.textContent || control.tagName),
  );

test.each([
  ["BUY", ["관심 아이템, 7명", "채팅하기", "구매하기"]],
  ["BUYER_INFORMATION", ["관심 아이템, 7명", "채팅하기", "구매 정보 보기"]],
  ["SELLER_INFORMATION", ["관심 아이템, 7명", "채팅하기", "판매 정보 보기"]],
  ["SHARED_ORADEL", ["판매글 수정", "IFRAME"]],
  ["EXTERNAL_ITEM", ["카페에서 구매하기"]],
  ["CONFIRMED", []],
  ["CANCELED", []],
  ["UNKNOWN", []],
  ["UNRECOGNIZED", []],
] as const)("%s offers %j", (type, buttons) => {
  showBar(Buttons[type]);
  expect(controls()).toEqual(buttons);
});

test("an item without pictures cannot be shared to the cafe", () => {
  showBar(Buttons.SHARED_ORADEL, { item: { id: "IT1" } });
  expect(controls()).toEqual(["판매글 수정"]);
});

test("the server also gets the article of a cafe item that has no button", async () => {
  const article = { result: {} };
  vi.mocked(readCafeArticle).mockResolvedValue(article);
  showBar(Buttons.CONFIRMED, { item: { id: "IT1", crawlUrl: { value: "https://cafe.example/1" } } });
  await vi.waitFor(() => expect(uploadArticle).toHaveBeenCalledWith("IT1", "https://cafe.example/1", article));
});

test.each([
  ["CONFIRMED", 1],
  ["BUY", 0],
] as const)("an item of type %s is logged %i times as one without buttons", (type, times) => {
  vi.useFakeTimers();
  vi.mocked(trackLogBase).mockClear();
  showBar(Buttons[type]);
  act(() => void vi.advanceTimersByTime(2000));
  expect(trackLogBase).toHaveBeenCalledTimes(times);
});

test.each([
  [10_000, "00:00:10"],
  [3_723_000, "01:02:03"],
  [86_400_000, ""],
])("%i milliseconds are counted down as %j", (left, text) => {
  expect(dhm(left)).toBe(text);
});
